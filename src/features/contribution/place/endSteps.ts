import { name } from '@/navigation/name'
import { service } from '@/navigation/service'

/** Shows the thanks in place of the steps: who goes back from there must not send the form once more. */
export function endSteps(openThanks: () => void) {
  openThanks()
  service.close(name.ADD_PLACE, name.SIMILAR_LOCATION, name.RATING_AND_REVIEW, name.LIST_AMANITIES)
}
