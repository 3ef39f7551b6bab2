import { FlashList } from '@shopify/flash-list'
import { useCallback } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IcSearchLogo } from '@/asset/icons/actions'
import { IcWishExperience } from '@/asset/icons/tabs'
import { ImgBgExperience } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TabPills } from '@/widgets/choices/TabPills'
import { ListCell } from '@/widgets/containers/ListCell'
import { Loaded } from '@/widgets/empty/Loaded'
import { NextPage } from '@/widgets/empty/NextPage'
import { ImageBackgroundAlt } from '@/widgets/images/ImageBackgroundAlt'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { Typography } from '@/widgets/text/Typography'
import { boxes, CardListExperienceCell } from '../offer/CardListExperienceCell'
import { cellProps } from '../offer/cellProps'
import type { ExperienceListItem } from '../records'
import { SearchRow } from '../search/SearchRow'
import { CategoryExperiencePanel } from './CategoryExperiencePanel'
import { PopularExperiencePanel } from './PopularExperiencePanel'
import { useExperience } from './useExperience'

/** All experiences, with one tab for those online and one for those on the spot. */
export default function Experience() {
  const { tab, setTab, type, list, category, openTickets } = useExperience()
  const { t } = translator
  const drawCell = useCallback(
    ({ item, index }: { item: ExperienceListItem; index: number }) => (
      <Cell item={item} isRight={index % 2 === 1} />
    ),
    [tab],
  )
  const search = (data: object) => service.navigate(name.SEARCH_EXPERIENCE, { screen: 'search', data })
  const shown = list.params?.type

  return (
    <View style={tw`flex-1 bg-white`}>
      <Header onSearch={() => search({ type })} onTickets={openTickets} />
      <FlashList
        data={list.items}
        numColumns={2}
        renderItem={drawCell}
        CellRendererComponent={ListCell}
        keyExtractor={keyOf}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={tw`pb-6`}
        onEndReached={() => list.more()}
        onEndReachedThreshold={0.9}
        maintainVisibleContentPosition={{ disabled: true }}
        ListHeaderComponent={
          <>
            <View style={tw`px-5 pt-5`}>
              <TabPills titles={['Online', 'On The Spot']} index={tab} onSelect={setTab} />
            </View>
            <CategoryExperiencePanel answer={category} type={type} />
            <PopularExperiencePanel
              key={type}
              type={type}
              onPressSeeAll={() => search({ type, order: 'popular' })}
            />
            <View style={tw`pt-8`}>
              {list.isLoading ? (
                <SectionHeading />
              ) : (
                list.items.length > 0 && (
                  <SectionHeading
                    title={t(
                      shown === 'online' ? 'label_all_experience_online' : 'label_all_experience_offline',
                    )}
                  />
                )
              )}
            </View>
          </>
        }
        ListEmptyComponent={<Loaded of={list} placeholder={<LoadingCells />} />}
        ListFooterComponent={<NextPage of={list.nextPage} />}
      />
    </View>
  )
}

const keyOf = (_: unknown, index: number) => String(index)

function Header({ onSearch, onTickets }: { onSearch(): void; onTickets(): void }) {
  const { top } = useSafeAreaInsets()
  const { t } = translator
  return (
    <ImageBackgroundAlt
      url={ImgBgExperience}
      resizeMode="cover"
      style={[tw`justify-between px-5 pb-8`, { height: top + 180, paddingTop: top + 16 }]}
    >
      <SearchRow
        icon={<IcSearchLogo />}
        onSearch={onSearch}
        label={t('myticket_dashboard')}
        onPress={onTickets}
      >
        <IcWishExperience />
      </SearchRow>
      <Typography type="Heading3" color="white" style="text-center" containerStyle="justify-center px-12">
        {t('label_header_experience')}
      </Typography>
    </ImageBackgroundAlt>
  )
}

interface CellProps {
  item: ExperienceListItem
  isRight: boolean
}

function Cell({ item, isRight }: CellProps) {
  const { experience_id } = item
  const open = useCallback(
    () => service.push(name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id }),
    [experience_id],
  )
  return (
    <View style={isRight ? tw`pl-[10px]` : tw`pl-5`}>
      <CardListExperienceCell {...cellProps(item)} onPress={open} />
    </View>
  )
}

const LoadingCells = () => (
  <Shimmer style="flex-row gap-5 px-5 pt-[18px]">
    <Grey style={[tw`rounded-3`, boxes.grid]} />
    <Grey style={[tw`rounded-3`, boxes.grid]} />
  </Shimmer>
)
