import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { registerPlace } from './actions'

export const placeSlice = registerPlace({
  addPlace: {
    done({ data }, _, { isInFront }) {
      if (data && isInFront()) service.navigate(name.THANK_YOU_PLACE, { data })
    },
  },
})
