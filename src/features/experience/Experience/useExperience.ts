import { useEffect, useState } from 'react'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { useAnswer } from '../../../state/useAnswer'
import { useMember } from '../../authentication/useMember'
import { experience } from '../actions'
import type { ExperienceList, ExperienceTheme } from '../records'
import { paginationLimit } from '../slice'
import { useExperienceList } from '../useExperienceList'

/** By tab. */
const types = ['online', 'offline'] as const

export function useExperience() {
  const asMember = useMember()
  const [tab, setTab] = useState(0)
  const type = types[tab]!

  const [categories, setCategories] = useState<ExperienceTheme[]>([])
  const category = useAnswer<ExperienceTheme[]>(experience.getCategory, ({ data }) =>
    setCategories(data ?? []),
  )
  const list = useExperienceList()
  const [popular, setPopular] = useState<ExperienceList['experiences']>([])
  const popularAnswer = useAnswer<ExperienceList>(
    (callbacks) =>
      experience.getListPopularExperience({
        data: { page: 1, limit: 10, type, order: 'popular' },
        ...callbacks,
      }),
    ({ data }) => {
      if (data) setPopular(data.experiences)
    },
  )
  useEffect(category.load, [])
  useEffect(() => {
    list.load({ limit: paginationLimit, type, order: 'name' })
    popularAnswer.load()
  }, [tab])

  return {
    tab,
    setTab,
    type,
    list,
    category: { data: categories, isLoading: category.isLoading },
    popular: { data: popular, isLoading: popularAnswer.isLoading },
    openTickets: () => asMember(() => service.navigate(name.MYTICKET_DASHBOARD)),
  }
}
