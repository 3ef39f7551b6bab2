import { useNavigation } from '@react-navigation/native'
import { useDidMount } from '@/utilities/hooks'

/** Tells the header which of the three steps of adding a place the screen is. */
export function useStep(step: 1 | 2 | 3) {
  const navigation = useNavigation()
  useDidMount(() => navigation.setParams({ step } as object))
}
