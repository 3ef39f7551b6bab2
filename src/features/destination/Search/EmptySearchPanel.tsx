import { useRef } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Chip } from '@/widgets/cells/Chip'
import { LabelFilterCell } from '@/widgets/cells/LabelFilterCell'
import { AppEvent } from '@/widgets/events'
import { SearchAgain } from '@/widgets/search/SearchAgain'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { CrowdLevelCell } from '../crowd/CrowdLevelCell'
import { WhatIsCHSESheet } from '../explanations/sheets'
import type { DestinationFilter } from '../records'

interface Props {
  recent: readonly string[]
  onSearch(keyword: string): void
  onRemove(index: number): void
  onFilter(change: DestinationFilter): void
}

const crowds = [
  ['Lengang', 'crowd_quiet'],
  ['Padat', 'crowd_densinty'],
] as const

/** Shown before the first search: recent keywords, and filters for crowds and certified places. */
export function EmptySearchPanel({ recent, onSearch, onRemove, onFilter }: Props) {
  const sheet = useRef<SheetHandle>(null)
  const { t } = translator
  const searchAgain = (keyword: string) => {
    AppEvent.send('SET_SEARCH_HEADER_VALUE', keyword)
    onSearch(keyword)
  }
  return (
    <View style={tw`gap-8 px-5 py-3`}>
      {recent.length > 0 && (
        <View>
          <LabelFilterCell label={t('history_search')} />
          {recent.map((keyword, index) => (
            <SearchAgain
              key={keyword}
              keyword={keyword}
              onPress={() => searchAgain(keyword)}
              onRemove={() => onRemove(index)}
            />
          ))}
        </View>
      )}
      <View>
        <LabelFilterCell label={t('sortby_crowd')} />
        <View style={tw`flex-row flex-wrap gap-3`}>
          {crowds.map(([crowd_level, word]) => (
            <CrowdLevelCell
              key={crowd_level}
              name={t(word)}
              viewStyle={tw`rounded-[28px] border border-blue40 bg-white px-4 py-2`}
              onPress={() => onFilter({ crowd_level })}
            />
          ))}
        </View>
      </View>
      <View style={tw`items-start`}>
        <LabelFilterCell label={t('security_guarantee')} onPress={() => sheet.current?._onOpen()} />
        <Chip
          label={t('CHSE_certified')}
          type="xSmall-Semibold"
          border="blue40"
          color="blue60"
          onPress={() => onFilter({ has_chse_certificate: true })}
        />
      </View>
      <WhatIsCHSESheet ref={sheet} />
    </View>
  )
}
