import { doubleJson } from '@/utilities/forms'
import { digitsOf } from '@/utilities/money'
import { slotItems, slotSetupOf } from '../slots/slots'
import { type ExperienceForm, type ExperiencePhoto, isNewPhoto } from './form'
import { withEmptyLists } from './lists'
import type { ExperienceLanguage, StoredExperience, StoredTier, StoredTierPrice } from './records'
import type { BookingSlotSetup, PriceSetup, PriceTier, TermsSetup } from './setup'
import { isOn } from './switches'

/** A place as the search for an address returns it. */
interface ExperiencePlace {
  address?: string
  formatted_address?: string
  lat?: number | string
  lng?: number | string
  city_id?: number | string
  city_name?: string
  state_name?: string
  postal_code?: string
}

/** The type and theme from the steps before the editor, for a new experience or to change an existing one. */
export interface ThemeChoice {
  type?: 'online' | 'offline'
  /** "other" stands for a theme of the business's own, which is `other_theme`. */
  theme_id_parent?: number | string
  theme_name_parent?: string
  theme_id?: (number | string)[]
  other_theme?: string
}

/** All that the editor holds of an experience. */
export interface EditorState {
  file: ExperiencePhoto[]
  deleted_file_id: number[]
  name: string
  dataLocation: ExperiencePlace
  /** The place as it is shown. */
  location: string
  /** The position of the slider. The experience has a duration only once `valueDuration` has a text. */
  duration: [hours: number]
  valueDuration: string
  language: ExperienceLanguage[]
  valueLanguage: string
  activity: string
  facility: string
  /** The business provides nothing; `activeCheckboxPreparation` says that guests bring nothing. */
  activeCheckbox: boolean
  preparation: string
  activeCheckboxPreparation: boolean
  dataBooking: Partial<BookingSlotSetup>
  dataPrice: Partial<PriceSetup>
  fillPrice: boolean
  dataTnc: Partial<TermsSetup>
  fillDataTnC: boolean
  url_type: 'automatic' | 'manual' | ''
  selectedMood: number[]
  /** This and the fields below are empty until a stored experience is opened. */
  type_experience: 'online' | 'offline' | ''
  themes: (number | string)[]
  /** Absent if the server hasn't sent it: then it isn't sent back, and the server keeps what it has. */
  other_theme?: string
  status: string
}

export const emptyEditor: EditorState = {
  file: [],
  deleted_file_id: [],
  name: '',
  dataLocation: {},
  location: '',
  duration: [0.5],
  valueDuration: '',
  language: [],
  valueLanguage: '',
  activity: '',
  facility: '',
  activeCheckbox: false,
  preparation: '',
  activeCheckboxPreparation: false,
  dataBooking: {},
  dataPrice: {},
  fillPrice: false,
  dataTnc: {},
  fillDataTnC: false,
  url_type: '',
  selectedMood: [],
  type_experience: '',
  themes: [],
  other_theme: '',
  status: '',
}

/** A field that a draft lacks may come as null or an empty list, or not at all: each becomes ''. */
const textOf = (value: unknown) => String(value ?? '')

const sameSizes = (one: StoredTier) => (other: StoredTier) =>
  Number(one.from) === Number(other.from) && Number(one.to) === Number(other.to)

/** The price for each size of a group, once. `ofSlots` lists a size again for every slot. */
function tiersOf(general: StoredTier[], ofSlots: StoredTierPrice[]) {
  const all = general.length ? general : ofSlots
  return all
    .filter((tier, i) => all.findIndex(sameSizes(tier)) === i)
    .map(
      (tier): PriceTier => ({
        tier_price_id: ofSlots.find(sameSizes(tier))?.tier_price_id,
        from: textOf(tier.from),
        to: textOf(tier.to),
        price: textOf(tier.price),
      }),
    )
}

/** A stored experience as the editor shows it. */
export function openedExperience(stored: StoredExperience): EditorState {
  const experience = withEmptyLists(stored)
  const { city_name, state_name, max_reschedule_time, duration = 0.5 } = experience
  return {
    ...emptyEditor,
    file: experience.files,
    name: experience.name,
    dataLocation: {
      address: textOf(experience.address),
      lat: experience.lat ?? '',
      lng: experience.lng ?? '',
      city_id: experience.city_id ?? '',
      postal_code: textOf(experience.postal_code),
    },
    location: city_name ? `${city_name} - ${state_name}` : '',
    duration: [duration],
    valueDuration: textOf(experience.duration_format),
    language: experience.language.map((name, i) => ({
      name,
      language_id: Number(experience.language_id[i]),
    })),
    valueLanguage: experience.language.join(', '),
    activity: textOf(experience.description),
    facility: textOf(experience.facilities),
    activeCheckbox: isOn(experience.is_facilities_empty),
    preparation: textOf(experience.tools),
    activeCheckboxPreparation: isOn(experience.is_tools_empty),
    dataBooking: slotSetupOf(experience),
    dataPrice: {
      reguler_price_adult: textOf(experience.reguler_price_adult),
      reguler_price_child: textOf(experience.reguler_price_child),
      group_price: tiersOf(experience.base_group_price, experience.group_price),
      private_group_price: tiersOf(experience.base_private_group_price, experience.private_group_price),
    },
    fillPrice: true,
    dataTnc: {
      minimum_age: textOf(experience.minimum_age || ''),
      maximum_age: textOf(experience.maximum_age || ''),
      special_requirements: textOf(experience.special_requirements),
      use_cancellation_policy: experience.cancellation_policy === 'not refundable' ? 0 : 1,
      cancellation_time_limit: textOf(experience.cancellation_time_limit),
      cancellation_terms: experience.cancellation_terms.map(({ limit, percent }) => ({
        limit,
        percent: textOf(percent),
      })),
      max_reschedule_time: textOf(max_reschedule_time),
      reschedule_fee: textOf(experience.reschedule_fee),
      reschedule_policy: experience.reschedule_policy === 'reschedule' ? 1 : 0,
      rescheduleLimitName: textOf(max_reschedule_time),
    },
    fillDataTnC: true,
    url_type: experience.url_type ?? '',
    selectedMood: experience.mood_id ?? [],
    type_experience: experience.type,
    themes: experience.theme_id ?? [],
    other_theme: experience.other_theme,
    status: experience.status,
  }
}

