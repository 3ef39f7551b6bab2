import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { eventsCategory, tracker } from '@/navigation/tracking'
import { device } from '@/platform/device'
import { selectors } from '@/state/selectors'
import { registerSuit } from './actions'
import { hasPosition, isLocated } from './position'

export const suitSlice = registerSuit({
  setMoodList: {
    done(_, { payload }, { getState }) {
      const { mood_id, mood_name, from } = payload
      tracker.event(eventsCategory.CHOOSEMOOD, { mood_id })
      if (from !== 'experience') return service.navigate(name.THIS_OR_THAT, { data: { mood_id, mood_name } })
      if (hasPosition(getState()) || !selectors.isActiveLocation(getState())) service.navigate(name.HOME)
      else service.navigate(name.ACTIVE_LOCATION, { isSkip: device.os === 'android' })
    },
  },
  setThisOrThat: {
    async done(_, { payload }, { getState }) {
      const { mood_id, selected_categories } = payload.data
      tracker.event(eventsCategory.CLICKTHISORTHATCLICK, { selected_categories })
      if (await isLocated(getState())) service.navigate(name.SUCCESS_SUIT, { mood_id })
      else service.navigate(name.ACTIVE_LOCATION, { isSkip: false, mood_id })
    },
  },
  likeSuit: {
    done: (_, { payload }) => tracker.event(eventsCategory.LIKESUITCASERECOMMENDATION, payload.data),
  },
  unlikeSuit: {
    done: (_, { payload }) => tracker.event(eventsCategory.UNLIKESUITCASERECOMMENDATION, payload.data),
  },
})
