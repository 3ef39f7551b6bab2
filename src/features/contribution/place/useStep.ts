import { useNavigation } from '@react-navigation/native'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useDidMount } from '@/utilities/hooks'

/** Tells the header how far along the way to a new place the screen is. */
export function useStep(step: 1 | 2 | 3) {
  const navigation = useNavigation()
  useDidMount(() => navigation.setParams({ step } as object))
}

/** The new place has arrived. */
export const closeSteps = () =>
  service.close(name.ADD_PLACE, name.SIMILAR_LOCATION, name.RATING_AND_REVIEW, name.LIST_AMANITIES)
