import dayjs from 'dayjs'
import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import type { BroadcastDetail, BroadcastSlotGroup } from '@/features/business/dashboard/records'
import { experience } from '@/features/experience/actions'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { agendaParts, openSlots, type SlotChoice, toggle } from '../broadcast/slotChoice'
import { ownExperience } from '../experience/actions'

/** An experience that a broadcast can be about. */
interface Business {
  experience_id: number
  name: string
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.BROADCAST_STEP_1]: {
      /** A new broadcast, a new one about the given experience, or a stored one that is edited. */
      screen: 'create' | 'experience' | 'broadcast'
      experience?: Business
      broadcast_group?: number
    }
  }
}

const dayOf = (date: Date) => dayjs(date).format('YYYY-MM-DD')

export function useBroadcastStep1({ params }: ScreenProps<typeof name.BROADCAST_STEP_1>['route']) {
  const { screen, broadcast_group } = params
  const dispatch = useDispatch()
  const own = useSelector(selectors.experienceListMaster)
  const [from, setFrom] = useState(() => new Date())
  const [to, setTo] = useState(() => dayjs().add(1, 'day').toDate())
  const [changed, setChanged] = useState(params.experience && [params.experience])
  const [choices, setChoices] = useState<SlotChoice[]>([])
  const offered = useAnswer<Business[]>((callbacks) =>
    dashboardBusiness.getListExperienceBroadcast(callbacks),
  )
  const opened = useAnswer<BroadcastDetail>(
    (callbacks) =>
      dashboardBusiness.detailBroadcast({ data: { broadcast_group: broadcast_group! }, ...callbacks }),
    ({ data }) => data && fill(data.raw),
  )
  const stored = opened.data?.raw
  const slots = useAnswer<
    BroadcastSlotGroup[],
    Parameters<typeof ownExperience.getSlotExperience>[0]['data']
  >(
    (callbacks, data) => ownExperience.getSlotExperience({ data, ...callbacks }),
    ({ data }) => setChoices(openSlots(data ?? [], stored?.slots_experience)),
  )

  const list = screen === 'experience' ? own : (offered.data ?? [])
  // Until the choice is changed, the stored broadcast's experiences count, also one that is not offered.
  const ids = changed?.map(({ experience_id }) => experience_id) ?? stored?.experience_ids ?? []
  const isChosen = ({ experience_id }: Pick<Business, 'experience_id'>) =>
    ids.some((id) => String(id) === String(experience_id))
  const chosen = changed ?? list.filter(isChosen)
  const shown = choices.filter(isChosen)

  function askSlots(about: number[], range = { from, to }) {
    if (!about.length) return
    const [from_date, to_date] = [dayOf(range.from), dayOf(range.to)]
    slots.load({ experience_ids: about.join(','), from_date, to_date })
  }

  function fill({ from_date, to_date, experience_ids }: BroadcastDetail['raw']) {
    const range = { from: dayjs(from_date).toDate(), to: dayjs(to_date).toDate() }
    setFrom(range.from)
    setTo(range.to)
    askSlots(experience_ids, range)
  }

  useDidMount(() => {
    if (screen === 'broadcast') opened.load()
    if (screen === 'experience') dispatch(experience.getExperienceListMaster())
    else offered.load()
    askSlots(ids)
  })

  function choose(next: Business[]) {
    setChanged(next)
    askSlots(next.map(({ experience_id }) => experience_id))
  }

  return {
    from,
    to,
    chosen,
    choices: shown,
    /** Without a chosen experience no slots are requested, so none are loading. */
    slots: ids.length ? slots : { ...slots, isLoading: false, hasFailed: false },
    offered: list,
    /** The fields of a stored broadcast are shown once it has loaded, since it fills them. */
    opening: screen === 'broadcast' ? opened : undefined,
    setFrom(date: Date) {
      setFrom(date)
      askSlots(ids, { from: date, to })
    },
    setTo(date: Date) {
      setTo(date)
      askSlots(ids, { from, to: date })
    },
    add(entry: Business) {
      if (!chosen.some(({ experience_id }) => experience_id === entry.experience_id))
        choose([entry, ...chosen])
    },
    remove: (entry: Business) => choose(chosen.filter((each) => each !== entry)),
    tick: (choice: SlotChoice, row: number | 'all') =>
      setChoices((now) => now.map((each) => (each === choice ? toggle(each, row) : each))),
    // While slots are loading, those shown may belong to days chosen earlier.
    canGoOn: !slots.isLoading && !slots.hasFailed && shown.some(({ ticked }) => ticked.includes(true)),
    goOn: () =>
      service.push(name.BROADCAST_STEP_2, {
        data: { agenda: agendaParts(shown), from_date: dayOf(from), to_date: dayOf(to) },
        detail: stored ?? '',
        screen,
        ...(screen === 'broadcast' && { broadcast_group }),
      }),
  }
}
