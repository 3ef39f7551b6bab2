import { Text, View } from 'react-native'
import { AppConfig } from '@/api/AppConfig'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  lead: string
  /** The name of the terms, shown as a link to them. */
  terms: string
  tail?: string
  isAgreed: boolean
  onChange(isAgreed: boolean): void
}

/** Agreement to the marketplace's terms. People have to open them first, except in test builds. */
export function Agreement({ lead, terms, tail, isAgreed, onChange }: Props) {
  const { t } = translator
  const read = () => service.navigate(name.TNC_WEB_EXPERIENCE, { cb: () => onChange(true) })
  return (
    <View>
      <LabelPlaceCell title={t('agreement')} />
      <Typography type="Small-Regular" style="leading-[22px]" containerStyle="mb-2" onPress={read}>
        {`${lead.trim()} `}
        <Text style={tw`text-blue50 underline`}>{terms.trim()}</Text>
        {tail && ` ${tail}`}
      </Typography>
      <CheckBoxCell
        title={t('yes_i_agree')}
        active={isAgreed}
        onPress={() => (isAgreed || AppConfig.OTP_ALERT ? onChange(!isAgreed) : read())}
      />
    </View>
  )
}
