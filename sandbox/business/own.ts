import type { StoredExperience, StoredTier } from '../../src/features/management/experience/records.ts'
import type { Account } from '../accounts.ts'
import { townOf } from '../contribution/addresses.ts'
import { areas, moodId, moodOf, offsets, themeId } from '../experience/catalogue.ts'
import {
  cityOf,
  experiences,
  findExperience,
  type Offer,
  type Slot,
  tiersOf,
} from '../experience/experiences.ts'
import { findOrganiser, ownBusiness } from '../experience/organisers.ts'
import { picturesOf } from '../experience/reviews.ts'
import { dateText, type Lang, say, typedText } from '../format.ts'
import { passDiscounts } from '../promotion/discounts.ts'
import { refuse } from '../refusal.ts'
import { keepFiles } from '../uploads.ts'
import { lastSeededId, seeded } from '../world.ts'
import { languageId, languageName, themesOf } from './choices.ts'

/** The fields of an experience that only its own business sees, as they were sent. */
type Fields = Pick<
  StoredExperience,
  | 'theme_id'
  | 'other_theme'
  | 'address'
  | 'lat'
  | 'lng'
  | 'city_id'
  | 'postal_code'
  | 'duration'
  | 'language_id'
  | 'mood_id'
  | 'minimum_age'
  | 'maximum_age'
  | 'special_requirements'
  | 'cancellation_policy'
  | 'cancellation_time_limit'
  | 'cancellation_terms'
  | 'max_reschedule_time'
  | 'reschedule_fee'
  | 'reschedule_policy'
  | 'max_booking_time'
  | 'max_confirm_time'
  | 'url_type'
> & { files: { file_id: number; file: string }[] }

const state = seeded(() => ({ fields: {} as Record<number, Fields>, lastId: lastSeededId }))
const newId = () => ++state.lastId

export const findOwn = (user: Account, id: number | string) => {
  const offer = findExperience(id)
  if (offer.bussiness_id !== ownBusiness(user).bussiness_id)
    refuse(['This experience is not yours', 'Ini bukan experience milikmu'])
  return offer
}

/** The experience whose meeting links come from the Google calendar of its business. */
const calendarExperienceId = 407

const refunds = {
  free: [
    { limit: '1 days', percent: '100' },
    { limit: '1 hours', percent: '50' },
  ],
  strict: [
    { limit: 'not applicable', percent: '100' },
    { limit: '1 weeks', percent: '50' },
  ],
  none: [],
}

function fieldsOf(offer: Offer): Fields {
  const { experience_id, about, at = {}, rules = {}, type, hours, bussiness_id } = offer
  const pictures = [...picturesOf(offer), ...findOrganiser(bussiness_id).photos.map(({ file }) => file)]
  const { languages = ['Bahasa Indonesia', 'English'], terms = 'free' } = rules
  return (
    state.fields[experience_id] ?? {
      theme_id: about.themes.map(themeId),
      files: [...new Set(pictures)].slice(0, 6).map((file, i) => ({ file_id: experience_id * 10 + i, file })),
      address: `${cityOf(offer)}, ${areas[offer.area].state}`,
      lat: at.lat ?? -6.9175,
      lng: at.lng ?? 107.6191,
      city_id: 0,
      postal_code: '40391',
      duration: Math.min(3, hours),
      language_id: languages.map(languageId),
      mood_id: about.moods.map(moodId),
      minimum_age: rules.age ?? '',
      maximum_age: '',
      special_requirements: '',
      cancellation_policy: terms === 'none' ? 'not refundable' : 'refundable',
      cancellation_time_limit: '',
      cancellation_terms: refunds[terms],
      max_reschedule_time: rules.fixed ? '' : '48 hours',
      reschedule_fee: rules.fixed ? 0 : 15_000,
      reschedule_policy: rules.fixed ? 'no reschedule' : 'reschedule',
      max_booking_time: '0 hours',
      max_confirm_time: '0 hours',
      url_type: type === 'offline' ? '' : experience_id === calendarExperienceId ? 'automatic' : 'manual',
    }
  )
}

/** Whether the business types the links of its online meetings. */
export const isLinkTyped = (offer: Offer) => fieldsOf(offer).url_type === 'manual'

