import { name } from '@/navigation/name'
import { eventsCategory, tracker } from '@/navigation/tracking'
import { device } from '@/platform/device'
import { selectors } from '@/state/selectors'
import { registerSuit } from './actions'
import { goOn, hasPosition, isLocated } from './road'

export const suitSlice = registerSuit({
  setMoodList: {
    done(_, { payload }, { getState }) {
      const { mood_id, mood_name, from } = payload
      tracker.event(eventsCategory.CHOOSEMOOD, { mood_id })
      if (from !== 'experience') return goOn(name.MOOD, name.THIS_OR_THAT, { data: { mood_id, mood_name } })
      if (hasPosition(getState()) || !selectors.isActiveLocation(getState())) goOn(name.MOOD, name.HOME)
      else goOn(name.MOOD, name.ACTIVE_LOCATION, { isSkip: device.os === 'android' })
    },
  },
  setThisOrThat: {
    async done(_, { payload }, { getState }) {
      const { mood_id, selected_categories } = payload.data
      tracker.event(eventsCategory.CLICKTHISORTHATCLICK, { selected_categories })
      if (await isLocated(getState())) goOn(name.THIS_OR_THAT, name.SUCCESS_SUIT, { mood_id })
      else goOn(name.THIS_OR_THAT, name.ACTIVE_LOCATION, { isSkip: false, mood_id })
    },
  },
  likeSuit: {
    done: (_, { payload }) => tracker.event(eventsCategory.LIKESUITCASERECOMMENDATION, payload.data),
  },
  unlikeSuit: {
    done: (_, { payload }) => tracker.event(eventsCategory.UNLIKESUITCASERECOMMENDATION, payload.data),
  },
})
