import { useEffect, useState } from 'react'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { paginationLimit } from '@/state/heldList'
import { useAnswer } from '@/state/useAnswer'
import { useMember } from '@/state/useMember'
import { experience } from '../actions'
import type { ExperienceTheme } from '../records'
import { useExperienceList } from '../useExperienceList'

const typeOfTab = ['online', 'offline'] as const

export function useExperience() {
  const asMember = useMember()
  const [tab, setTab] = useState(0)
  const type = typeOfTab[tab]!

  const category = useAnswer<ExperienceTheme[]>(experience.getCategory)
  const list = useExperienceList()
  useEffect(category.load, [])
  useEffect(() => {
    list.clear()
    list.load({ limit: paginationLimit, type, order: 'name' })
  }, [tab])

  return {
    tab,
    setTab,
    type,
    list,
    category,
    openTickets: () => asMember(() => service.navigate(name.MYTICKET_DASHBOARD)),
  }
}
