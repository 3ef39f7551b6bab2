import dayjs from 'dayjs'
import type { DestinationHighlight } from '../../src/features/contribution/destination/records.ts'
import type {
  LiveMoment,
  LiveMomentList,
  LiveMomentRequest,
} from '../../src/features/contribution/records.ts'
import { accounts } from '../accounts.ts'
import { type Ask, on } from '../api.ts'
import { findPlace, type Place } from '../destination/destinations.ts'
import { say } from '../format.ts'
import { noticesOf, notify } from '../notifications.ts'
import { refuse } from '../refusal.ts'
import { opinions } from '../seed/opinions.ts'
import { now, seeded } from '../world.ts'
import { authorOf, since, tipRecord } from './records.ts'
import { momentsOf, opinionsOf, type Review } from './store.ts'

interface Request {
  live_moment_id: number
  place_id: number
  /** The account that asked; 0 in the seed, where the person has no account. */
  user_id: number
  /** When it ends, in milliseconds. */
  until: number
}

const hour = 3_600_000

/** The first request is the one in the notifications of the seed. */
const state = seeded(() => ({
  requests: [{ live_moment_id: 1, place_id: 1001, user_id: 0, until: now() + hour }] as Request[],
}))

const recordOf = (moment: Review, ask: Ask): LiveMoment => {
  const { user_name, user_avatar } = authorOf(moment)
  return {
    user_name,
    user_avatar,
    crowd_level: moment.isCrowded ? 'Padat' : 'Lengang',
    created_at_formatted: since(moment.created, ask),
    files: moment.files,
    cover_image: moment.files[0]!.file,
  }
}

/** When the latest live moment is an hour old. Until then no new one can be requested. */
function currentUntil(place: Place) {
  const until = (momentsOf(place)[0]?.created ?? 0) + hour
  return until > now() ? until : undefined
}

on<{ place_id: number; insider_tips_limit?: number }>(
  'HighlightDestination',
  'guest',
  (ask): DestinationHighlight => {
    const place = findPlace(ask.data.place_id)
    const [latest] = momentsOf(place)
    const until = currentUntil(place)
    return {
      // The prepared texts may not be true for a place that a traveller has added.
      spotlight: place.measures ? '' : say(ask.lang, opinions[place.kind].spotlight),
      insider_tips: opinionsOf(place)
        .tips.slice(0, ask.data.insider_tips_limit ?? 3)
        .map((each) => tipRecord(each, ask)),
      live_moment: latest && recordOf(latest, ask),
      live_moment_status: until
        ? { status: 'disable', finished_at: Math.floor(until / 1000) }
        : { status: 'enable' },
    }
  },
)

on<{ place_id: number }>(
  'GetListLiveMoment',
  'guest',
  (ask): LiveMomentList => ({
    live_moments: momentsOf(findPlace(ask.data.place_id))
      .slice(0, 20)
      .map((each) => recordOf(each, ask)),
  }),
)

on<{ place_id: number }>('RequestLiveMoment', 'member', ({ data, user }): LiveMomentRequest => {
  const place = findPlace(data.place_id)
  const { place_id, name, pictures } = place
  const earlier = state.requests.find(
    (each) => each.user_id === user.user_id && each.place_id === place_id && each.until > now(),
  )
  const until = earlier?.until ?? currentUntil(place)
  if (until) return { status: 'disable', finished_at: dayjs(until).toISOString() }
  const request = {
    live_moment_id: state.requests.length + 1,
    place_id,
    user_id: user.user_id,
    until: now() + hour,
  }
  state.requests.push(request)
  // All other accounts are asked, as if they were there: there are only a few.
  for (const each of accounts.list.filter((one) => one !== user && one.send_live_moment_notif))
    notify(
      each.user_id,
      ['request_live_moment', request.live_moment_id],
      [
        `<bold>${user.name}</bold> would like a Live Moment from <bold>${name}</bold>. Are you there right now?`,
        `<bold>${user.name}</bold> ingin melihat Live Momen dari <bold>${name}</bold>. Kamu sedang di sana?`,
      ],
      { avatar: user.avatar, thumbnail: pictures[0], live_moment_status: '-', place_id },
    )
  return {
    live_moment: { live_moment_id: request.live_moment_id },
    finished_at: dayjs(request.until).toISOString(),
  }
})

const tell = (request: Request, entity: 'accept_live_moment' | 'reject_live_moment') => {
  const { name, place_id, pictures } = findPlace(request.place_id)
  if (request.user_id)
    notify(
      request.user_id,
      [entity, place_id],
      entity === 'accept_live_moment'
        ? [
            `Your Live Moment from <bold>${name}</bold> is online`,
            `Live Momen kamu dari <bold>${name}</bold> sudah tayang`,
          ]
        : [
            `Nobody at <bold>${name}</bold> could answer your request this time`,
            `Belum ada yang bisa menjawab permintaanmu di <bold>${name}</bold>`,
          ],
      { thumbnail: pictures[0] },
    )
}

const findRequest = (id: number) =>
  state.requests.find(({ live_moment_id }) => live_moment_id === Number(id)) ??
  refuse(['This request no longer exists', 'Permintaan ini sudah tidak ada'])

const noticeOf = (id: number, by: { user_id: number }) =>
  noticesOf('request_live_moment', Number(id)).find(({ user_id }) => user_id === by.user_id)?.reference_data

/** Notifies the account that asked, and returns the place that it asked about. */
export function answerRequest(id: number, by: { user_id: number }) {
  const request = findRequest(id)
  const own = noticeOf(id, by)
  if (own) own.live_moment_status = 'answered'
  tell(request, 'accept_live_moment')
  return findPlace(request.place_id)
}

function unanswered({ data, user }: Ask<{ live_moment_id: number }>) {
  const own = noticeOf(data.live_moment_id, user)
  return own?.live_moment_status === '-'
    ? own
    : refuse(['This request has been answered', 'Permintaan ini sudah dijawab'])
}

/** The next screen of the app sends the answer. Until then, the request can be accepted again. */
on('AcceptRequestLiveMoment', 'member', (ask) => void unanswered(ask))

on<{ live_moment_id: number }>('RejectRequestLiveMoment', 'member', (ask) => {
  unanswered(ask).live_moment_status = 'rejected'
  const { live_moment_id } = ask.data
  const all = noticesOf('request_live_moment', Number(live_moment_id))
  if (all.every(({ reference_data }) => reference_data?.live_moment_status === 'rejected'))
    tell(findRequest(live_moment_id), 'reject_live_moment')
})
