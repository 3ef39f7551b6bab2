import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcOnline } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'
import { Card } from './Card'

interface Props {
  value: string
  /** The box for "nothing" is ticked, so there is no text to write. */
  checkbox: boolean
  onChangeText(text: string): void
  onChangeCheckbox(): void
  onShowInfo(): void
}

interface Texts {
  title: string
  nothing: string
  placeholder: string
  children?: ReactNode
}

const NothingOrText = ({ title, nothing, placeholder, children, ...props }: Props & Texts) => (
  <Card title={title} onShowInfo={props.onShowInfo}>
    {children}
    <CheckBoxCell title={nothing} active={props.checkbox} onPress={props.onChangeCheckbox} />
    {!props.checkbox && (
      <InputTextNew<string>
        value={props.value}
        onChangeText={props.onChangeText}
        placeholder={placeholder}
        autoCapitalize="sentences"
        multiline
        minHeight={88}
        containerStyle="mt-2"
      />
    )}
  </Card>
)

/** What the business provides. */
export const FacilityExperiencePanel = (props: Props) => {
  const { tCA } = translator
  return (
    <NothingOrText
      {...props}
      title={tCA('facility')}
      nothing={tCA('i_dont_provide_anyting')}
      placeholder={tCA('add_facility')}
    />
  )
}

/** What guests bring. */
export const PreparationExperiencePanel = ({ type, ...props }: Props & { type: string }) => {
  const { t } = translator
  return (
    <NothingOrText
      {...props}
      title={t('what_need_to_be_prepared')}
      nothing={t('no_other_item_need_to_prepared')}
      placeholder={t('add_another_item')}
    >
      {type === 'online' && (
        <View style={tw`flex-row gap-3 py-2`}>
          <IcOnline width={20} height={20} />
          <Typography type="Small-Regular" color="black50" containerStyle="flex-1">
            {t('dovuzezez_must_use_video_calling')}
          </Typography>
        </View>
      )}
    </NothingOrText>
  )
}