const durationText = (hours: number | undefined, lang: Lang) => {
  if (!hours) return ''
  if (hours < 1) return say(lang, [`${hours * 60} min`, `${hours * 60} mnt`])
  return `${hours >= 3 ? '2.5+' : hours} ${say(lang, ['hrs', 'jam'])}`
}

/** An experience with all that its own business has stored. */
export function storedOf(offer: Offer, status: string, lang: Lang): StoredExperience {
  const { experience_id, price, perSlot, area } = offer
  const { timezone, state: state_name } = areas[area]
  const fields = fieldsOf(offer)
  const facilities = say(lang, offer.facilities ?? ['', ''])
  const tools = say(lang, offer.tools ?? ['', ''])
  // An empty text means "none", except in a draft: there it may still be written.
  const isNone = (text: string) => (text || status === 'Draft' ? 0 : 1)
  const slots = offer.slots.filter(({ isRemoved }) => !isRemoved)
  const date = (day: number, time: string) => `2026-03-0${day + 1}T${time}:00${offsets[timezone]}`
  const general = (kind: 'group' | 'party') =>
    tiersOf(offer, kind).map(({ from, to, price }): StoredTier => ({ from, to, price }))
  const ofSlots = (kind: 'group' | 'party', isOn?: boolean) =>
    isOn
      ? slots.flatMap(({ slot_id, ...slot }) =>
          tiersOf({ ...offer, price: slot }, kind).map((tier) => ({ ...tier, slot_id })),
        )
      : tiersOf(offer, kind)
  return {
    ...fields,
    experience_id,
    name: say(lang, offer.name),
    status,
    type: offer.type,
    files: fields.files.map((file) => ({ ...file, thumbnail: file.file, image_source: 'kelvaro' })),
    // A draft may have no address yet.
    city_name: fields.address ? cityOf(offer) : '',
    state_name,
    duration_format: durationText(fields.duration, lang),
    language: fields.language_id.map((id) => languageName(Number(id))),
    description: say(lang, offer.text),
    facilities,
    is_facilities_empty: isNone(facilities),
    tools,
    is_tools_empty: isNone(tools),
    timezone,
    reguler_price_adult: price.adult,
    reguler_price_child: price.child,
    set_price_for_all_tickets:
      price.adult !== undefined && price.adult === price.child && !offer.hasTwoPrices ? 1 : 0,
    set_price_per_slot_individu: perSlot.individu ? 1 : 0,
    set_price_per_slot_group: perSlot.group ? 1 : 0,
    set_price_per_slot_private_group: perSlot.private_group ? 1 : 0,
    base_group_price: general('group'),
    base_private_group_price: general('party'),
    group_price: ofSlots('group', perSlot.group),
    private_group_price: ofSlots('party', perSlot.private_group),
    slot_time: slots.map(({ slot_id, day, slot, open_time, close_time, quota, adult, child }) => ({
      slot_id,
      day,
      day_name: dateText(date(day, '12:00'), lang, 'dddd'),
      slot,
      open_time,
      close_time,
      date_open_time: date(day, open_time),
      date_close_time: date(day + (close_time < open_time ? 1 : 0), close_time),
      quota,
      reguler_price_adult: perSlot.individu ? adult : price.adult,
      reguler_price_child: perSlot.individu ? child : price.child,
    })),
  }
}

export type Part = string | string[] | undefined

/** Reads a list that is sent with a form: each entry is encoded as JSON twice. */
export const recordsOf = <T>(part: Part): T[] =>
  [part ?? []].flat().flatMap((text) => (text ? JSON.parse(JSON.parse(text)) : []))

export const amountOf = (text: unknown) => (text === undefined || text === '' ? undefined : Number(text))

type SentTier = Record<'from' | 'to' | 'price', string>

/** Prices by the size of the group, without the rows that were left empty. */
export function tierPrices(tiers: SentTier[]) {
  const priced = tiers.filter(({ from, price }) => from && price !== '')
  if (!priced.length) return
  return Object.fromEntries(priced.map(({ from, to, price }) => [`${from}-${to || from}`, Number(price)]))
}

