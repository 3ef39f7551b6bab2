import { formOf } from '@/utilities/forms'
import { appendMedia, type PickedMedia } from '@/utilities/media'
import type { StoredPhoto } from './records'

/** A photo that was picked for an experience and is not stored yet. */
interface NewPhoto extends PickedMedia {
  image_source: 'local'
}
export type ExperiencePhoto = StoredPhoto | NewPhoto

export const isNewPhoto = (photo: ExperiencePhoto): photo is NewPhoto => photo.image_source === 'local'

/**
 * An experience as it is sent, with the server's names for the fields. Ids are joined by commas, records in
 * lists are written as JSON twice, amounts are digits. A field that is absent is not sent; an empty text is.
 */
export interface ExperienceForm {
  type: 'online' | 'offline' | ''
  theme_id: string
  other_theme?: string
  /** Only new photos are sent. */
  file: NewPhoto[]
  name: string
  city_id: number | string
  address: string
  lat: number | string
  lng: number | string
  postal_code: string
  /** Hours; empty while none is chosen. */
  duration: number | ''
  language_id: string
  description: string
  facilities: string
  tools: string
  slot_time: string[]
  reguler_price_adult: string
  reguler_price_child: string
  group_price: string[]
  allow_private_group: 0 | 1
  private_group_price: string[]
  minimum_age: string
  maximum_age: string
  special_requirements: string
  cancellation_policy: 'refundable' | 'not refundable'
  cancellation_time_limit: string
  cancellation_terms?: string[]
  max_reschedule_time: string
  reschedule_fee: number | string
  reschedule_policy: 'reschedule' | 'no reschedule'
  mood_id: string
  status: 'In Progress' | 'Draft'
  max_booking_time: string
  max_confirm_time: string
  url_type: 'automatic' | 'manual' | ''
  /** Absent for a new experience, empty for the draft of one. */
  experience_id?: number | ''
  deleted_file_id?: string
  /** All photos, for the card that shows the experience before it is sent. */
  images?: ExperiencePhoto[]
}

type Part = Exclude<keyof ExperienceForm, 'images'>

const place: Part[] = ['city_id', 'address', 'lat', 'lng', 'postal_code']
const content: Part[] = ['duration', 'language_id', 'description', 'facilities', 'tools']
const prices: Part[] = [
  'slot_time',
  'reguler_price_adult',
  'reguler_price_child',
  'group_price',
  'allow_private_group',
  'private_group_price',
]
const conditions: Part[] = [
  'minimum_age',
  'maximum_age',
  'special_requirements',
  'cancellation_policy',
  'cancellation_time_limit',
  'mood_id',
  'status',
  'max_booking_time',
  'max_confirm_time',
  'url_type',
]
const offer = [...place, ...content, ...prices, ...conditions]
const reschedule: Part[] = ['max_reschedule_time', 'reschedule_fee', 'reschedule_policy']

/** The order in which the server expects the fields of a new experience, an edit and a draft. */
const orders = {
  create: ['type', 'other_theme', 'theme_id', 'file', 'name', ...offer, ...reschedule, 'cancellation_terms'],
  edit: [
    ...(['type', 'other_theme', 'theme_id', 'file', 'name', ...offer] as const),
    ...(['deleted_file_id', 'experience_id', 'cancellation_terms', ...reschedule] as const),
  ],
  draft: [
    ...(['type', 'theme_id', 'other_theme', 'file', 'name', 'experience_id', ...offer] as const),
    ...(['cancellation_terms', ...reschedule, 'deleted_file_id'] as const),
  ],
} satisfies Record<string, Part[]>

export async function experienceForm(record: ExperienceForm) {
  const kind = record.status === 'Draft' ? 'draft' : record.experience_id ? 'edit' : 'create'
  const form = new FormData()
  for (const part of orders[kind])
    if (part === 'file') await appendMedia(form, part, record.file)
    else formOf({ [part]: record[part] }, form)
  return form
}
