import { amenityGroups } from '@sandbox/seed/placeForms'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import { place } from '../place/actions'
import ListAmenities from '.'
// Loaded in advance, so that the test doesn't have to wait until `SheetHost` has imported it.
import '@/widgets/sheets/SheetStage'

afterEach(() => jest.useRealTimers())

test('what is chosen on the last page is sent, and nothing of it when the page is skipped', async () => {
  const WithSheets = () => (
    <>
      <ListAmenities />
      <SheetHost />
    </>
  )
  const store = await startApp({ ListAmenities: WithSheets }, { as: 'ayu' })
  const subCategory = [{ category_id: 101, category_name: 'Surf' }]
  const step1 = {
    place_name: 'Teras',
    subCategory,
    address_detail: '',
    desc_address: 'Sea',
    lat: -8.7,
    lng: 115,
  }
  const allRating = [1, 2, 3, 4, 5].map((rating_id) => ({ rating_id, rating_value: 4 }))
  store.dispatch(place.setStep1({ data: step1 }))
  store.dispatch(
    place.setStep2({ data: { allRating, reviewText: '', crowdLevel: '0', images: [], chse: [2] } }),
  )
  const { t, tCA } = translator
  const press = (text: string) => settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!), 2000)
  const [, second] = amenityGroups
  const send = jest.spyOn(place, 'addPlace')
  for (const ways of [[t('go_on')], [t('skip'), tCA('yes_sure')]]) {
    await open(name.LIST_AMANITIES)
    await press(second!.name[0])
    await press(second!.items[1]![0])
    await press('Relaxed')
    for (const way of ways) await press(way)
    expect(service.getCurrentRoute()).toBe(name.THANK_YOU_PLACE)
  }
  const chosen = send.mock.calls.map(([{ data }]) => [data.step3.selectedAmenities, data.step3.selectedMood])
  expect(chosen).toEqual([
    [[202], [expect.any(Number)]],
    [[], []],
  ])
})
