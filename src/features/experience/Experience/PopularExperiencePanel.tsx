import { View } from 'react-native'
import { translator } from '@/i18n'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { experience } from '../actions'
import { CardRow } from '../NewHome/ExperienceRow'
import type { ExperienceList, ExperienceListItem } from '../records'

interface Props {
  type: ExperienceListItem['type']
  onPressSeeAll: () => void
}

export function PopularExperiencePanel({ type, onPressSeeAll }: Props) {
  const answer = useAnswer<ExperienceList>((callbacks) =>
    experience.getListPopularExperience({
      data: { page: 1, limit: 10, type, order: 'popular' },
      ...callbacks,
    }),
  )
  useDidMount(answer.load)
  const items = answer.data?.experiences ?? []
  if (!items.length && answer.isLoaded) return null
  return (
    <View style={tw`pt-8`}>
      <SectionHeading
        title={items.length || answer.hasFailed ? translator.t('popular_experience') : undefined}
        link={translator.t('seeAll')}
        onPress={onPressSeeAll}
      />
      <CardRow {...answer} items={items} />
    </View>
  )
}
