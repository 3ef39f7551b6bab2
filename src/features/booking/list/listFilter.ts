import { paginationLimit } from '@/state/heldList'

/** What the lists of orders, tickets and complaints are narrowed to; "all" is a value like any other. */
export interface Filter {
  status?: string
  experienceId?: number | string
}

/** One page of such a list; the first unless it is said. */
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
