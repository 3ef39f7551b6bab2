/**
 * The slices of the state: each field is also the key of its stored record. A slice adds itself where it is
 * declared: `declare module '@/state/slices' { interface Slices … }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the slices
export interface Slices {}

export type SliceName = keyof Slices
export type RootState = Slices

/** The values of a slice's status fields; an idle one holds the empty text or false. */
export const RequestStatus = {
  LOADING: 'loading',
  LOAD_MORE: 'load_more',
  LOAD_MORE_ERROR: 'load_more_error',
  SUCCESS: 'success',
  FAIL: 'fail',
  ERROR: 'error',
  ERROR_NETWORK: 'error_network',
} as const

export type Status = (typeof RequestStatus)[keyof typeof RequestStatus] | '' | false
