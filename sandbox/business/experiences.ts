import type { BusinessExperienceList } from '../../src/features/business/records.ts'
import type { ExperienceStatusChip } from '../../src/features/experience/records.ts'
import type { SlotPriceSetup } from '../../src/features/management/experience/records.ts'
import { on } from '../api.ts'
import { checkCode, endCode, sendCode } from '../authentication.ts'
import { experiences, type Offer } from '../experience/experiences.ts'
import { ownBusiness } from '../experience/organisers.ts'
import { pageOf, say, type Words } from '../format.ts'
import { refuse } from '../refusal.ts'
import type { ExperienceStatus } from '../seed/experiences.ts'
import { noteChange, submit } from './curation.ts'
import {
  amountOf,
  findOwn,
  type Part,
  recordsOf,
  type SentExperience,
  type SentSlots,
  setSlots,
  tierPrices,
  writeExperience,
} from './own.ts'
import { viewsOf } from './views.ts'

const names = {
  Published: ['Published', 'Dipublikasikan'],
  'In Progress': ['In review', 'Sedang ditinjau'],
  Rejected: ['Rejected', 'Ditolak'],
  Suspended: ['Suspended', 'Ditangguhkan'],
  Draft: ['Draft', 'Draf'],
} satisfies Partial<Record<ExperienceStatus, Words>>
const isShown = (offer: Offer): offer is Offer & { status: keyof typeof names } => offer.status in names

on('GetMerchantExperienceStatus', 'member', ({ lang }): ExperienceStatusChip[] => [
  { id: 1, status: 'all', status_name: say(lang, ['All', 'Semua']) },
  ...Object.entries(names).map(([status, name], i) => ({ id: i + 2, status, status_name: say(lang, name) })),
])

interface ListQuery {
  page?: number
  limit?: number
  /** Empty for every status. */
  status?: string
}

on<ListQuery>('GetExperienceListMerchant', 'member', ({ data, user, lang }): BusinessExperienceList => {
  const { bussiness_id } = ownBusiness(user)
  const own = experiences.list
    .filter((each) => each.bussiness_id === bussiness_id)
    .filter(isShown)
    .filter(({ status }) => !data.status || status === data.status)
  const { items, paging } = pageOf(own, data)
  return {
    ...paging,
    experiences: items.map(({ experience_id, name, picture = '', status }) => ({
      experience_id,
      name: say(lang, name),
      image: picture,
      status,
      status_name: say(lang, names[status]),
      total_view: viewsOf(experience_id).reduce((sum, views) => sum + views, 0),
    })),
  }
})

const action = 'add_experience'

on<{ is_live: string }>('GenerateOTPExperience', 'member', ({ data, user }) =>
  sendCode({ phone_number: user.phone_number, is_live: data.is_live, action }),
)
on<{ otp_code: string }>('VerifyOTPExperience', 'member', ({ data, user, session }) => {
  checkCode({ phone_number: user.phone_number, otp_code: data.otp_code, action })
  session.confirmedAction = action
})

/** A draft needs only a name. To submit an experience, the business also confirms a code. */
for (const endpoint of ['AddExperience', 'EditExperience'] as const)
  on<SentExperience>(endpoint, 'member', ({ data, user, session }) => {
    const isDraft = data.status === 'Draft'
    if (!isDraft && session.confirmedAction !== action)
      refuse(['Confirm with a code first', 'Konfirmasi dengan kode dulu'])
    const offer = writeExperience(user, data)
    if (!isDraft) {
      session.confirmedAction = undefined
      endCode({ phone_number: user.phone_number, action })
      submit(offer)
    }
    return { experience_id: offer.experience_id }
  })

interface Chosen {
  experience_id: number | string
}

on<Chosen & SentSlots>('EditSlotExperience', 'member', ({ data, user }) => {
  const offer = findOwn(user, data.experience_id)
  setSlots(offer, data)
  noteChange(offer, 'slot')
})

type SentPrices = {
  [K in keyof SlotPriceSetup]: SlotPriceSetup[K] extends string[] | undefined ? Part : string
}

on<SentPrices>('EditSlotPriceExperience', 'member', ({ data, user }) => {
  const offer = findOwn(user, data.experience_id)
  type Code = { temporary_code: string }
  const individual = recordsOf<Code & Record<'reguler_price_adult' | 'reguler_price_child', string>>(
    data.individu,
  )
  const groups = recordsOf<Code & Record<'from' | 'to' | 'price', string>>(data.group_price)
  const parties = recordsOf<Code & Record<'from' | 'to' | 'price', string>>(data.private_group_price)
  offer.price = {
    ...offer.price,
    adult: amountOf(data.reguler_price_adult),
    child: amountOf(data.reguler_price_child),
    group: tierPrices(recordsOf(data.base_group_price)),
    party: tierPrices(recordsOf(data.base_private_group_price)),
  }
  offer.hasTwoPrices = data.set_price_for_all_tickets !== '1'
  offer.perSlot = {
    individu: data.set_price_per_slot_individu === '1',
    group: data.set_price_per_slot_group === '1',
    private_group: data.set_price_per_slot_private_group === '1',
  }
  for (const slot of offer.slots) {
    const isHere = ({ temporary_code }: Code) => temporary_code === `${slot.day}_${slot.slot}`
    const own = individual.find(isHere)
    slot.adult = amountOf(own?.reguler_price_adult)
    slot.child = amountOf(own?.reguler_price_child)
    slot.group = tierPrices(groups.filter(isHere))
    slot.party = tierPrices(parties.filter(isHere))
  }
  noteChange(offer, 'price')
})

on<Chosen>('DeleteExperience', 'member', ({ data, user }) => {
  findOwn(user, data.experience_id).status = 'Deleted'
})
on<Chosen>('UnpublishExperience', 'member', ({ data, user }) => {
  findOwn(user, data.experience_id).status = 'Draft'
})
