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
  /** There are more of them than the home shows. */
  seeMoreList: false,
  /** How often the suitcase was opened from the home since the last choice of a mood, counted from 1. */
  countListSuit: 1,
  /** The banner of the experience home is still to be shown. */
  showBanner: true,
  healthCenter: {} as HealthCenter,

  /** The newest version of the app, once this run has asked for it. */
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
  // What is true of the app and of the country stays when somebody signs out.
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
