import { name, type Target } from '@/navigation/name'
import { reset, service } from '@/navigation/service'

/** Ends a road of the business: its dashboard shows, or what is given above it. */
export const resetToBusiness = (...above: Target[]) =>
  service.dispatch(reset([name.MANAGE_BUSINESS], ...above))
