import { useNavigation } from '@react-navigation/native'
import { useDidMount } from '@/utilities/hooks'

/** Tells the header how far along the way to a new place the screen is. */
export function useStep(step: 1 | 2 | 3) {
  const navigation = useNavigation()
  useDidMount(() => navigation.setParams({ step } as object))
}
