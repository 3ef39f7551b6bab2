import type { BusinessExperienceList, ExperienceStatusChip } from '../../src/features/business/records.ts'
import { on } from '../api.ts'
import { experiences } from '../experiences.ts'
import { pageOf, say, type Words } from '../format.ts'
import { ownBusiness } from '../organisers.ts'
import { viewsOf } from './views.ts'

const names = {
  Published: ['Published', 'Dipublikasikan'],
  'In Progress': ['In review', 'Sedang ditinjau'],
  Rejected: ['Rejected', 'Ditolak'],
  Suspended: ['Suspended', 'Ditangguhkan'],
  Draft: ['Draft', 'Draf'],
  Unpublished: ['Unpublished', 'Belum dipublikasikan'],
} satisfies Record<string, Words>
export type ExperienceStatus = keyof typeof names

on('GetMerchantExperienceStatus', 'member', ({ lang }): ExperienceStatusChip[] => [
  { id: 1, status: 'all', status_name: say(lang, ['All', 'Semua']) },
  ...Object.entries(names).map(([status, name], i) => ({ id: i + 2, status, status_name: say(lang, name) })),
])

interface ListQuery {
  page?: number
  limit?: number
  /** Empty for every status. */
  status?: string
}

on<ListQuery>('GetExperienceListMerchant', 'member', ({ data, user, lang }): BusinessExperienceList => {
  const { bussiness_id } = ownBusiness(user)
  const own = experiences.list
    .filter((each) => each.bussiness_id === bussiness_id)
    .map((offer) => ({ ...offer, status: 'Published' as ExperienceStatus }))
    .filter(({ status }) => !data.status || status === data.status)
  const { items, paging } = pageOf(own, data)
  return {
    ...paging,
    experiences: items.map(({ experience_id, name, picture = '', status }) => ({
      experience_id,
      name,
      image: picture,
      status,
      status_name: say(lang, names[status]),
      total_view: viewsOf(experience_id).reduce((sum, views) => sum + views, 0),
    })),
  }
})
