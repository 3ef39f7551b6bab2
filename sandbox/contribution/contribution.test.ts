import type {
  DestinationDetails,
  DestinationGeneral,
  DestinationHighlight,
} from '../../src/features/contribution/destination/records'
import type {
  ContributionList,
  DestinationReviewList,
  InsiderTipList,
  LiveMomentRequest,
  PhotoGroupList,
} from '../../src/features/contribution/records'
import { formOf } from '../../src/utilities/forms'
import { caller } from '../caller'
import { passTime, resetWorld } from '../world'

beforeEach(resetWorld)

const place_id = 1001
const file = new File(['a picture'], 'file_0.jpg', { type: 'image/jpeg' })
const rating = [1, 2, 3, 4, 5].map((rating_id) => ({ rating_id, rating_value: 1 }))
const review = { place_id, rating, text: 'Never again', crowd_level: 3, amenities_id: [2] }

test('a review with its photo stands first, changes the place and is its author’s; one with a link waits', async () => {
  const ayu = await caller('ayu')
  const place = () => ayu<DestinationGeneral>('GeneralDestination', { place_id })
  const own = () => ayu<ContributionList>('ProfileContribution', { offsite: 0, limit: 20 })
  const [before, mine] = [await place(), await own()]
  expect(before.total_review).toBeGreaterThan(20)

  const spam = await ayu('CreateReview', { ...review, text: 'More on www.tours.example' })
  expect(spam.review.status).not.toBe('Published')
  await expect(ayu('CreateReview', { ...review, rating: rating.slice(1) })).rejects.toThrow('stars')
  expect(await place()).toEqual(before)

  const { review_id } = (await ayu('CreateReview', review)).review
  await ayu('UploadImageReview', formOf({ review_id, file }))
  const list = await ayu<DestinationReviewList>('ReviewList', { place_id, limit: 20, media: ['photo'] })
  expect(list.review_list[0]).toMatchObject({ review_id, avg_rating: 1, user_name: 'Ayu Lestari' })
  const after = await place()
  expect(after.total_review).toBe(before.total_review + 1)
  expect(after.average_rating_value).toBeLessThan(before.average_rating_value)
  expect(list.summary.total_rating).toBe(after.average_rating_value)
  expect((await own()).total_review).toBe(mine.total_review + 1)
  const { photos } = await ayu<PhotoGroupList>('ProfileFile', { page: 1, limit: 20 })
  expect(photos[0]!.files[0]!.file).toBe(list.review_list[0]!.files[0]!.file)
})

test('who asks for a live moment is told when another traveller has answered, and sees it for an hour as current', async () => {
  const [ayu, bima] = [await caller('ayu'), await caller('bima')]
  const status = async () =>
    (await ayu<DestinationHighlight>('HighlightDestination', { place_id })).live_moment_status
  expect((await status())?.status).toBe('enable')
  const { live_moment } = await ayu<LiveMomentRequest>('RequestLiveMoment', { place_id })
  expect((await ayu<LiveMomentRequest>('RequestLiveMoment', { place_id })).status).toBe('disable')

  const { live_moment_id } = live_moment!
  const { notifications } = await bima('NotificationList')
  expect(notifications[0]).toMatchObject({ entity: 'request_live_moment', entity_id: live_moment_id })
  const state = async () =>
    (await bima('NotificationList')).notifications[0].reference_data.live_moment_status
  await bima('AcceptRequestLiveMoment', formOf({ live_moment_id }))
  expect(await state()).toBe('-')
  const moment = {
    live_moment_id,
    rating: [],
    text: null,
    crowd_level: 1,
    is_full_review: '0',
    amenities_id: [],
  }
  const { review_id } = (await bima('CreateReview', moment)).review
  await bima('UploadImageReview', formOf({ review_id, file }))

  expect(await state()).toBe('answered')
  const told = (await ayu('NotificationList')).notifications[0]
  expect(told).toMatchObject({ entity: 'accept_live_moment', entity_id: place_id })
  const { live_moments } = await ayu('GetListLiveMoment', { place_id })
  expect(live_moments[0]).toMatchObject({ user_name: 'Bima Pratama', crowd_level: 'Lengang' })
  expect((await status())?.status).toBe('disable')
  passTime(61)
  expect((await status())?.status).toBe('enable')
})

test('a tip is liked and reported by one traveller, not by all', async () => {
  const [ayu, citra] = [await caller('ayu'), await caller('citra')]
  await ayu('CreateTips', formOf({ place_id, title: 'Low tide', text: 'Walk across at ten.', file }))
  const first = async (ask = citra) =>
    (await ask<InsiderTipList>('TipsList', { place_id, limit: 20 })).suggestion[0]!
  const { review_id } = await first()
  await citra('LikeTips', { review_id })
  await citra('CreateReport', { review_id, report_id: 1 })
  expect(await first()).toMatchObject({
    title: 'Low tide',
    like_count: 1,
    is_liked: true,
    is_enable_report: 0,
  })
  expect(await first(ayu)).toMatchObject({ like_count: 1, is_liked: false, is_enable_report: 1 })
  await citra('LikeTips', { review_id })
  expect(await first()).toMatchObject({ like_count: 0, is_liked: false })
})

test('a new place is found by its name, near others, with nothing but the review that came with it', async () => {
  const ayu = await caller('ayu')
  const address = await ayu('SeacrhAddress', {
    address: (await ayu('SeacrhLocation', { keyword: 'sanur' })).address[0],
  })
  expect(address.formatted_address).toContain('Sanur')
  const { data } = await ayu('GetSubCategory', { parent_id: 1 })
  const doubleJson = (entry: object) => JSON.stringify(JSON.stringify(entry))
  const form = formOf({
    ...address,
    name: 'Teras Kelapa',
    category_id: data[0].category_id,
    description: 'Coconuts',
    text: '',
    crowd_level: 0,
    chse: '1',
  })
  for (const each of rating) form.append('rating', doubleJson({ ...each, rating_value: 5 }))
  form.append('open_hour', doubleJson({ day: 1, open_time: '08.00', close_time: '17.00' }))
  form.append('open_hour', doubleJson({ day: 6, open_time: '10.00', close_time: '14.00' }))
  form.append('popular_hour', doubleJson({ day: 1, open_time: '09.00', close_time: '11.30' }))
  const added = await ayu('CreatePlace', form)

  const { places } = await ayu('Search', { query: 'teras kelapa' })
  expect(places).toEqual([
    expect.objectContaining({ place_id: added.place_id, total_review: 1, average_rating_value: 5 }),
  ])
  const monday = { current_datetime: Date.UTC(2030, 0, 7, 3) / 1000 }
  const details = await ayu<DestinationDetails>('DetailDestination', { ...added, ...monday })
  expect(details.days_open).toMatchObject([
    { day_int: 1, open_time: '08:00', close_time: '17:00' },
    { day_int: 6, open_time: '10:00', close_time: '14:00' },
  ])
  expect(details).toMatchObject({
    place_desc: 'Coconuts',
    amenities: [{ name: 'Places to wash your hands' }],
    today_popular_hours: [{ hours: '09.00 - 11.30' }],
  })
  const similar = await ayu('SeacrhSimilar', { name: 'Kelapa', lat: address.lat, lng: address.lng })
  expect(similar.data.map((each: { name: string }) => each.name)).toContain('Teras Kelapa')
})
