import { render, screen, userEvent } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '@/app/store'
import SearchExperienceFilter from '../SearchExperienceFilter'
import SearchFilterExperience from '../SearchFilterExperience'

const handBack = jest.fn()
const button = (label: string) => screen.getByRole('button', { name: label })
const press = (label: string) => userEvent.press(button(label))
const field = (label: string) => screen.getByLabelText(label)
async function type(label: string, text: string) {
  await userEvent.clear(field(label))
  if (text) await userEvent.type(field(label), text)
}

beforeEach(() => {
  jest.clearAllMocks()
  globalThis.fetch = (async () => Response.json({ code: 200, data: {} })) as typeof fetch
})

const open = (param: object) => {
  const listTheme = [{ theme_id: 2, theme_name: 'Culture' }]
  return render(<SearchExperienceFilter route={{ params: { param, listTheme, onApplyFilter: handBack } }} />)
}

test('nothing can be applied before something is chosen; amounts are handed back as numbers', async () => {
  await open({ order: 'rating,name' })
  expect(button('Show Results')).toBeDisabled()
  expect(button('Clear Filter')).toBeDisabled()
  await type('Maximum price (Rp)', '5')
  await type('Maximum price (Rp)', '')
  expect(field('Maximum price (Rp)').props.value).toBe('0')
  expect(button('Show Results')).toBeDisabled()

  await type('Minimum price (Rp)', '1250000')
  expect(field('Minimum price (Rp)').props.value).toBe('1.250.000')
  await userEvent.press(screen.getByText('Culture'))
  await press('Show Results')
  expect(handBack).toHaveBeenCalledWith({ from_price: 1250000, theme_id: 2, theme_name: 'Culture' })
})

test('a search nearby has no online experiences to choose, and everything of it can be cleared', async () => {
  await open({ order: 'nearby', area_id: 2, area_name: 'Bali' })
  expect(button('Online')).toBeDisabled()
  await press('Clear Filter')
  expect(handBack).toHaveBeenCalledWith({ from_price: 0, to_price: 0, resetFilter: true })
})

test('the filter of a tab shows what holds, and after a reset hands back that nothing does', async () => {
  const filter = { type: 'online', order: 'price', theme_id: '2', from_price: '150000' } as const
  const { store } = createAppStore()
  await render(
    <Provider store={store}>
      <SearchFilterExperience route={{ params: { filter, cb: handBack } }} />
    </Provider>,
  )
  expect(screen.queryByText('Nearest')).toBeNull()
  expect(field('Minimum price (Rp)').props.value).toBe('150.000')
  await press('Show')
  expect(handBack).toHaveBeenLastCalledWith({ ...filter, type: undefined, to_price: '' })
  await press('Reset')
  await press('Show')
  const none = { theme_id: '0', order: 'name', from_price: '', to_price: '' }
  expect(handBack).toHaveBeenLastCalledWith(none)
})
