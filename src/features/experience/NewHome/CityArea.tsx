import { memo } from 'react'
import { ScrollView } from 'react-native'
import { home } from '@/features/destination/homeTab/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { useAppEvent } from '@/widgets/events'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { CityAreaCardCell } from '../area/CityAreaCardCell'
import { rowLength } from './rows'
import { Section } from './Section'

const noAreas: undefined[] = Array(3).fill(undefined)
const seeAll = () => service.push(name.EXPLORE_AREA)

export const CityArea = memo(() => {
  const answer = useAnswer(home.getAllArea)
  const { data: areas = [] } = answer
  useAppEvent('REFRESH_HOME', answer.load)

  const shown = areas.length ? areas.slice(0, rowLength) : noAreas
  return (
    <Section>
      <SectionHeading
        title={translator.tCA('browse_favorite_areas')}
        onPress={areas.length >= rowLength ? seeAll : undefined}
      />
      {answer.hasFailed && !areas.length ? (
        <LoadFailed onRetry={answer.retry} />
      ) : (
        <ScrollView horizontal scrollEnabled={areas.length > 0} showsHorizontalScrollIndicator={false}>
          {shown.map((item, index) => (
            <CityAreaCardCell key={index} data={{ item, index }} />
          ))}
        </ScrollView>
      )}
    </Section>
  )
})
