import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { BroadcastDetail, BroadcastMessage } from '@/features/business/dashboard/records'
import { experience } from '@/features/experience/actions'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import {
  agendaParts,
  openSlots,
  type SlotChoice,
  type TickedSlots,
  tickedSlots,
  toggle,
} from '../broadcast/slots'
import { ownExperience } from '../experience/actions'

/** An experience that a broadcast can be about. */
interface Business {
  experience_id: number
  name: string
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BROADCAST_STEP_1]: {
      /** A new one, one about the given experience, or a stored one that is changed. */
      screen: 'create' | 'experience' | 'broadcast'
      experience?: Business
      /** Whose guests are meant, "YYYY-MM-DD"; else those of today and tomorrow. */
      day?: string
      broadcast_group?: number
    }
  }
}

type Stored = BroadcastDetail['raw']

const dayOf = (date: Date | string) => dayjs(date).format('YYYY-MM-DD')
const businessesOf = ({ experience_ids }: Stored) =>
  experience_ids.map((experience_id) => ({ experience_id }))

export function useBroadcastStep1({ params }: ScreenProps<typeof name.BROADCAST_STEP_1>['route']) {
  const { screen, broadcast_group, day } = params
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const own = useSelector(selectors.experienceListMaster)
  const [from, setFrom] = useState(() => dayjs(day).toDate())
  const [to, setTo] = useState(() => (day ? dayjs(day) : dayjs().add(1, 'day')).toDate())
  const offered = useAnswer<Business[]>((callbacks) =>
    dashboardBusiness.getListExperienceBroadcast(callbacks),
  )
  const opened = useAnswer<BroadcastDetail>(
    (callbacks) =>
      dashboardBusiness.detailBroadcast({ data: { broadcast_group: broadcast_group! }, ...callbacks }),
    ({ data }) => data && fill(data.raw),
  )
  const stored = opened.data?.raw
  const list = screen === 'experience' ? own : (offered.data ?? [])
  const ids = stored?.experience_ids.map(String) ?? []
  // Until another choice is made, the stored one holds, also for an experience that is no longer offered.
  const [changed, setChanged] = useState(params.experience && [params.experience])
  const chosen = changed ?? list.filter(({ experience_id }) => ids.includes(String(experience_id)))
  const asked = changed ?? (stored ? businessesOf(stored) : [])
  // The second step closes when somebody comes back from it.
  const message = useRef<BroadcastMessage>(undefined)
  const [choices, setChoices] = useState<SlotChoice[]>([])
  // Slots belong to the days and experiences that were asked for last; only then can they be sent.
  const [slots, setSlots] = useState<'' | 'loading' | 'failed'>('')
  const question = useRef(0)
  const ticked = useRef<TickedSlots>(undefined)

  function askSlots(about = asked, range = { from, to }, before = stored?.slots_experience) {
    ticked.current = before
    const mine = ++question.current
    const isNewest = () => mine === question.current
    setSlots('')
    if (!about.length) return setChoices([])
    let hasAnswer = false
    dispatch(
      ownExperience.getSlotExperience({
        data: {
          experience_ids: about.map(({ experience_id }) => experience_id).join(','),
          from_date: dayOf(range.from),
          to_date: dayOf(range.to),
        },
        onStart: () => isNewest() && setSlots('loading'),
        cb({ data }) {
          hasAnswer = true
          if (isNewest()) setChoices(openSlots(data ?? [], before))
        },
        onDone: () => isNewest() && setSlots(hasAnswer ? '' : 'failed'),
      }),
    )
  }

  function fill(record: Stored) {
    const range = { from: dayjs(record.from_date).toDate(), to: dayjs(record.to_date).toDate() }
    setFrom(range.from)
    setTo(range.to)
    askSlots(businessesOf(record), range, record.slots_experience)
  }

  function loadOffered() {
    if (screen === 'experience') dispatch(experience.getExperienceListMaster())
    else offered.load()
  }
  useDidMount(() => {
    if (screen === 'broadcast') opened.load()
    loadOffered()
    if (screen === 'experience') askSlots()
  })

  /** The guests of the others are still meant. */
  function choose(list: Business[]) {
    setChanged(list)
    askSlots(list, undefined, [...tickedSlots(choices), ...(ticked.current ?? [])])
  }

  return {
    from,
    to,
    chosen,
    choices,
    slots,
    offered: list,
    /** Before the list is looked at: an earlier try may have failed. */
    ensureOffered() {
      if (!list.length) loadOffered()
    },
    /** Nothing may be written over a broadcast that has not arrived. */
    opening: screen === 'broadcast' ? opened : undefined,
    retry: () => askSlots(undefined, undefined, ticked.current),
    setFrom(date: Date) {
      // Nobody comes on days that end before they begin.
      const range = { from: date, to: dayjs(to).isBefore(date, 'day') ? date : to }
      setFrom(range.from)
      setTo(range.to)
      if (asked.length) askSlots(asked, range)
    },
    setTo(date: Date) {
      setTo(date)
      if (asked.length) askSlots(asked, { from, to: date })
    },
    add(entry: Business) {
      if (!chosen.some(({ experience_id }) => experience_id === entry.experience_id))
        choose([entry, ...chosen])
    },
    remove: (entry: Business) => choose(chosen.filter((each) => each !== entry)),
    tick: (group: number, row: number | 'all') =>
      setChoices((now) => now.map((each, i) => (i === group ? toggle(each, row) : each))),
    canGoOn: !slots && choices.some(({ ticked }) => ticked.includes(true)),
    goOn() {
      if (!navigation.isFocused()) return
      service.push(name.BROADCAST_STEP_2, {
        data: { agenda: agendaParts(choices), from_date: dayOf(from), to_date: dayOf(to) },
        detail: message.current ?? stored ?? '',
        keep(written) {
          message.current = written
        },
        screen,
        ...(screen === 'broadcast' && { broadcast_group }),
      })
    },
  }
}
