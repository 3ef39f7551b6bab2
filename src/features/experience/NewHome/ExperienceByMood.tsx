import { memo, useEffect } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { ChangeMoodCell } from '@/features/destination/suit/ChangeMoodCell'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { useAppEvent } from '@/widgets/events'
import { Row } from '@/widgets/sections/Row'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { openDetail } from '../openDetail'
import { useExperienceList } from '../useExperienceList'
import { ChangeMoodCard } from './ChangeMoodCard'
import { ExperienceByMoodCard } from './ExperienceByMoodCard'
import { chooseMood } from './rows'
import { Section } from './Section'

const limit = 5

export const ExperienceByMood = memo(({ isLocationSaved }: { isLocationSaved: boolean }) => {
  const chosen = useSelector(selectors.getMoodExperience)
  // In another language the mood has no name: the home asks for one again.
  const hasName = useSelector((root: RootState) => root.experience.moodLanguage) === translator.locale
  const mood = (hasName && chosen) || undefined
  const { load, ...list } = useExperienceList()
  const { items, total, next } = list

  function loadMood(mood_id: number | string | undefined = mood?.mood_id, page?: number) {
    if (mood_id) load({ limit, mood_id, order: 'popular' }, { page })
  }
  useEffect(() => loadMood(), [isLocationSaved])
  useAppEvent('REFRESH_EXPERIENCE_BY_MOOD', (event) => {
    list.clear()
    loadMood(event?.mood?.mood_id)
  })

  const { t, tCA } = translator
  return (
    <Section>
      {mood?.name ? (
        <>
          <SectionHeading
            title={tCA('experience_recommend')}
            desc={`${t('you_got_suit_desc')} ${mood.name} !`}
          />
          <Row
            // A new key scrolls the row back to its start when it shows other experiences.
            key={items[0]?.experience_id}
            {...list}
            placeholder={<LoadingCard />}
            placeholderCount={2}
            style={tw`-my-2`}
            renderItem={(item) => (
              <ExperienceByMoodCard
                title={item.name}
                source={item.image}
                price={item.price}
                online={item.type === 'online'}
                cityName={item.city_name}
                distance={item.distance}
                strikePrice={item.discount_price}
                strikePriceFormat={item.discount_price_format}
                isLocationSaved={isLocationSaved}
                onPress={() => openDetail(item)}
              />
            )}
          >
            <ChangeMoodCard
              isShowRefreshButton={total >= limit && !!next}
              isLoading={list.isLoading}
              onPressRefresh={() => loadMood(undefined, next)}
            />
          </Row>
        </>
      ) : (
        <View style={tw`px-5`}>
          <ChangeMoodCell onPress={chooseMood} />
        </View>
      )}
    </Section>
  )
})

const LoadingCard = () => (
  <Shimmer style="mx-1 my-3">
    <Grey style="h-[216px] w-[174px] rounded-4" />
  </Shimmer>
)
