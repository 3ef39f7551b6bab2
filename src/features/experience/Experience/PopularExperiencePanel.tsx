import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { SectionHeading } from '../cards/SectionHeading'
import { CardRow } from '../NewHome/sections/ExperienceRow'
import type { ExperienceListItem } from '../records'

interface Props {
  data: readonly ExperienceListItem[]
  isLoading: boolean
  onPressSeeAll: () => void
}

export function PopularExperiencePanel({ data, isLoading, onPressSeeAll }: Props) {
  if (!data.length && !isLoading) return null
  return (
    <View style={tw`pt-8`}>
      <SectionHeading
        title={data.length ? translator.t('popular_experience') : undefined}
        link={translator.tCA('see_all')}
        onPress={onPressSeeAll}
      />
      <CardRow items={data} isLoading={isLoading} />
    </View>
  )
}
