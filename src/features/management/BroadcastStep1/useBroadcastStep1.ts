import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { name, type ScreenProps } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { useDidMount } from '../../../utilities/hooks'
import { dashboardBusiness } from '../../business/dashboard/actions'
import { experience } from '../../experience/actions'
import { agendaParts, openSlots, type SlotChoice, toggle } from '../broadcast/slots'
import type { BroadcastDetail } from '../records'

/** An experience that a broadcast can be about. */
interface Business {
  experience_id: number
  name: string
}

declare module '../../../navigation/name' {
  interface RouteParams {
    [name.BROADCAST_STEP_1]: {
      /** A new one, one about the given experience, or a stored one that is changed. */
      screen: 'create' | 'experience' | 'broadcast'
      experience?: Business
      broadcast_group?: number
    }
  }
}

const dayOf = (date: Date | string) => dayjs(date).format('YYYY-MM-DD')

type Record = BroadcastDetail['raw']

export function useBroadcastStep1({ params }: ScreenProps<typeof name.BROADCAST_STEP_1>['route']) {
  const { screen, broadcast_group } = params
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const own: Business[] = useSelector(selectors.experienceListMaster)
  const [offered, setOffered] = useState<Business[]>([])
  const [from, setFrom] = useState(() => new Date())
  const [to, setTo] = useState(() => dayjs().add(1, 'day').toDate())
  const [chosen, setChosen] = useState(params.experience ? [params.experience] : [])
  const [stored, setStored] = useState<Record>()
  const [choices, setChoices] = useState<SlotChoice[]>([])
  // Slots belong to the days and experiences that were asked for last; only then can they be sent.
  const [slots, setSlots] = useState<'' | 'loading' | 'failed'>('')
  const question = useRef(0)

  function askSlots(about: Pick<Business, 'experience_id'>[], range = { from, to }, record = stored) {
    const mine = ++question.current
    const isNewest = () => mine === question.current
    setSlots('')
    if (!about.length) return setChoices([])
    let hasAnswer = false
    dispatch(
      experience.getSlotExperience({
        data: {
          experience_ids: about.map(({ experience_id }) => experience_id).join(','),
          from_date: dayOf(range.from),
          to_date: dayOf(range.to),
        },
        onStart: () => isNewest() && setSlots('loading'),
        cb({ data }) {
          hasAnswer = true
          if (isNewest()) setChoices(openSlots(data ?? [], record?.slots_experience))
        },
        onDone: () => isNewest() && setSlots(hasAnswer ? '' : 'failed'),
      }),
    )
  }

  const askOffered = (then?: (list: Business[]) => void) =>
    dispatch(
      dashboardBusiness.getListExperienceBroadcast({
        cb({ data = [] }) {
          setOffered(data)
          then?.(data)
        },
      }),
    )

  function fill(record: Record, list: Business[]) {
    const ids = record.experience_ids.map(String)
    const range = { from: dayjs(record.from_date).toDate(), to: dayjs(record.to_date).toDate() }
    setStored(record)
    setChosen(list.filter(({ experience_id }) => ids.includes(String(experience_id))))
    setFrom(range.from)
    setTo(range.to)
    askSlots(
      record.experience_ids.map((experience_id) => ({ experience_id })),
      range,
      record,
    )
  }

  useDidMount(() => {
    if (screen === 'experience') {
      dispatch(experience.getExperienceListMaster())
      askSlots(chosen)
    } else if (screen === 'create') askOffered()
    else
      dispatch(
        dashboardBusiness.detailBroadcast({
          data: { broadcast_group: broadcast_group! },
          cb: ({ data }) => data && askOffered((list) => fill(data.raw, list)),
        }),
      )
  })

  function choose(list: Business[]) {
    setChosen(list)
    askSlots(list)
  }

  return {
    from,
    to,
    chosen,
    choices,
    slots,
    offered: screen === 'experience' ? own : offered,
    retry: () => askSlots(chosen),
    setFrom(date: Date) {
      setFrom(date)
      if (chosen.length) askSlots(chosen, { from: date, to })
    },
    setTo(date: Date) {
      setTo(date)
      if (chosen.length) askSlots(chosen, { from, to: date })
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
      service.navigate(name.BROADCAST_STEP_2, {
        data: { agenda: agendaParts(choices), from_date: dayOf(from), to_date: dayOf(to) },
        detail: stored ?? '',
        screen,
        ...(screen === 'broadcast' && { broadcast_group }),
      })
    },
  }
}
