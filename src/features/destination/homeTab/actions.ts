import type { DestinationRecord } from '@/features/contribution/destination/records'
import { device } from '@/platform/device'
import type { Position } from '@/platform/types'
import { feature, sendData, type With } from '@/state/feature'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import { getDistanceLocation } from '@/utilities/places'
import type { AppVersion, ExperienceArea, HealthCenter, HomeLists, HomeSuitcase } from '../records'
import { handlers, initial } from './slice'

/** In metres: a new position that is nearer to the stored one doesn't count. */
const minimumMove = 500
const mostCountedSuits = 40

const timing = { debounce: 100 }

const { creators, register } = feature({
  key: 'home',
  initial,
  keptOnStartAnew: ['location', 'countListSuit', 'showBanner', 'versionChecked', 'savedCurrentVersion'],
  stored: only('savedCurrentVersion', 'healthCenter', 'location', 'countListSuit', 'showBanner'),
  handlers,
  rows: (request, setter) => ({
    getListHome: request<never, HomeLists>({
      type: types.GET_LIST_HOME,
      endpoint: 'ListHome',
      status: 'statusHome',
      keep: ({ data }) => ({
        trending: data?.trending ?? [],
        nearby: data?.nearby ?? [],
        suitList: data?.suitcase ?? [],
        mood: data?.mood ?? '',
        seeMoreList: !!data?.see_more,
      }),
    }),
    getPopular: request<never, DestinationRecord[]>({
      type: types.GET_POPULAR_HOME,
      endpoint: 'ListPopularHome',
      timing,
      keep: ({ data = [] }) => ({ trending: data }),
    }),
    getNearby: request<never, DestinationRecord[]>({
      type: types.GET_NEARBY_HOME,
      endpoint: 'ListNearbyHome',
      timing,
      keep: ({ data = [] }) => ({ nearby: data }),
    }),
    getSuitLike: request<never, HomeSuitcase>({
      type: types.GET_SUIT_LIKE,
      endpoint: 'ListSuitHome',
      status: 'statusSuit',
      timing,
      keep: ({ data }) => ({ suitList: data?.suitcase ?? [], mood: data?.mood ?? '' }),
    }),
    getHealthCenter: request<With<Position & { distance?: number }>, HealthCenter>({
      type: types.GET_HEALTH_CENTER,
      endpoint: 'GetHealthCenter',
      timing,
      send: sendData,
      keep: ({ data = {} }) => ({ healthCenter: data }),
    }),
    getAllArea: request<never, ExperienceArea[]>({
      type: types.GET_ALL_AREA,
      endpoint: 'GetAllArea',
      cb: 'both',
    }),

    setLocationUser: setter<{ data: Position }>(types.SET_LOCATION_USER, ({ location }, { data }) => {
      const { latitude = 0, longitude = 0 } = location ?? {}
      return getDistanceLocation(latitude, longitude, data.latitude, data.longitude) > minimumMove
        ? { location: data }
        : {}
    }),
    countSeeSuit: setter(types.COUNT_SEE_SUIT, ({ countListSuit }) => ({
      countListSuit: Math.min(countListSuit, mostCountedSuits) + 1,
    })),
    resetCountSeeSuit: setter(types.RESET_COUNT_SEE_SUIT, () => ({ countListSuit: 1 })),
    toggleSeeBanner: setter(types.TOGGLE_SEE_BANNER, () => ({ showBanner: false })),

    // The response is a list: first the newest version for Android, then the one for iOS.
    checkVersion: request<{ from: string }, AppVersion[]>({
      type: types.CHECK_VERSION,
      endpoint: 'GetVersion',
      cb: 'both',
      send: ({ from }) =>
        from === 'home'
          ? undefined
          : { platform: device.os === 'ios' ? 'ios' : 'android', version: device.version },
      keep({ data = [] }) {
        const { version = '', mandatory, change_log = [] } = data[device.os === 'ios' ? 1 : 0] ?? {}
        return { version, mandatory, changeLog: change_log }
      },
    }),
    setIsVersionChecked: setter<{ status: boolean }>(types.SET_VERSION_CHECKED, (_, { status }) => ({
      versionChecked: status,
    })),
    setCurrentVersion: setter<{ version: string }>(types.SET_CURRENT_VERSION, (_, { version }) => ({
      savedCurrentVersion: version,
    })),
  }),
})

export const home = creators
export const registerHome = register
