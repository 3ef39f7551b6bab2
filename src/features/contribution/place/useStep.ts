import { useNavigation } from '@react-navigation/native'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useDidMount } from '@/utilities/hooks'
import { drafts } from '@/widgets/drafts/actions'
import { useDraft } from '@/widgets/drafts/useDraft'

/** The draft of the first step, without which the others can't be reached. */
export const firstStep = 'new place'

/** Tells the header how far along the way the screen is. All steps are about the same new place. */
export function useStep(step: 1 | 2 | 3) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { place_name, lat, lng } = useSelector(selectors.getPlaceStep1)
  useDidMount(() => navigation.setParams({ step } as object))
  const draft = useDraft(`place ${place_name} ${lat} ${lng}`, {})
  return {
    ...draft,
    arrive(thank: (hasWaited: boolean) => void) {
      dispatch(drafts.change({ about: firstStep }))
      draft.arrive(thank)
    },
  }
}
