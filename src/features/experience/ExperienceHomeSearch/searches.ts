import { paginationLimit } from '@/state/heldList'
import type { ExperienceSearchParams } from '../records'

type Category = Pick<ExperienceSearchParams, 'theme_id' | 'theme_name'>
type City = Pick<ExperienceSearchParams, 'area_id' | 'area_name'>

/** What the screen is opened with: nothing, popular or nearby experiences, one category or one area. */
export interface SearchEntry extends Category, City {
  popular?: 1
  order?: ExperienceSearchParams['order']
}

/** The filter's `type`: sorted by price, or only online ones, or only those on the spot. */
export const sortOrType = { price: 1, online: 2, offline: 3 } as const

/** What a chip or the filter screen asks for. `resetFilter` removes everything but the keyword. */
export interface SearchFilter extends Category, City {
  type?: number
  from_price?: number
  to_price?: number
  popular?: 1 | 0
  order?: ExperienceSearchParams['order']
  resetFilter?: true
}

const first = { page: 1, limit: paginationLimit }

export const firstSearch = ({ theme_id, theme_name, area_id, area_name, ...entry }: SearchEntry) =>
  ({
    query: '',
    area_id,
    area_name,
    theme_id,
    theme_name,
    popular: entry.popular ? 1 : 0,
    order: entry.popular ? 'rating' : entry.order,
    meta: { page: 0, next_page: 0, limit: paginationLimit, totalItem: 0 },
  }) satisfies ExperienceSearchParams

/** The next search for a keyword or an area; if one is missing, it stays as it was. */
export function nextSearch(
  last: ExperienceSearchParams,
  keyword = last.query,
  areaId?: number,
  areaName?: string,
): ExperienceSearchParams {
  const { theme_id, theme_name, popular } = last
  const area_id = areaId || last.area_id
  return {
    ...first,
    query: keyword,
    area_id,
    area_name: areaName || last.area_name,
    theme_id,
    theme_name,
    popular,
    order: area_id || theme_id ? 'rating' : last.order || 'rating,name',
    type: last.order === 'nearby' ? 'offline' : undefined,
  }
}

const byType: Record<number, Pick<ExperienceSearchParams, 'order' | 'type'>> = {
  [sortOrType.price]: { order: 'price' },
  [sortOrType.online]: { type: 'online' },
  [sortOrType.offline]: { type: 'offline' },
}

export function filteredSearch(last: ExperienceSearchParams, filter: SearchFilter): ExperienceSearchParams {
  const { query, theme_id, theme_name, area_id, area_name } = last
  if (filter.resetFilter) return { ...first, query, from_price: 0, to_price: 0 }
  const { type = 0, ...fields } = filter
  const chosen = Object.fromEntries(Object.entries(fields).filter(([, value]) => value))
  return {
    ...first,
    query,
    theme_id,
    theme_name,
    area_id,
    area_name,
    order: area_id || filter.area_id || theme_id ? 'rating' : 'rating,name',
    ...byType[type],
    ...(type && { typeFromFilter: type }),
    ...chosen,
  }
}
