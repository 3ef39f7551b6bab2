import { Keyboard, View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  text: string
  type(text: string): void
  /** The server has refused the code, or the order uses it. */
  isRefused: boolean
  isUsed: boolean
  isChecking: boolean
  check(): void
}

/** Takes a promo code that the traveller has found elsewhere. */
export function PromoCodeInput({ text, type, isRefused, isUsed, isChecking, check }: Props) {
  const { t, tCA } = translator
  const use = () => {
    Keyboard.dismiss()
    if (text) check()
  }
  return (
    <View style={tw`border-b border-outline bg-white px-4 py-4`}>
      <Typography type="Body-Semibold" role="heading" containerStyle="mb-3">
        {tCA('promo_code')}
      </Typography>
      <View style={tw`flex-row items-center gap-3`}>
        <InputTextNew
          containerStyle="flex-1"
          placeholder={t('enter_promo_code')}
          autoCapitalize="characters"
          value={text}
          onChangeText={type}
          isError={isRefused}
          isRight={isUsed}
          onSubmitEditing={use}
        />
        <Button
          text={tCA('use')}
          disabled={!text}
          isLoading={isChecking}
          loaderStyle={tw`px-1`}
          style={tw`px-6 py-3.5`}
          onPress={use}
        />
      </View>
      {(isRefused || isUsed) && (
        <Typography
          type="xSmall-Regular"
          color={isRefused ? 'red' : 'green60'}
          containerStyle="mt-2"
          accessibilityLiveRegion="polite"
        >
          {t(isRefused ? 'promo_not_valid' : 'promo_code_used_successfully')}
        </Typography>
      )}
    </View>
  )
}
