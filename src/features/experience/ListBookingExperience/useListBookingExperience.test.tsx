import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { AppEvent } from '@/widgets/events'
import type { ExperienceRecord, SlotQuery } from '../records'
import { type ListBookingParams, useListBookingExperience } from './useListBookingExperience'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: jest.fn(),
}))

const detailExperience = {
  possible_book_date: '2027-01-05',
  price: { min_participant: 2, is_private_group: false },
} as ExperienceRecord

async function open(chosen: Partial<ListBookingParams>) {
  const asked: SlotQuery[] = []
  const store = createStore((state = {}, { payload }: any) => {
    if (payload) asked.push(payload.data)
    return state
  })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const params = {
    experience_id: 101,
    from: 'detail',
    date: '2027-01-05',
    detailExperience,
    ...chosen,
  } as const
  const { result } = await renderHook(() => useListBookingExperience(params), { wrapper })
  return { asked, result }
}

test.each<[string, Partial<ListBookingParams>, day: string, adult: unknown, child: unknown]>([
  ['nothing chosen: the first free day', { selectedCalendar: '', adult_participant: 2 }, '2027-01-05', 2, ''],
  [
    'a day and guests chosen before',
    { selectedCalendar: '2027-01-09', adult_participant: '3', child_participant: '1' },
    '2027-01-09',
    '3',
    '1',
  ],
])('opens with %s', async (_, chosen, day, adult, child) => {
  const { asked, result } = await open(chosen)
  expect(result.current).toMatchObject({ date: day, adult, child })
  expect(asked).toEqual([expect.objectContaining({ book_date: day, adult_participant: 2 })])
})

test('a day picked here takes the place of the one chosen before, the guests stay', async () => {
  const { asked, result } = await open({ selectedCalendar: '2027-01-09', adult_participant: '3' })
  await act(async () => AppEvent.send('EXPERIENCE_DETAIL_SELECT_DATE', '2027-01-12'))
  expect(result.current).toMatchObject({ date: '2027-01-12', adult: '3' })
  expect(asked.at(-1)).toMatchObject({ book_date: '2027-01-12' })
})