/** How many hours a limit has, such as "2 days" or the Indonesian option "5 hari sebelum". */
const hoursOf = (limit = '') => {
  const [, count = 0, unit = ''] = /^(\d+) (day|hari|week|minggu)?/.exec(limit) ?? []
  return Number(count) * ({ day: 24, hari: 24, week: 168, minggu: 168 }[unit] ?? 1)
}

export interface SentSlots {
  max_booking_time: string
  max_confirm_time: string
  slot_time: Part
}

/**
 * A slot at the same time as before keeps its bookings. At another time it becomes a new slot with the old
 * prices and discounts, because guests who have booked the old time still come then. Slots that are not sent
 * any more are removed, but stay for their guests.
 */
export function setSlots(offer: Offer, { max_booking_time, max_confirm_time, slot_time }: SentSlots) {
  const sent = recordsOf<Omit<Slot, 'slot_id' | 'quota'> & { quota: string }>(slot_time)
  const old = offer.slots.filter(({ isRemoved }) => !isRemoved)
  type Hours = Pick<Slot, 'day' | 'open_time' | 'close_time'>
  const isSame = (one: Hours, other: Hours) =>
    one.day === other.day && one.open_time === other.open_time && one.close_time === other.close_time
  const changed = old.filter((slot) => !sent.some((each) => isSame(each, slot)))
  const slots = sent.map((each): Slot => {
    const quota = Number(each.quota)
    const same = old.find((slot) => isSame(each, slot))
    if (same) return { ...same, ...each, quota }
    const before = changed.find(({ day, slot }) => day === each.day && slot === each.slot)
    const { adult, child, group, party } = before ?? offer.price
    const slot_id = newId()
    if (before) passDiscounts(before.slot_id, slot_id)
    return { ...each, slot_id, adult, child, group, party, quota }
  })
  const kept = offer.slots.filter(({ slot_id }) => !slots.some((slot) => slot.slot_id === slot_id))
  offer.slots = [...slots, ...kept.map((slot) => ({ ...slot, isRemoved: true as const }))]
  offer.deadline = hoursOf(max_booking_time)
  offer.confirmation = max_confirm_time ? hoursOf(max_confirm_time) : undefined
  state.fields[offer.experience_id] = { ...fieldsOf(offer), max_booking_time, max_confirm_time }
}

export type SentExperience = SentSlots &
  Record<
    | 'type'
    | 'theme_id'
    | 'other_theme'
    | 'name'
    | 'city_id'
    | 'address'
    | 'lat'
    | 'lng'
    | 'postal_code'
    | 'duration'
    | 'language_id'
    | 'description'
    | 'facilities'
    | 'tools'
    | 'reguler_price_adult'
    | 'reguler_price_child'
    | 'allow_private_group'
    | 'minimum_age'
    | 'maximum_age'
    | 'special_requirements'
    | 'cancellation_time_limit'
    | 'mood_id'
    | 'max_reschedule_time'
    | 'reschedule_fee'
    | 'experience_id'
    | 'deleted_file_id',
    string
  > &
  Pick<Fields, 'cancellation_policy' | 'reschedule_policy' | 'url_type'> & {
    status: 'In Progress' | 'Draft'
    file?: unknown
    group_price: Part
    private_group_price: Part
    cancellation_terms: Part
  }

const idsOf = (text = '') => text.split(',').filter(Boolean)
const sameTiers = (one: object = {}, other: object = {}) => JSON.stringify(one) === JSON.stringify(other)

const empty = (user: Account): Offer => ({
  experience_id: newId(),
  bussiness_id: ownBusiness(user).bussiness_id,
  area: 'bandung',
  name: ['', ''],
  text: ['', ''],
  type: 'offline',
  about: { themes: [], moods: [] },
  price: {},
  hours: 0,
  slots: [],
  perSlot: {},
  status: 'Draft',
  photos: [],
  reviews: 0,
})

