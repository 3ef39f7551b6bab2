import { useEffect, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import type { MoodRecord } from '@/features/contribution/records'
import { name } from '@/navigation/name'
import { device } from '@/platform/device'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useAnswer } from '@/state/useAnswer'
import { AppEvent } from '@/widgets/events'
import { home } from '../home/actions'
import { suit } from '../suit/actions'
import { goOn, isLocated } from '../suit/road'

const none: MoodRecord = { mood_id: 0, name: '' }

export function useMood(from: string | undefined) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const moods = useAnswer(suit.getMoodExperience)
  const [mood, setMood] = useState(none)
  const [isSaving, setSaving] = useState(false)
  useEffect(moods.load, [])

  return {
    moods,
    mood,
    /** Not while one is being saved: it would show another than the one that counts. */
    setMood: (chosen: MoodRecord) => void (isSaving || setMood(chosen)),
    isSaving,
    /** The screen stays until the server has the mood; the device has it at once. */
    next() {
      if (isSaving) return
      setSaving(true)
      const choice = { mood_id: mood.mood_id, mood_name: mood.name, onDone: () => setSaving(false) }
      dispatch(suit.setMoodList(from === 'experience' ? { ...choice, from } : choice))
      dispatch(suit.setMood({ data: mood }))
      if (from === 'experience') AppEvent.send('REFRESH_EXPERIENCE_BY_MOOD', { mood })
      else dispatch(home.resetCountSeeSuit())
    },
    async skip() {
      const state = store.getState()
      if (!selectors.isActiveLocation(state) || (await isLocated(state))) goOn(name.MOOD, name.HOME)
      else goOn(name.MOOD, name.ACTIVE_LOCATION, device.os === 'android' ? { isSkip: true } : undefined)
    },
  }
}
