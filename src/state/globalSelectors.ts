import { netCode } from '@/api/netCode'
import { translator } from '@/i18n'
import { selectors } from './selectors'
import { RequestStatus, type RootState } from './slices'

/** An operation runs that blocks the whole app. */
export const isLoadingGlobal = ({ authentication, booking, account_balance, experience }: RootState) =>
  [
    authentication.status,
    booking?.statusGetBookingConfirmation,
    booking?.statusCreateBooking,
    booking?.statusGetBookingResult,
    account_balance?.statusDownloadBalanceHistory,
    experience?.statusDownloadExperienceStatistic,
  ].includes(RequestStatus.LOADING)

export const isErrPanelOpen = ({ error }: RootState) => error.actions.length > 0
export const canRetryError = ({ error }: RootState) => error.actions.some((action) => action?.type)
export const activeLocationError = ({ error }: RootState) =>
  error.code.includes(netCode.CODE_PERMISSION_LOCATION)
/** A guest was refused something that only members can do: "Try Again" wouldn't help, a sign-in does. */
export const mustSignIn = (root: RootState) =>
  !selectors.isLogin(root) && canRetryError(root) && root.error.code.includes(netCode.CODE_UNAUTHENTICATED)

/** The distinct messages of the error panel, or its text for a broken connection. */
export const getReqErrMessage = ({ error }: RootState) =>
  [...new Set(error.messages.map((message) => message ?? ''))].join(', ') || translator.t('networkfailed')

export const haveUnreadChat = ({ chat }: RootState) => chat?.totalUnread > 0

export function haveFilterSearch({ destination }: RootState) {
  const { rating, has_chse_certificate, order, crowd_level } = destination?.filter ?? {}
  return !!(rating || has_chse_certificate || (order && order !== 'trending') || crowd_level)
}

export const isVoucherSelectedById = (id: number) => (state: RootState) =>
  selectors.selectedVoucherTemporary(state)?.coupon_id === id