/** Stores what the editor has sent. Without an id it is a new experience. */
export function writeExperience(user: Account, data: SentExperience): Offer {
  if (!data.name?.trim()) refuse(['An experience needs a name', 'Beri nama experiencemu dulu, ya'])
  const offer = data.experience_id ? findOwn(user, data.experience_id) : empty(user)
  const isNew = !data.experience_id
  const before = isNew ? [] : fieldsOf(offer).files
  const added = keepFiles(data.file ?? []).map(({ key }) => ({ file_id: newId(), file: key }))
  const gone = idsOf(data.deleted_file_id).map(Number)
  const files = [...added, ...before.filter(({ file_id }) => !gone.includes(file_id))]
  if (data.status !== 'Draft' && files.length < 3)
    refuse(['An experience needs three photos', 'Experience butuh tiga foto'])

  const theme_id = idsOf(data.theme_id).map((id) => Number(id) || id)
  const mood_id = idsOf(data.mood_id).map(Number)
  const town = townOf(data.city_id)
  const lat = Number(data.lat) || undefined
  const lng = Number(data.lng) || undefined
  const isOffline = data.type !== 'online'
  const terms = recordsOf<{ limit: string; percent: string }>(data.cancellation_terms)
  const isRefundable = data.cancellation_policy === 'refundable'
  const group = tierPrices(recordsOf(data.group_price))
  const party = tierPrices(recordsOf(data.private_group_price))
  const { price } = offer
  // New prices for groups count in every slot, until the slots get prices of their own.
  if (!sameTiers(price.group, group)) for (const slot of offer.slots) slot.group = group
  if (!sameTiers(price.party, party)) for (const slot of offer.slots) slot.party = party
  Object.assign(offer, {
    name: typedText(data.name, offer.name),
    text: typedText(data.description, offer.text),
    facilities: typedText(data.facilities, offer.facilities),
    tools: typedText(data.tools, offer.tools),
    type: isOffline ? 'offline' : 'online',
    area: town?.area ?? offer.area,
    at: { city: town?.town ?? offer.at?.city, ...(isOffline && { lat, lng }) },
    about: { themes: themesOf(theme_id.map(Number)), moods: mood_id.flatMap((id) => moodOf(id) ?? []) },
    // The editor's "3" stands for 3 hours and more, so the exact length is kept.
    hours: offer.hours >= 3 && data.duration === '3' ? offer.hours : Number(data.duration),
    price: {
      ...price,
      adult: amountOf(data.reguler_price_adult),
      child: amountOf(data.reguler_price_child),
      group,
      party: Number(data.allow_private_group) ? party : undefined,
    },
    rules: {
      ...offer.rules,
      age: Number(data.minimum_age) || undefined,
      languages: idsOf(data.language_id).map((id) => languageName(Number(id))),
      fixed: data.reschedule_policy !== 'reschedule',
      oldest: Number(data.maximum_age) || undefined,
      needs: data.special_requirements,
    },
    moves: { fee: Number(data.reschedule_fee) || 0, hours: hoursOf(data.max_reschedule_time) },
    refunds: isRefundable
      ? terms
          .filter(({ limit }) => limit && limit !== 'not applicable')
          .map(({ limit, percent }) => ({ hours: hoursOf(limit), percent: Number(percent) }))
      : [],
    picture: files[0]?.file,
    photos: files.map(({ file }) => file),
  } satisfies Partial<Offer>)
  state.fields[offer.experience_id] = {
    files,
    theme_id,
    other_theme: data.other_theme,
    address: data.address,
    lat: lat ?? '',
    lng: lng ?? '',
    city_id: Number(data.city_id),
    postal_code: data.postal_code,
    duration: amountOf(data.duration),
    language_id: idsOf(data.language_id).map(Number),
    mood_id,
    minimum_age: data.minimum_age,
    maximum_age: data.maximum_age,
    special_requirements: data.special_requirements,
    cancellation_policy: data.cancellation_policy,
    cancellation_time_limit: data.cancellation_time_limit,
    cancellation_terms: terms,
    max_reschedule_time: data.max_reschedule_time,
    reschedule_fee: data.reschedule_fee,
    reschedule_policy: data.reschedule_policy,
    max_booking_time: '',
    max_confirm_time: '',
    url_type: data.url_type,
  }
  setSlots(offer, data)
  if (isNew) experiences.list.push(offer)
  return offer
}
