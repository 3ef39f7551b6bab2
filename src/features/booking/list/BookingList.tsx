import { type ReactElement, type ReactNode, useMemo, useRef } from 'react'
import { IcEmptyI } from '@/asset/icons/empty'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { NextPage } from '@/widgets/empty/NextPage'
import { FilterByExperienceIdSheet } from '@/widgets/sheets/FilterByExperienceIdSheet'
import { FilterByStatusSheet } from '@/widgets/sheets/FilterByStatusSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import type { BookedExperienceOption } from '../records'
import { TicketPlaceholder } from '../ticket/TicketPlaceholder'
import { FilterPills } from './FilterPills'
import type { BookingFilter } from './useBookingFilter'

interface Props<Item> {
  list: BookingFilter<Item> & {
    /** The experiences to filter by; the first option stands for all. */
    experiences: BookedExperienceOption[]
  }
  statuses: readonly { status: string; text: string }[]
  idOf(item: Item): number
  renderCard(item: Item): ReactElement
  /** Other data that the cards show: when it changes, they are drawn again. */
  extraData?: unknown
  empty: { title: string; subTitle?: string }
  /** The filter's text while no experience is chosen. */
  allExperiences: string
  isStatusFirst?: boolean
  /** Sheets that the cards open. */
  children?: ReactNode
}

/** Drops repeated headings: a page may begin in the month in which the last one has ended. */
function withoutRepeated<Row>(rows: Row[]) {
  let heading: Row | undefined
  return rows.filter((row) => {
    if (typeof row !== 'string') return true
    const isNew = row !== heading
    heading = row
    return isNew
  })
}

/** A list of bookings or complaints, with a filter for the status and one for the experience. */
export function BookingList<Item extends object>({ list, idOf, renderCard, ...props }: Props<Item>) {
  const { items, filter, labels } = list
  const rows = useMemo(() => withoutRepeated(items), [items])
  const statusSheet = useRef<SheetHandle<string | undefined>>(null)
  const experienceSheet = useRef<SheetHandle>(null)
  // The dashboard says "completed" where the filter says "complete".
  const status = props.statuses.find((each) => (filter.status || 'all').startsWith(each.status))
  const pills = [
    { text: labels.experience ?? props.allExperiences, onPress: () => experienceSheet.current?._onOpen() },
    // The dashboard passes the status's name, unless it was still loading when this list was opened.
    { text: labels.status || status?.text, onPress: () => statusSheet.current?._onOpen(status?.status) },
  ]
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        ListHeaderComponent={<FilterPills pills={props.isStatusFirst ? pills.reverse() : pills} />}
        data={rows}
        keyExtractor={(row) => (typeof row === 'string' ? row : String(idOf(row)))}
        // Month headings have a padding of their own.
        flatListStyle={tw`pb-6 ${typeof rows[0] === 'string' ? 'pt-0' : 'pt-2'}`}
        isLoading={list.isLoading && rows.length > 0}
        onRefresh={list.pull}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Typography type="Body-Semibold" role="heading" containerStyle="pb-3 pt-2">
              {item}
            </Typography>
          ) : (
            renderCard(item)
          )
        }
        flatListProps={{
          extraData: props.extraData,
          onEndReached: () => list.more(),
          getItemType: ([row]) => typeof row,
          // Stored rows must not pass for the present ones.
          ListHeaderComponent:
            rows.length && list.hasFailed && !list.isLoaded ? <LoadFailed onRetry={list.retry} /> : null,
          ListEmptyComponent: (
            <Loaded of={list} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel icon={<IcEmptyI />} {...props.empty} />
            </Loaded>
          ),
          ListFooterComponent: rows.length ? <NextPage of={list.nextPage} /> : null,
        }}
      />
      <FilterByExperienceIdSheet
        ref={experienceSheet}
        list={list.experiences}
        onSubmit={list.setExperience}
      />
      <FilterByStatusSheet ref={statusSheet} list={props.statuses} onSubmit={list.setStatus} />
      {props.children}
    </>
  )
}
