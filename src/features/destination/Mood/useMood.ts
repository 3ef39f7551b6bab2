import { useEffect, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import type { MoodRecord } from '@/features/contribution/records'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { device } from '@/platform/device'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useAnswer } from '@/state/useAnswer'
import { AppEvent } from '@/widgets/events'
import { useSending } from '@/widgets/inputs/useSending'
import { home } from '../homeTab/actions'
import { suit } from '../suit/actions'
import { isLocated } from '../suit/position'

const none: MoodRecord = { mood_id: 0, name: '' }

export function useMood(from: string | undefined) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const moods = useAnswer(suit.getMoodExperience)
  const [mood, setMood] = useState(none)
  const { isBusy, sending } = useSending()
  useEffect(moods.load, [])

  return {
    moods,
    mood,
    setMood,
    isBusy,
    /** Stores the mood on the device at once; the next screen opens when the server has it, too. */
    next() {
      const choice = { mood_id: mood.mood_id, mood_name: mood.name, ...sending }
      dispatch(suit.setMoodList(from === 'experience' ? { ...choice, from } : choice))
      dispatch(suit.setMood({ data: mood }))
      if (from === 'experience') AppEvent.send('REFRESH_EXPERIENCE_BY_MOOD', { mood })
      else dispatch(home.resetCountSeeSuit())
    },
    async skip() {
      const state = store.getState()
      if (!selectors.isActiveLocation(state) || (await isLocated(state))) service.navigate(name.HOME)
      else service.navigate(name.ACTIVE_LOCATION, device.os === 'android' ? { isSkip: true } : undefined)
    },
  }
}
