import { View } from 'react-native'
import { IcIndonesiaFlagCircle } from '@/asset/icons/places'
import { IcGoogle } from '@/asset/icons/services'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Glyph } from '@/widgets/base/Glyph'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { FormRow } from '@/widgets/inputs/FormRow'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'
import type { OwnerForm } from './useOwnerForm'

/** People may type the number of an ID card in groups, with spaces, dots or dashes between them. */
const digitsOf = (typed: string) => typed.replace(/[,. -]/g, '').slice(0, 16)

interface Props extends OwnerForm {
  /** Shown beside the label of the e-mail address. */
  emailInfo?: React.ReactNode
  /** Shown beside the label of the phone number, which can't be edited here. */
  phoneButton?: React.ReactNode
}

export function OwnerFields({ form, field, save, emailInfo, phoneButton, ...google }: Props) {
  const { t } = translator
  return (
    <>
      <View style={tw`gap-2`}>
        <InputTextNew<string>
          {...field('name')}
          label={t('name_of_the_owner')}
          placeholder={t('enter_name_of_the_owner')}
          autoCapitalize="words"
          autoComplete="name"
        />
        <Typography type="xSmall-Regular" color="black40">
          {t('name_of_the_owner_desc')}
        </Typography>
      </View>
      <View style={tw`gap-3`}>
        {emailInfo && <View style={tw`absolute right-0 top-0 z-10`}>{emailInfo}</View>}
        {google.googleName === undefined ? (
          <>
            <InputTextNew<string>
              {...field('email')}
              label={t('email_owner')}
              placeholder={t('enter_email_owner')}
              keyboardType="email-address"
              autoComplete="email"
            />
            <Button
              onlyBorder
              color={colors.blue50}
              text={t('connect_to_google')}
              leftIcon={<IcGoogle />}
              isLoading={google.isConnecting}
              onPress={google.connect}
            />
          </>
        ) : (
          <FormRow {...field('email')} label={t('email_owner')}>
            <GoogleAccount name={google.googleName} email={form.email} onChange={google.connect} />
          </FormRow>
        )}
      </View>
      <View>
        {phoneButton && <View style={tw`absolute right-0 top-0 z-10`}>{phoneButton}</View>}
        <Typography type="Small-Semibold">{t('owner_cellphone_number')}</Typography>
        <View style={tw`mt-2 min-h-12 flex-row items-center gap-2 rounded-3 bg-blue10 px-4`}>
          <IcIndonesiaFlagCircle />
          <Typography type="Small-Semibold">{t('plus62')}</Typography>
          <Typography type="Small-Regular">{form.phone_number}</Typography>
        </View>
      </View>
      <InputTextNew<string>
        {...field('id_card')}
        label={t('owner_id_card')}
        placeholder={t('enter_id_number')}
        keyboardType="numeric"
        onChangeTextFormatter={digitsOf}
        onSubmitEditing={save}
      />
    </>
  )
}

interface AccountProps {
  name: string
  email: string
  onChange(): void
}

const GoogleAccount = ({ name, email, onChange }: AccountProps) => (
  <View style={tw`flex-row items-center gap-3 rounded-3 border border-black20 p-3`}>
    <View style={tw`h-10 w-10 items-center justify-center rounded-full bg-blue50`}>
      <Typography type="Body-Semibold" color="white">
        {(name || email).charAt(0).toUpperCase()}
      </Typography>
    </View>
    <View style={tw`flex-1 gap-0.5`}>
      <Typography type="Small-Semibold" numberOfLines={1}>
        {name}
      </Typography>
      <Typography type="xSmall-Regular" color="black40" numberOfLines={1}>
        {email}
      </Typography>
    </View>
    <TouchableOpacity hitSlop={10} onPress={onChange} boxProps={{ style: tw`items-center gap-0.5` }}>
      <Glyph name="ios-refresh" size={18} color={colors.blue50} />
      <Typography type="xSmall-Semibold" color="blue50">
        {translator.t('change')}
      </Typography>
    </TouchableOpacity>
  </View>
)
