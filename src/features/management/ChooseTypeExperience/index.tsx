import { useState } from 'react'
import { View } from 'react-native'
import { ImgOnline, ImgOnTheSpot } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TypeExperiencePanel } from '../wizard/TypeExperiencePanel'
import { WizardPage } from '../wizard/WizardPage'

type Type = 'offline' | 'online'

/** What is handed from step to step when an existing experience gets another type and theme. */
export interface EditedExperience {
  screen?: 'edit'
  data?: { experience_id: number; type?: Type }
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CHOOSE_TYPE_EXPERIENCE]: EditedExperience & { experience_id?: number }
  }
}

const types = [
  {
    type: 'offline',
    title: 'label_on_the_spot',
    desc: 'dovuzezez_will_join_you_to_participate',
    source: ImgOnTheSpot,
  },
  {
    type: 'online',
    title: 'virtual_online',
    desc: 'dovuzezez_will_join_with_you_using_virtual_video',
    source: ImgOnline,
  },
] as const

/** The first step of a new experience: whether its guests come to a place or join by video call. */
export default function ChooseTypeExperience({ route }: ScreenProps<typeof name.CHOOSE_TYPE_EXPERIENCE>) {
  const { screen, data } = route.params ?? {}
  const [chosen, setChosen] = useState(data?.type)
  const { t } = translator
  return (
    <WizardPage
      label={t('activity_type')}
      canGoOn={!!chosen}
      onNext={() => chosen && service.push(name.CHOOSE_THEME_EXPERIENCE, { type: chosen, screen, data })}
    >
      <View accessibilityRole="radiogroup" style={tw`gap-4`}>
        {types.map(({ type, title, desc, source }) => (
          <TypeExperiencePanel
            key={type}
            title={t(title)}
            desc={t(desc)}
            source={source}
            active={type === chosen}
            onPress={() => setChosen(type)}
          />
        ))}
      </View>
    </WizardPage>
  )
}
