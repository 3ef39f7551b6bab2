import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useAnswer } from '@/state/useAnswer'
import { experience } from '../actions'
import { useOrganizerList } from '../organizer/useOrganizerList'
import type { MerchantSummary } from '../records'

export function useMerchantDetail(bussiness_id: number) {
  const list = useOrganizerList(bussiness_id)
  const [activeTab, setActiveTab] = useState(0)
  const summary = useAnswer<MerchantSummary>((callbacks) =>
    experience.getMerchantSummary({ bussiness_id, ...callbacks }),
  )
  const isExperiences = activeTab === 0

  /** Loads what is missing of the summary and, on their tab, the experiences. */
  function onRefresh() {
    if (isExperiences) {
      if (list.items.length) return
      list.load()
    }
    if (!summary.isLoaded) summary.load()
  }
  useEffect(onRefresh, [])

  const scroller = useRef<FlashListRef<unknown>>(null)
  /** Scrolls up to the tab bar, which is the first row, if the user is further down. */
  function showStart() {
    const page = scroller.current
    const offset = page?.getFirstItemOffset() ?? 0
    if (page && page.getAbsoluteLastScrollOffset() > offset) page.scrollToOffset({ offset, animated: false })
  }
  useLayoutEffect(showStart, [activeTab, list.first])

  return {
    list,
    activeTab,
    setActiveTab,
    isExperiences,
    summary,
    scroller,
    onRefresh,
    onLoadMore: () => isExperiences && list.more(),
  }
}
