import { act, render, screen, userEvent } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createAppStore } from '@/app/store'
import { authentication } from '@/features/authentication/actions'
import { selectors } from '@/state/selectors'
import { AppEvent } from '@/widgets/events'
import { MyCollectionRef } from '@/widgets/hearts/MyCollectionRef'
import { CardListExperienceCell, type ExperienceCellProps } from './CardListExperienceCell'

let store: ReturnType<typeof createAppStore>['store']
const card = (props: ExperienceCellProps) => (
  <Provider store={store}>
    <CardListExperienceCell id={12} cityName="Ubud" price={425000} {...props} />
  </Provider>
)
/** What a screen reader says. A label replaces the texts inside its element. */
const heard = (node: any): string =>
  typeof node === 'string' ? node : (node.props['aria-label'] ?? node.children.map(heard).join(' '))
const heart = () => screen.getByRole('checkbox', { name: /^Wishlist/ })

beforeEach(() => {
  store = createAppStore().store
})

const rated = { rating: 4.5, totalReview: 12, distance: 3.2 }
const reduced = { strikePrice: 380000, strikePriceFormat: 'Rp 380.000' }
test.each<[ExperienceCellProps, seen: string, heard: string]>([
  [
    { ...rated, isLocationSaved: true },
    '4.5 (12) • 3.2 km',
    'Rating 4.5, 12 Reviews, 3.2 km Start from Rp425.000',
  ],
  [
    { ...rated, isLocationSaved: true, distance: 12 },
    '4.5 (12) • Ubud',
    'Rating 4.5, 12 Reviews, Ubud Start from Rp425.000',
  ],
  [rated, '4.5 (12) • Ubud', 'Rating 4.5, 12 Reviews, Ubud Start from Rp425.000'],
  [{ totalReview: 3 }, '0 (3) • Ubud', 'Rating 0, 3 Reviews, Ubud Start from Rp425.000'],
  [{ distance: 1.9, isLocationSaved: true }, 'Ubud', 'Ubud Start from Rp425.000'],
  [reduced, 'Rp425.000', 'Ubud Start from Rp 380.000 Before the discount Rp425.000'],
  [{ strikePrice: 380000 }, 'Rp425.000', 'Ubud Start from Before the discount Rp425.000'],
])('%j', async (props, seen, spoken) => {
  await render(card({ title: 'Batik', powerby: 'Canting', ...props }))
  screen.getByText(seen)
  expect(heard(screen.getByRole('button')).replace(/\s+/g, ' ')).toBe(`Batik ${spoken} By: Canting`)
})

test('the heart follows what is announced for its own experience, and a list that says something new', async () => {
  await render(card({ wishlist: 1 }))
  const announce = (experienceId: number | string, isWishlist: boolean) =>
    act(() => AppEvent.send('TOGGLE_WISHLIST_EXPERIENCE', { experienceId, isWishlist }))
  await announce('12', false)
  await announce(13, false)
  expect(heart()).toBeChecked()
  await announce(12, false)
  expect(heart()).not.toBeChecked()
  await screen.rerender(card({ wishlist: 1, title: 'Batik' }))
  expect(heart()).not.toBeChecked()
  await screen.rerender(card({ wishlist: 0 }))
  await screen.rerender(card({ wishlist: 1 }))
  expect(heart()).toBeChecked()
  // A list reuses its cards for other experiences.
  await screen.rerender(card({ id: 14, wishlist: 1 }))
  expect(heart()).toBeChecked()
})

test('the heart opens the collections for members, and asks guests to sign in', async () => {
  const open = jest.spyOn(MyCollectionRef, 'open')
  await render(card({ wishlist: 1 }))
  await userEvent.press(heart())
  expect(open).not.toHaveBeenCalled()
  expect(selectors.modalVisible(store.getState())).toBe(true)

  await act(() => void store.dispatch(authentication.set({ isLogin: true })))
  await userEvent.press(heart())
  expect(open).toHaveBeenCalledWith({ experienceId: 12, isWishlist: 1 })
  expect(heart()).toBeChecked()
})
