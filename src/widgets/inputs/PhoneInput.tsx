import { View } from 'react-native'
import { IcIndonesianFlag } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'
import { DefaultTextInput, type DefaultTextInputProps } from './DefaultTextInput'

/** A field for a mobile number without its country code: "+62" stands before it. */
export function PhoneInput({ textInputProps, ...props }: DefaultTextInputProps) {
  const { t } = translator
  return (
    <DefaultTextInput
      required
      phonepad
      {...props}
      iconLeftProps={{
        source: (
          <View style={tw`mr-2 flex-row items-center gap-2`}>
            <IcIndonesianFlag />
            <Typography type="Small-Semibold">{t('plus62')}</Typography>
          </View>
        ),
      }}
      textInputProps={{ placeholder: t('enter_phone_number'), keyboardType: 'phone-pad', ...textInputProps }}
    />
  )
}
