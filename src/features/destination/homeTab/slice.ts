import type { DestinationRecord } from '@/features/contribution/destination/records'
import type { Position } from '@/platform/types'
import type { Handlers } from '@/state/slice'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { HealthCenter, SuitcaseRecommendation } from '../records'

export const initial = {
  message: '' as unknown,
  statusHome: '' as Status,
  statusSuit: '' as Status,
  location: undefined as Position | undefined,

  trending: [] as DestinationRecord[],
  nearby: [] as DestinationRecord[],
  /** The suitcase's cards on the home, and the name of the mood that they were chosen for. */
  suitList: [] as SuitcaseRecommendation[],
  mood: '',
  /** The server has more recommendations than the home shows. */
  seeMoreList: false,
  /** How often the suitcase was opened from the home since the last choice of a mood, counted from 1. */
  countListSuit: 1,
  /** The banner of the experience home is still to be shown. */
  showBanner: true,
  healthCenter: {} as HealthCenter,

  /** Whether the fields below hold the app's newest version: it is looked up once the app has started. */
  versionChecked: false,
  version: '',
  mandatory: undefined as unknown,
  changeLog: [] as string[],
  savedCurrentVersion: '',
}

type HomeSlice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    home: HomeSlice
  }
}

export const handlers: Handlers<HomeSlice> = {
  // Signing out keeps what doesn't depend on the user: the app's version and the country's emergency number.
  [types.CLEAR_DATA]: ({
    healthCenter,
    versionChecked,
    version,
    mandatory,
    changeLog,
    savedCurrentVersion,
  }) => ({
    ...initial,
    healthCenter,
    versionChecked,
    version,
    mandatory,
    changeLog,
    savedCurrentVersion,
  }),
}
