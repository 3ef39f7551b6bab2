import dayjs from 'dayjs'
import type { BusinessHoliday } from '../../src/features/business/records.ts'
import type { Account } from '../accounts.ts'
import { on } from '../api.ts'
import { onSale } from '../experience/experiences.ts'
import { ownBusiness } from '../experience/organisers.ts'
import { say } from '../format.ts'
import { refuse } from '../refusal.ts'
import { seeded } from '../world.ts'

/** The times are kept exactly as they were sent, so that the business gets back the hours that it has set. */
interface Closing {
  experience_id: number
  started_at: string
  ends_at: string
}

const state = seeded(() => ({ closings: [] as Closing[] }))

/** Nothing is sold for a time that begins while the business is closed. */
export const isClosed = (experience_id: number, start: string) =>
  state.closings.some(
    (each) =>
      each.experience_id === experience_id &&
      !dayjs(start).isBefore(each.started_at) &&
      dayjs(start).isBefore(each.ends_at),
  )

const offersOf = (user: Account) => {
  const { bussiness_id } = ownBusiness(user)
  return onSale().filter((each) => each.bussiness_id === bussiness_id)
}

on('GetBusinessHoliday', 'member', ({ user, lang }): BusinessHoliday[] =>
  offersOf(user).flatMap(({ experience_id, name }) => {
    const holidays = state.closings
      .filter((each) => each.experience_id === experience_id)
      .map(({ started_at, ends_at }) => ({ started_at, ends_at }))
    return holidays.length ? [{ experience_id, experience_name: say(lang, name), holidays }] : []
  }),
)

/**
 * Either `started_at` and `ends_at` for all experiences, or `data`: single times of single experiences, each
 * encoded as JSON twice.
 */
interface Form {
  started_at?: string | string[]
  ends_at?: string | string[]
  data?: string | string[]
}

const listOf = (part: string | string[] | undefined) => [part ?? []].flat()

/** The times that are sent replace all others of this business. */
on<Form>('AddBusinessHoliday', 'member', ({ data, user }) => {
  const own = offersOf(user).map((each) => each.experience_id)
  const ends = listOf(data.ends_at)
  const general = listOf(data.started_at).flatMap((started_at, i) =>
    own.map((experience_id): Closing => ({ experience_id, started_at, ends_at: ends[i] ?? '' })),
  )
  const single = listOf(data.data).map((text): Closing => JSON.parse(JSON.parse(text)))
  const closings = [...general, ...single]
  if (closings.some((each) => !own.includes(each.experience_id)))
    refuse(['This experience is not yours', 'Ini bukan experience milikmu'])
  state.closings = [...state.closings.filter((each) => !own.includes(each.experience_id)), ...closings]
})
