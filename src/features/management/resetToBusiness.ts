import { name, type Target } from '@/navigation/name'
import { reset, service } from '@/navigation/service'

/** Closes all open screens and shows the business's dashboard, with the given screens above it. */
export const resetToBusiness = (...above: Target[]) =>
  service.dispatch(reset([name.MANAGE_BUSINESS], ...above))
