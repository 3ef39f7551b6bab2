import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { experience } from '@/features/experience/actions'
import type { OwnExperience } from '@/features/experience/records'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SELECT_EXPERIENCE]: {
      /** The present choice. */
      experience?: Partial<OwnExperience>
      callback(chosen: OwnExperience | undefined): void
    }
  }
}

/** Lets the business choose the experience that a discount is for. */
export default function SelectExperience({ route }: ScreenProps<typeof name.SELECT_EXPERIENCE>) {
  const { params } = route
  const dispatch = useDispatch()
  const own = useSelector(selectors.experienceListMaster)
  const [chosen, choose] = useState(params.experience?.experience_id)
  const ask = () => void dispatch(experience.getExperienceListMaster())
  useDidMount(ask)
  const load = useLoadState(({ experience }) => experience.statusExperienceMaster, ask)
  const { t, tCA } = translator

  function confirm() {
    params.callback(own.find(({ experience_id }) => experience_id === chosen))
    service.goBack()
  }

  return (
    <FormScreen button={{ text: tCA('choose'), disabled: !chosen, onPress: confirm }}>
      <Typography type="xSmall-Regular" color="black40" containerStyle="mb-4">
        {t('select_type_of_experience')}
      </Typography>
      <Loaded of={{ ...load, isLoaded: load.isLoaded || own.length > 0 }} placeholder={<Placeholder />}>
        <View accessibilityRole={own.length ? 'radiogroup' : undefined}>
          {own.map(({ experience_id, name, thumbnail, type }) => (
            <ChoiceRow
              key={experience_id}
              role="radio"
              isMarkFirst
              active={experience_id === chosen}
              onPress={() => choose(experience_id)}
            >
              <View style={tw`ml-4 flex-1 flex-row items-center gap-3 py-1`}>
                <ImageAlt source={thumbnail} style={tw`h-14 w-14 rounded-3`} />
                <View style={tw`flex-1`}>
                  <Typography type="xSmall-Regular" color="black40">
                    {tCA(type as TextKey)}
                  </Typography>
                  <Typography type="Small-Semibold">{name}</Typography>
                </View>
              </View>
            </ChoiceRow>
          ))}
        </View>
      </Loaded>
    </FormScreen>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-4">
    {[1, 2, 3].map((key) => (
      <View key={key} style={tw`flex-row items-center gap-4`}>
        <Grey style="h-5 w-5 rounded-full" />
        <Grey style="h-14 w-14 rounded-3" />
        <Grey style="h-4 w-1/2 rounded-1" />
      </View>
    ))}
  </Shimmer>
)
