import { paginationLimit } from '@/state/heldList'

/** The filter of a list of orders, tickets or complaints. The server takes "all" as a value, too. */
export interface Filter {
  status?: string
  experienceId?: number | string
}

/** Asks for one page of such a list, the first one if `page` is missing. */
export interface ListQuestion {
  filter: Filter
  page?: number
}

export const sendFilter = ({ filter, page = 1 }: ListQuestion) => ({
  page,
  limit: paginationLimit,
  status: filter.status,
  experience_id: filter.experienceId,
})

export const isSameFilter = (a: Filter, b: Filter = {}) =>
  a.status === b.status && a.experienceId === b.experienceId
