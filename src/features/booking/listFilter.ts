import { paginationLimit } from '@/state/heldList'

/** What the lists of orders and tickets are asked for; "all" is a value like any other. */
export interface ListFilter {
  filter: { status?: string; experienceId?: number | string }
}

export const sendFilter = ({ filter }: ListFilter) => ({
  limit: paginationLimit,
  status: filter.status,
  experience_id: filter.experienceId,
})
