import type {
  ExperienceDetail,
  MerchantSummary,
  OwnExperience,
} from '../../src/features/experience/records.ts'
import type { OwnExperienceDetail } from '../../src/features/management/experience/records.ts'
import { on } from '../api.ts'
import { ownDetail } from '../business/curation.ts'
import { countView } from '../business/views.ts'
import { dateText, type Lang, rupiah, say, type Words } from '../format.ts'
import { cheapest } from '../promotion/discounts.ts'
import { refuse } from '../refusal.ts'
import { isSaved } from '../saved.ts'
import { areas } from './catalogue.ts'
import {
  cityOf,
  fewestGuests,
  findExperience,
  moveTermsOf,
  type Offer,
  onSale,
  type Slot,
  shareLink,
} from './experiences.ts'
import { businessOf, findOrganiser, type Organiser } from './organisers.ts'
import { picturesOf, ratingOf } from './reviews.ts'
import { firstOpenDay } from './slots.ts'

const joinedSince = ({ joined }: Organiser, lang: Lang) => ({
  month: dateText(joined, lang, 'MMMM'),
  year: joined.slice(0, 4),
})

const halfHours = (time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number)
  return hour * 2 + Math.round(minute / 30)
}
const lengthOf = ({ open_time, close_time }: Slot) =>
  ((halfHours(close_time) - halfHours(open_time) + 48) % 48) / 2
/** A business chooses 3 hours for anything longer, too: then its slots tell the exact length. */
const hoursOf = ({ hours, slots }: Offer) =>
  hours === 3 ? Math.max(3, ...slots.filter(({ isRemoved }) => !isRemoved).map(lengthOf)) : hours

export function durationOf(offer: Offer, lang: Lang) {
  const hours = hoursOf(offer)
  if (hours < 1) return say(lang, [`${hours * 60} minutes`, `${hours * 60} menit`])
  if (hours >= 24) return say(lang, [`${Math.ceil(hours / 24)} days`, `${Math.ceil(hours / 24)} hari`])
  return say(lang, [`${hours} ${hours === 1 ? 'hour' : 'hours'}`, `${hours.toLocaleString('id-ID')} jam`])
}

const ages = (age?: number, oldest?: number): Words | undefined => {
  if (age && oldest) return [`From the age of ${age} to ${oldest}`, `Usia ${age} sampai ${oldest} tahun`]
  if (oldest) return [`Up to the age of ${oldest}`, `Usia maksimal ${oldest} tahun`]
  return age ? [`From the age of ${age}`, `Usia minimal ${age} tahun`] : undefined
}

function requirementsOf({ type, rules: { age, oldest, needs, minimum } = {} }: Offer) {
  const all: [icon: string, text: Words | 0 | undefined | false][] = [
    ['people', ages(age, oldest)],
    ['people', minimum && [`At least ${minimum} guests`, `Minimal ${minimum} tamu`]],
    ['online', type === 'online' && ['A steady connection and a camera', 'Koneksi stabil dan kamera']],
    ['people', needs ? [needs, needs] : undefined],
  ]
  return all.flatMap(([icon, text]) => (text ? { icon, text } : []))
}

const terms: Record<'free' | 'strict' | 'none', Words[]> = {
  free: [
    ['Full refund up to 24 hours before the start', 'Uang kembali penuh hingga 24 jam sebelum mulai'],
    ['Half of the price back after that', 'Setelah itu, uang kembali setengahnya'],
  ],
  strict: [
    [
      'Half of the price back up to 7 days before the start',
      'Uang kembali setengah hingga 7 hari sebelum mulai',
    ],
    ['No refund after that', 'Setelah itu, uang tidak kembali'],
  ],
  none: [['This ticket cannot be refunded', 'Uang tiket ini tidak dapat kembali']],
}
/** "up to 2 days before the start" */
function until(hours: number): Words {
  if (!hours) return ['until the start', 'hingga mulai']
  const [count, en, id] = hours % 24 ? [hours, 'hour', 'jam'] : [hours / 24, 'day', 'hari']
  return [
    `up to ${count} ${en}${count === 1 ? '' : 's'} before the start`,
    `hingga ${count} ${id} sebelum mulai`,
  ]
}

function moveText(offer: Offer): Words {
  const terms = moveTermsOf(offer)
  if (!terms) return ['', '']
  const [en, id] = until(terms.hours)
  const fee = rupiah(terms.fee)
  return terms.fee
    ? [`Choose another day for ${fee}, ${en}`, `Pindah hari dengan biaya ${fee}, ${id}`]
    : [`Choose another day for free, ${en}`, `Pindah hari gratis, ${id}`]
}

