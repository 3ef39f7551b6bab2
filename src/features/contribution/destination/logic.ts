import { eventsCategory, tracker } from '@/navigation/tracking'
import { registerDetail } from './actions'

export const detailDestinationSlice = registerDetail({
  getDetail: {
    done: (_, { payload }) =>
      tracker.event(eventsCategory.CLICKPLACEDETAIL, { place_id: payload.data.place_id }),
  },
})
