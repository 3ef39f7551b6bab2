import { authenticationUnits } from '../features/authentication/logic'
import { businessAccountUnits } from '../features/business/account'
import { dashboardBusinessUnits } from '../features/business/actions'
import { reportUnits, reviewUnits } from '../features/contribution/actions'
import { homeUnits } from '../features/destination/home/actions'
import { suitUnits } from '../features/destination/suit/logic'
import { experienceUnits } from '../features/experience/logic'
import { profileUnits } from '../features/profile/logic'
import { listenerUnits } from '../navigation/push'
import type { Unit } from '../state/chain'
import { dimensionsUnits } from '../state/dimensions'
import { errorUnits, failUnits } from '../state/error'
import { mainUnits } from '../state/main'
import { pendingUnits } from '../state/pending'
import { launchUnit } from './launch'

/** All logic units. The order counts: every domain sees a failure only as the units for failures leave it. */
export const logicList: Unit[] = [
  launchUnit,
  ...mainUnits,
  ...failUnits,
  ...pendingUnits,
  ...errorUnits,
  ...authenticationUnits,
  ...dimensionsUnits,
  ...homeUnits,
  ...listenerUnits,
  ...profileUnits,
  ...suitUnits,
  ...reviewUnits,
  ...reportUnits,
  ...businessAccountUnits,
  ...dashboardBusinessUnits,
  ...experienceUnits,
]
