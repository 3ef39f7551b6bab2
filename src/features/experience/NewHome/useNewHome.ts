import { useEffect, useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import { doRequest } from '@/api/doRequest'
import { read } from '@/api/reply'
import { useBusinessRefresh } from '@/features/destination/homeTab/useBusinessRefresh'
import { useLocation } from '@/features/destination/location/useLocation'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { buildRequestHeaders } from '@/state/headers'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useUserChange } from '@/state/useUserChange'
import { AppEvent } from '@/widgets/events'
import { useTabList } from './useTabList'

/** Whether the home is still in front. If another screen has opened meanwhile, no modal opens above it. */
const isInFront = () => [name.HOME, name.MAIN].some((route) => route === service.getCurrentRoute())

/** `showTabList` scrolls back to the first experience if the user is further down in the list. */
export function useNewHome(showTabList: () => void) {
  const store = useStore<RootState>()
  const refreshBusiness = useBusinessRefresh()
  const { isLocationSaved, ...location } = useLocation()
  const { selectedFilterDate, ...tab } = useTabList(isLocationSaved, showTabList)

  function refreshHome() {
    AppEvent.send('REFRESH_HOME')
    const state = store.getState()
    const isLogin = selectors.isLogin(state)
    if (isInFront()) {
      if (isLogin && selectors.isGetReferralVoucher(state))
        service.navigate(name.MODAL_REFERRAL_VOUCHER_REGIS)
      else if (selectors.showBanner(state)) service.navigate(name.MODAL_BANNER_EXPERIENCE)
    }
    refreshBusiness()
  }
  useEffect(refreshHome, [isLocationSaved])
  useUserChange(refreshHome)

  const { tCA } = translator
  const tabBar = {
    routes: [
      { key: 'first', title: tCA('online') },
      { key: 'second', title: tCA('label_on_the_spot') },
    ],
    index: tab.tabIndex,
    setIndex: tab.setIndex,
    selectedFilterDate,
    experienceType: tab.experienceType,
    onPressOpenCalendar: () =>
      service.push(name.CALENDAR_LIST, {
        selectedFilterDate: selectedFilterDate ?? undefined,
        from: 'filter',
      }),
  }
  return {
    ...location,
    isLocationSaved,
    list: tab.list,
    tabBar,
    refreshHome,
    isAllNotificationRead: useNotificationStatus(),
  }
}

/**
 * Whether all notifications are read; true for guests, and until the first response. Asks again with a new
 * token: the last request may have failed because the old one had expired.
 */
function useNotificationStatus() {
  const { getState } = useStore<RootState>()
  const isLogin = useSelector(selectors.isLogin)
  const token = useSelector(selectors.apiToken)
  const [isAllNotificationRead, setAllRead] = useState<unknown>(1)
  useEffect(() => {
    if (!isLogin) return setAllRead(1)
    let isSameUser = true
    doRequest<{ is_all_read: unknown }>('NotificationStatus', {
      headers: buildRequestHeaders(getState()),
    }).then((outcome) => {
      if (isSameUser && outcome.kind === 'done') setAllRead(read(outcome.reply.data?.is_all_read, 'flag'))
    })
    return () => {
      isSameUser = false
    }
  }, [isLogin, token])
  return isAllNotificationRead
}
