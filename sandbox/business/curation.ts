import { Hono } from 'hono'
import type { OwnExperienceDetail } from '../../src/features/management/experience/records.ts'
import type { Account } from '../accounts.ts'
import { experiences, findExperience, type Offer } from '../experience/experiences.ts'
import { findOrganiser } from '../experience/organisers.ts'
import { type Lang, say, typedText, type Words } from '../format.ts'
import { serviceAbout } from '../help.ts'
import { notify } from '../notifications.ts'
import type { ExperienceStatus } from '../seed/experiences.ts'
import { asTimePasses, now, seeded } from '../world.ts'
import { findOwn, storedOf } from './own.ts'

interface Objection {
  reason: Words
  parts: OwnExperienceDetail['reject_type']
}

const state = seeded(() => ({
  /** When experiences were submitted, by id. */
  submitted: {} as Record<number, number>,
  objections: {
    409: {
      reason: [
        'The photos show another place. Please add at least three of your own, and tell guests what the price includes.',
        'Fotonya menunjukkan tempat lain. Tambahkan minimal tiga foto milikmu sendiri, dan jelaskan ke tamu apa saja yang termasuk dalam harga.',
      ],
      parts: ['detail', 'price'],
    },
  } as Record<number, Objection>,
  suspensions: {
    410: [
      'Guests reported that nobody came to the meeting point',
      'Tamu melaporkan tidak ada yang datang ke titik kumpul',
    ],
  } as Record<number, Words>,
}))

/** Milliseconds after which a submitted experience is published. */
const reviewTime = 60_000

export function submit(offer: Offer) {
  offer.status = 'In Progress'
  state.submitted[offer.experience_id] = now()
  delete state.objections[offer.experience_id]
}

/** Notes a changed part of a rejected experience. After the last such part it is submitted again. */
export function noteChange({ experience_id, ...offer }: Offer, part: Objection['parts'][number]) {
  const objection = state.objections[experience_id]
  if (!objection || offer.status !== 'Rejected') return
  objection.parts = objection.parts.filter((each) => each !== part)
  if (!objection.parts.length) submit(findExperience(experience_id))
}

const notificationTexts = {
  experience_publish: ['Travellers can book % now.', 'Sekarang % bisa dipesan.'],
  experience_reject: ['% needs some changes before we publish it.', '% perlu diubah sebelum kami terbitkan.'],
} satisfies Record<string, Words>

function decide(offer: Offer, objection?: Objection) {
  const { experience_id, name, bussiness_id, picture } = offer
  offer.status = objection ? 'Rejected' : 'Published'
  delete state.submitted[experience_id]
  if (objection) state.objections[experience_id] = objection
  const entity = objection ? 'experience_reject' : 'experience_publish'
  const [en, id] = notificationTexts[entity].map((text, i) => text.replace('%', `<bold>${name[i]}</bold>`))
  const { owner } = findOrganiser(bussiness_id)
  if (owner) notify(owner, [entity, experience_id], [en!, id!], { thumbnail: picture })
}

asTimePasses(() => {
  for (const offer of experiences.list)
    if (offer.status === 'In Progress' && (state.submitted[offer.experience_id] ?? 0) + reviewTime < now())
      decide(offer)
})

const shown: Partial<Record<ExperienceStatus, Words>> = {
  Published: ['Published', 'Telah Dipublish'],
  'In Progress': ['In Progress', 'Dalam Proses'],
}

/** An experience as its own business sees it, with the reasons why it was rejected or suspended. */
export function ownDetail(user: Account, id: number | string, lang: Lang): OwnExperienceDetail {
  const offer = findOwn(user, id)
  const { experience_id, status } = offer
  const { reason, parts = [] } = state.objections[experience_id] ?? {}
  const suspension = state.suspensions[experience_id]
  return {
    experience: storedOf(offer, say(lang, shown[status] ?? [status, status]), lang),
    reject_reason: reason ? say(lang, reason) : '',
    reject_type: parts,
    suspend_reason: suspension ? say(lang, suspension) : '',
    service_id: serviceAbout(user, 'experience_suspend', experience_id),
  }
}

/** For tests: decides on a submitted experience at once. With `reason` and `parts` it is rejected. */
export const curation = new Hono().post('/curation', async (context) => {
  const { experience_id, reason, parts } = await context.req.json()
  const waiting = experiences.list.findLast(({ status }) => status === 'In Progress')
  const offer = experience_id ? findExperience(experience_id) : waiting
  if (offer) decide(offer, reason && { reason: typedText(reason), parts })
  return context.json({ experience_id: offer?.experience_id })
})
