import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { ActivityIndicator, OTPInput, TextButton, Typography } from '../../../widgets'
import { Step } from '../parts/Step'
import { type CodeParams, useStepOTP } from './useStepOTP'

export default function StepOTP({ route }: { route: { params: CodeParams } }) {
  const { boxes, error, clearError, seconds, isLoading, resend, submit } = useStepOTP(route.params)
  const isCounting = seconds > 0
  const { t } = translator
  return (
    <Step
      title={t('help_us_confirm_your_account')}
      description={`${t('to_continue_must_confirm_your_account')} +${route.params.phone_number}`}
      isLoading={isLoading}
      onNext={submit}
    >
      <OTPInput refKey="otp_code" ref={boxes} isErr={!!error} textInputProps={{ onFocus: clearError }} />
      {!!error && (
        <Typography type="Small-Regular" color="red" containerStyle="mt-3" role="alert">
          {error}
        </Typography>
      )}
      <View style={tw`flex-row items-center gap-2 mt-3`}>
        {isCounting && <ActivityIndicator unFull />}
        <TextButton
          text={isCounting ? `00 : ${String(seconds).padStart(2, '0')}` : t('resend')}
          textStyle={tw.style('font-poppinsSemibold leading-[18px]', isCounting ? 'text-black' : 'text-blue')}
          disabled={isCounting}
          onPress={resend}
          style={tw`px-0`}
        />
      </View>
    </Step>
  )
}
