import { authGoogleSlice } from '@/features/authentication/actions'
import { authenticationSlice } from '@/features/authentication/logic'
import { accountBalanceSlice } from '@/features/balance/logic'
import { bookingSlice } from '@/features/booking/order/logic'
import { myTicketSlice } from '@/features/booking/ticket/actions'
import { voucherSlice } from '@/features/booking/voucher/actions'
import { businessAccountSlice } from '@/features/business/account/actions'
import { dashboardBusinessSlice } from '@/features/business/dashboard/logic'
import { complaintSlice } from '@/features/complaint/actions'
import { detailDestinationSlice } from '@/features/contribution/destination/logic'
import { liveMomentSlice } from '@/features/contribution/livemoment/actions'
import { myContributionSlice } from '@/features/contribution/mycontribution/actions'
import { myPhotoSlice } from '@/features/contribution/myphoto/actions'
import { placeSlice } from '@/features/contribution/place/actions'
import { reportSlice } from '@/features/contribution/report/actions'
import { reviewSlice } from '@/features/contribution/review/actions'
import { tipsSlice } from '@/features/contribution/tips/actions'
import { writereviewSlice } from '@/features/contribution/writereview/logic'
import { destinationSlice } from '@/features/destination/filter/actions'
import { homeSlice } from '@/features/destination/homeTab/logic'
import { suitSlice } from '@/features/destination/suit/logic'
import { experienceSlice } from '@/features/experience/logic'
import { ownExperienceSlice } from '@/features/management/experience/logic'
import { chatSlice } from '@/features/profile/chat/actions'
import { helpCenterSlice } from '@/features/profile/help/actions'
import { notificationSlice } from '@/features/profile/notices/actions'
import { profileSlice } from '@/features/profile/user/logic'
import { promoMerchantSlice } from '@/features/promotion/business/actions'
import { wishlistSlice } from '@/features/wishlist/actions'
import { listenerSlice } from '@/navigation/push'
import { dimensionsSlice } from '@/state/dimensions'
import { errorSlice } from '@/state/error'
import { mainSlice } from '@/state/main'
import { pendingSlice } from '@/state/pending'
import { searchSlice } from '@/state/search'
import type { Slice } from '@/state/slice'
import type { SliceName } from '@/state/slices'

/** Every slice. The order counts: `errorSlice` gives X_FAIL actions the form that those below it expect. */
const all = [
  mainSlice,
  errorSlice,
  pendingSlice,
  authenticationSlice,
  authGoogleSlice,
  dimensionsSlice,
  homeSlice,
  chatSlice,
  notificationSlice,
  listenerSlice,
  profileSlice,
  destinationSlice,
  myPhotoSlice,
  myContributionSlice,
  writereviewSlice,
  suitSlice,
  wishlistSlice,
  detailDestinationSlice,
  searchSlice,
  liveMomentSlice,
  reviewSlice,
  reportSlice,
  tipsSlice,
  placeSlice,
  businessAccountSlice,
  dashboardBusinessSlice,
  experienceSlice,
  ownExperienceSlice,
  bookingSlice,
  complaintSlice,
  accountBalanceSlice,
  myTicketSlice,
  helpCenterSlice,
  voucherSlice,
  promoMerchantSlice,
]

type Missing = Exclude<SliceName, (typeof all)[number]['key']>

/** A slice that is declared and missing above does not compile. */
export const slices: Slice[] = all satisfies [Missing] extends [never] ? Slice[] : `${Missing} is missing`