/** A number of days is sent as its name, "5 hari sebelum". "Other" without a number sends no limit. */
const rescheduleLimit = ({ max_reschedule_time, rescheduleLimitName = '' }: Partial<TermsSetup>) => {
  if (max_reschedule_time !== 'other') return max_reschedule_time || ''
  return /^\d/.test(rescheduleLimitName) ? rescheduleLimitName : ''
}

interface Opened extends ThemeChoice {
  /** Absent for a new experience. */
  experienceId?: number
}

/** The experience as it is sent, either to be checked by the marketplace or to be kept as a draft. */
export function experienceRecord(
  editor: EditorState,
  { experienceId, ...chosen }: Opened,
  status: ExperienceForm['status'],
): ExperienceForm {
  const { dataLocation: place, dataBooking, dataPrice, dataTnc: terms, deleted_file_id } = editor
  const type = chosen.type || editor.type_experience
  const isDraft = status === 'Draft'
  const isEdit = !isDraft && experienceId !== undefined
  const hasTheme = chosen.theme_id_parent !== undefined
  const themes = hasTheme ? [chosen.theme_id_parent, ...(chosen.theme_id ?? [])] : editor.themes
  const other_theme = hasTheme ? (chosen.other_theme ?? '') : editor.other_theme
  const slots = slotItems(dataBooking)
  const exclusive = dataPrice.private_group_price ?? []
  // The server takes rows without a price only when an existing experience is submitted.
  const tierItems = (tiers: PriceTier[] = []) =>
    tiers
      .filter(({ price }) => price || isEdit)
      .map(({ from, to, price }) => doubleJson({ from, to, price: digitsOf(price) }))
  return {
    type,
    theme_id: themes.join(','),
    other_theme: isDraft && !other_theme ? undefined : other_theme,
    file: editor.file.filter(isNewPhoto),
    images: editor.file,
    name: editor.name,
    city_id: place.city_id || 0,
    address: place.address || place.formatted_address || '',
    lat: place.lat ?? '',
    lng: place.lng ?? '',
    postal_code: place.postal_code ?? '',
    duration: editor.valueDuration ? editor.duration[0] : '',
    language_id: editor.language.map(({ language_id }) => language_id).join(','),
    description: editor.activity,
    facilities: editor.activeCheckbox ? '' : editor.facility,
    tools: editor.activeCheckboxPreparation ? '' : editor.preparation,
    slot_time: slots.length ? slots : [''],
    reguler_price_adult: digitsOf(dataPrice.reguler_price_adult),
    reguler_price_child: digitsOf(dataPrice.reguler_price_child),
    group_price: tierItems(dataPrice.group_price),
    allow_private_group: (dataPrice.allow_private_group ?? exclusive.some(({ price }) => price)) ? 1 : 0,
    private_group_price: tierItems(exclusive),
    minimum_age: terms.minimum_age ?? '',
    maximum_age: terms.maximum_age ?? '',
    special_requirements: terms.special_requirements ?? '',
    cancellation_policy: terms.use_cancellation_policy ? 'refundable' : 'not refundable',
    cancellation_time_limit: terms.cancellation_time_limit ?? '',
    cancellation_terms:
      terms.use_cancellation_policy || isDraft
        ? terms.cancellation_terms?.map(({ limit, percent }) => doubleJson({ limit, percent }))
        : undefined,
    max_reschedule_time: rescheduleLimit(terms),
    reschedule_fee: terms.reschedule_fee ?? '',
    reschedule_policy: terms.reschedule_policy ? 'reschedule' : 'no reschedule',
    mood_id: editor.selectedMood.join(','),
    status,
    max_booking_time: dataBooking.limit_time ?? '',
    max_confirm_time: dataBooking.limit_confirm_time ?? '',
    // Only an online experience has a link for its guests.
    url_type: type === 'offline' ? '' : editor.url_type,
    experience_id: isDraft ? (experienceId ?? '') : experienceId,
    deleted_file_id: deleted_file_id.join(',') || undefined,
  }
}
