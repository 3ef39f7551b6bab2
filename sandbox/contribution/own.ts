import type {
  ContributionList,
  ContributionRecord,
  PhotoGroupList,
  PhotoGroupRecord,
} from '../../src/features/contribution/records.ts'
import { type Ask, on } from '../api.ts'
import { findPlace } from '../destination/destinations.ts'
import { pictureOf } from '../destination/records.ts'
import { areas } from '../experience/catalogue.ts'
import { cityOf, findExperience } from '../experience/experiences.ts'
import { experienceReviewsBy, picturesOf } from '../experience/reviews.ts'
import { dateText, pageOf, say } from '../format.ts'
import { ratingOf, writtenBy } from './store.ts'

const placeHead = (place_id: number, { address }: Ask) => {
  const place = findPlace(place_id)
  const { source, file } = pictureOf(place, place.pictures[0]!, address)
  return {
    name: place.name,
    main_image: file,
    image_source: source,
    address: `${place.town}, ${place.state}`,
  }
}

const experienceHead = (id: number, { lang }: Ask) => {
  const offer = findExperience(id)
  const main_image = picturesOf(offer)[0] ?? ''
  const address = `${cityOf(offer)}, ${areas[offer.area].state}`
  return { name: say(lang, offer.name), main_image, image_source: 'kelvaro' as const, address }
}

const dayOf = (created: number | string, { lang }: Ask) => dateText(created, lang, 'D MMM YYYY')

on<{ page?: string; limit?: string }>('ProfileFile', 'member', (ask): PhotoGroupList => {
  const groups = new Map<string, PhotoGroupRecord>()
  const add = (
    source: PhotoGroupRecord['source'],
    id: number,
    created: number | string,
    files: PhotoGroupRecord['files'],
  ) => {
    if (!files.length) return
    const held = groups.get(source + id)
    if (held) return held.files.push(...files)
    const { main_image, ...head } = source === 'experience' ? experienceHead(id, ask) : placeHead(id, ask)
    groups.set(source + id, {
      ...head,
      reference_id: id,
      place_id: id,
      source,
      thumbnail: main_image,
      created_at: dayOf(created, ask),
      files: [...files],
    })
  }
  const { reviews, tips } = writtenBy(ask.user.user_id)
  for (const { place_id, created, files } of [...reviews, ...tips])
    add('destination', place_id, created, files)
  for (const { experience_id, created, files } of experienceReviewsBy(ask.user.user_id))
    add('experience', experience_id, created, files)
  const { items, paging } = pageOf([...groups.values()], ask.data)
  return { ...paging, photos: items }
})

/** `offsite` is the position of the first entry, `limit` the one after the last. */
on<{ offsite?: string; limit?: string }>('ProfileContribution', 'member', (ask): ContributionList => {
  const { reviews, tips } = writtenBy(ask.user.user_id)
  const lists: Record<'review' | 'review_experience' | 'tips', ContributionRecord[]> = {
    review: reviews
      .filter(({ ratings }) => ratings.length)
      .map((each) => ({
        ...placeHead(each.place_id, ask),
        reviews_id: each.id,
        created_at: dayOf(each.created, ask),
        average_rating_value: ratingOf(each),
        text: say(ask.lang, each.text),
        file: each.files,
      })),
    review_experience: experienceReviewsBy(ask.user.user_id).map((each) => ({
      ...experienceHead(each.experience_id, ask),
      reviews_id: each.review_id,
      experience_id: each.experience_id,
      created_at: dayOf(each.created, ask),
      average_rating_value: each.rating,
      text: say(ask.lang, each.text),
      file: each.files,
    })),
    tips: tips.map((each) => ({
      ...placeHead(each.place_id, ask),
      tips_id: each.id,
      created_at: dayOf(each.created, ask),
      title: say(ask.lang, each.title),
      text: say(ask.lang, each.content),
      file: each.files,
    })),
  }
  const { review, review_experience, tips: own } = lists
  const window = <T>(list: T[]) => list.slice(Number(ask.data.offsite) || 0, Number(ask.data.limit) || 20)
  return {
    review: window(review),
    review_experience: window(review_experience),
    tips: window(own),
    total_review: review.length,
    total_review_experience: review_experience.length,
    total_tips: own.length,
    total_all: review.length + review_experience.length + own.length,
  }
})
