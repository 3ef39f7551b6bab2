import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'
import { oneDialogAtATime } from './oneDialogAtATime'
import type { Tracking, TrackingStatus } from './types'

const ask = async (question: () => Promise<PermissionResponse>): Promise<TrackingStatus> => {
  if (!isAvailable()) return 'unavailable'
  const { granted, status } = await question()
  if (granted) return 'authorized'
  return status === 'undetermined' ? 'not-determined' : 'denied'
}

export const tracking: Tracking = {
  request: () => oneDialogAtATime(() => ask(requestTrackingPermissionsAsync)),
  status: () => ask(getTrackingPermissionsAsync),
}
