import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { paginationLimit } from '@/state/heldList'
import { experience } from '../actions'
import type { ExperienceTheme } from '../records'
import { useExperienceList } from '../useExperienceList'
import { type MerchantExperienceFilterParam, noFilter, searchOf } from './filter'

/** The experiences of one organizer, with what the filter screen needs. */
export function useOrganizerList(bussiness_id: number) {
  const dispatch = useDispatch()
  const [param, setParam] = useState(noFilter)
  const list = useExperienceList()
  const [listTheme, setListTheme] = useState<ExperienceTheme[]>([])
  const question = { limit: paginationLimit, bussiness_id }

  return {
    ...list,
    /** Removes the filter and loads the first page. */
    load() {
      setParam(noFilter)
      list.load({ ...question, order: 'name' })
      dispatch(experience.getTheme({ cb: ({ data = [] }) => setListTheme(data) }))
    },
    more: () => list.more({ order: list.params?.order ?? 'name' }),
    /** The props of `MerchantFilterButton`. */
    filter: {
      param,
      listTheme,
      onApply(chosen: MerchantExperienceFilterParam) {
        setParam(chosen)
        list.load({ ...question, ...searchOf(chosen) })
      },
    },
  }
}
