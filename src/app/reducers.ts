import { combineReducers } from 'redux'
import { authenticationReducer, authGoogleReducer } from '../features/authentication/actions'
import { businessAccountReducer } from '../features/business/account'
import { dashboardBusinessReducer } from '../features/business/actions'
import { reportReducer, reviewReducer } from '../features/contribution/actions'
import { homeReducer, suitReducer } from '../features/destination/actions'
import { experienceReducer } from '../features/experience/actions'
import { profileReducer } from '../features/profile/actions'
import { listenerReducer } from '../navigation/push'
import { dimensionsReducer } from '../state/dimensions'
import { errorReducer } from '../state/error'
import { mainReducer } from '../state/main'
import { pendingReducer } from '../state/pending'
import { type PersistConfig, restorable } from '../state/persistence'
import { searchReducer } from '../state/search'

/** Every slice by its key. */
const reducers = {
  main: mainReducer,
  authentication: authenticationReducer,
  pending: pendingReducer,
  error: errorReducer,
  dimensions: dimensionsReducer,
  listener: listenerReducer,
  profile: profileReducer,
  home: homeReducer,
  suit: suitReducer,
  experience: experienceReducer,
  auth_google: authGoogleReducer,
  search: searchReducer,
  report: reportReducer,
  review: reviewReducer,
  dashboardBusiness: dashboardBusinessReducer,
  business_account: businessAccountReducer,
}

const only = (...whitelist: string[]): PersistConfig => ({ whitelist })
const allBut = (...blacklist: string[]): PersistConfig => ({ blacklist })
const nothing = only()
const everything: PersistConfig = {}

/** What each slice keeps across restarts. */
export const persisted: Record<keyof typeof reducers, PersistConfig> = {
  main: only('setLang', 'lang'),
  authentication: only('isLogin', 'onDashboard', 'onActiveLocation'),
  pending: nothing,
  error: nothing,
  dimensions: everything,
  listener: nothing,
  profile: only('appLanguage'),
  home: only('savedCurrentVersion', 'healthCenter', 'location', 'countListSuit', 'showBanner'),
  suit: only('mood', 'create_at', 'seeGuide', 'notLikeSuit'),
  experience: allBut('income', 'totalView', 'performance', 'rating', 'experienceListMaster'),
  auth_google: only('oauthUrl'),
  search: only('history'),
  report: nothing,
  review: nothing,
  dashboardBusiness: allBut(
    'businessBalance',
    'bookingStatus',
    'experienceList',
    'agendaList',
    'broadcastList',
  ),
  business_account: only('merchantStatus'),
}

export const rootReducer = restorable(combineReducers(reducers))
