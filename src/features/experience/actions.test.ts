import { asked } from '@sandbox/connect'
import { signIn, startStore } from '@/app/testStore'
import { businessAccount } from '@/features/business/account/actions'
import { experience } from './actions'
import type { ExperienceSlice } from './slice'

let app: Awaited<ReturnType<typeof startStore>>
const slice = (): ExperienceSlice => app.getState().experience
/** Lets answers arrive and timers run. */
const pass = () => jest.advanceTimersByTimeAsync(600)

beforeEach(async () => {
  app = await startStore()
})
afterEach(() => jest.useRealTimers())

test('a detail asks for the slots of its first possible day, if it has one', async () => {
  const cb = jest.fn()
  for (const experience_id of [903, 101]) {
    app.dispatch(experience.getDovuzezezExpereienceDetail({ data: { experience_id, is_booking: 1 }, cb }))
    await pass()
  }
  expect(cb).toHaveBeenCalledTimes(2)
  const { possible_book_date } = slice().detailExperience
  expect(await asked('experience/slot')).toEqual([
    {
      experience_id: 101,
      book_date: possible_book_date,
      adult_participant: 1,
      child_participant: 0,
      is_private_group: 0,
    },
  ])
  expect(slice().bookingSlot.individu![0]!.book_date).toBe(possible_book_date)
})

test('the reviews in the store grow by pages, and show a report and a reply at once', async () => {
  await signIn(app, 'bima')
  app.dispatch(businessAccount.getMerchantBusiness())
  await pass()
  const data = { experience_id: 401, limit: 10 }
  app.dispatch(experience.getReviewExperience({ data: { ...data, page: 1 } }))
  await pass()
  app.dispatch(experience.getReviewExperienceMore({ data: { ...data, page: slice().next_page_review } }))
  await pass()
  expect(slice()).toMatchObject({ page_review: 2, statusReview: '' })
  const ids = slice().reviewExperience.map(({ review_id }) => review_id)
  expect(new Set(ids).size).toBe(20)

  const [reported, answered] = ids as [number, number]
  app.dispatch(experience.setReportReview({ data: { report_id: 1, review_id: reported } }))
  const { bussiness } = app.getState().business_account.dataMerchantBusiness
  app.dispatch(
    experience.replyReview({ review_id: answered, review: 'Terima kasih', merchantData: bussiness }),
  )
  await pass()
  const [first, second, third] = slice().reviewExperience
  expect([first, second, third].map((each) => each!.is_enable_report)).toEqual([0, 1, 1])
  expect(second!.reply?.[0]).toEqual({
    bussiness_name: 'Kopi Lereng',
    review: 'Terima kasih',
    created_at_format: '1 second ago',
  })
})
