import type { ExperienceSearchParams } from '../records'

export interface MerchantExperienceFilterParam {
  sortBy?: keyof typeof sorts
  /** Whole rupiah; 0 means no limit. */
  minPrice: number
  maxPrice: number
  /** A category's id. */
  category?: number
}

const sorts = {
  1: { order: 'price' },
  2: { type: 'online' },
  3: { type: 'offline' },
} as const

export const noFilter: MerchantExperienceFilterParam = { minPrice: 0, maxPrice: 0 }

export const searchOf = (filter: MerchantExperienceFilterParam): ExperienceSearchParams => ({
  theme_id: filter.category,
  ...(filter.sortBy && sorts[filter.sortBy]),
  from_price: filter.minPrice || undefined,
  to_price: filter.maxPrice || undefined,
})