/** The text for refund terms that a business has set itself. */
const refundText = ({ hours, percent }: NonNullable<Offer['refunds']>[number]): Words => {
  const [en, id] = until(hours)
  return [`${percent} % of the price back ${en}`, `Uang kembali ${percent} % ${id}`]
}

export const termsOf = ({ rules, refunds }: Offer, lang: Lang) =>
  (refunds?.length ? refunds.map(refundText) : terms[refunds ? 'none' : (rules?.terms ?? 'free')]).map(
    (each) => say(lang, each),
  )
export const languagesOf = ({ rules }: Offer) => rules?.languages ?? ['Bahasa Indonesia', 'English']

const listed = (words: Words = ['', ''], lang: Lang) => say(lang, words).split(', ').filter(Boolean)

interface DetailQuery {
  experience_id: number | string
  /** Only travellers' screens send it. Without it, a business gets all that it has stored. */
  is_booking?: 1
}

on<DetailQuery>('DetailExperience', 'guest', (ask): ExperienceDetail | OwnExperienceDetail => {
  const { data, user, lang, address } = ask
  const offer = findExperience(data.experience_id)
  if (!data.is_booking && businessOf(user)?.bussiness_id === offer.bussiness_id)
    return ownDetail(user, offer.experience_id, lang)
  if (offer.status !== 'Published')
    refuse(['This experience is no longer available', 'Experience ini sudah tidak tersedia'])
  const { experience_id, price } = offer
  const merchant = findOrganiser(offer.bussiness_id)
  countView(experience_id)
  return {
    possible_book_date: firstOpenDay(offer),
    is_wishlist: isSaved(user, { kind: 'experience_id', id: experience_id }),
    share_link: shareLink(experience_id),
    experience: {
      experience_id,
      name: say(lang, offer.name),
      description: say(lang, offer.text),
      city_name: cityOf(offer),
      state_name: areas[offer.area].state,
      duration_format: durationOf(offer, lang),
      language: languagesOf(offer),
      tools: listed(offer.tools, lang),
      facilities: listed(offer.facilities, lang),
      // The first picture is stored here. The others come from a partner, with full addresses.
      files: picturesOf(offer).map((file, i) => ({
        file_id: experience_id * 10 + i,
        file,
        path: address(file),
        image_source: i ? 'partner' : 'kelvaro',
      })),
      merchant: {
        bussiness_id: merchant.bussiness_id,
        name: merchant.name,
        thumbnail: merchant.thumbnail,
        joined_since: joinedSince(merchant, lang),
        rating: ratingOf('bussiness_id', merchant.bussiness_id).rating,
        website: merchant.website,
        phone_number: merchant.phone_number,
        instagram: merchant.instagram,
      },
      price: {
        price_from: cheapest(offer).toPay,
        reguler_price_adult: cheapest(offer, { kind: 'individu' }).toPay,
        reguler_price_child: cheapest(offer, { kind: 'individu', guest: 'child' }).toPay,
        min_private_group_price: cheapest(offer, { kind: 'private_group' }).toPay,
        min_participant: fewestGuests(offer),
        is_group: Boolean(price.group),
        is_private_group: Boolean(price.party),
      },
      requirements: requirementsOf(offer).map(({ icon, text }) => ({ icon, text: say(lang, text) })),
      cancellation_terms_detail: termsOf(offer, lang).map((description) => ({ description })),
      reschedule_policy: say(lang, moveText(offer)),
      is_owner: businessOf(user) === merchant,
    },
  }
})

on<{ bussiness_id: number }>('MerchantSummary', 'guest', ({ data, lang }): MerchantSummary => {
  const merchant = findOrganiser(data.bussiness_id)
  const { bussiness_id, name, thumbnail, description, certificates, photos } = merchant
  return {
    name,
    thumbnail,
    description: say(lang, description),
    joined_since: joinedSince(merchant, lang),
    rating: ratingOf('bussiness_id', bussiness_id).rating,
    total_experiences: onSale().filter((each) => each.bussiness_id === bussiness_id).length,
    certificates: certificates.map(({ name, file }) => ({ name, file })),
    photos: photos.map(({ file, caption }) => ({ file, caption })),
  }
})

on('GetExperienceListMaster', 'member', ({ user, lang }): OwnExperience[] => {
  const own = businessOf(user)?.bussiness_id
  return onSale()
    .filter((each) => each.bussiness_id === own)
    .map(({ experience_id, name, type, picture = '' }) => ({
      experience_id,
      name: say(lang, name),
      type,
      thumbnail: picture,
    }))
})
