import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { AppConfig } from '@/api/AppConfig'
import { isAccepted, type Reply } from '@/api/reply'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { tw } from '@/theme'
import { useTimer } from '@/utilities/hooks'
import { ActivityIndicator } from '../base/ActivityIndicator'
import { TextButton } from '../buttons/TextButton'
import { Typography } from '../text/Typography'
import { FormScreen } from './FormScreen'
import { type OTPField, OTPInput } from './OTPInput'
import { useForm } from './useForm'
import type { Sending } from './useSending'

interface Answer extends Partial<Sending> {
  cb(reply: Reply): void
}

interface Props {
  title: string
  /** Says where the code has been sent to. */
  description: string
  /** The text of the button that checks the code. */
  next?: string
  /** Asks for another code; the first was sent before the screen opened. `answer` goes into the request. */
  ask(answer: Answer): void
  check(code: string, answer: Answer): void
  /** Called after a correct code. `sending` goes into the next request, if there is one. */
  onAccepted?(sending: Sending): void
  /** The code itself. Only test builds get it from the server, to fill it in without a text message. */
  sentCode?: string
}

/** The screen to type a one-time code, with a countdown until another one can be requested. */
export function CodeScreen({ ask, check, onAccepted, sentCode, next, ...texts }: Props) {
  const { setForm, field, tell, submit, isBusy, sending } = useForm({ otp_code: '' })
  const { ref, errorProps: errors, onFocus } = field('otp_code')
  const boxes = useRef<OTPField>(null)
  const [round, setRound] = useState(0)
  const seconds = useTimer(59, round)
  const isCounting = seconds > 0
  const { t } = translator

  useEffect(() => {
    if (!AppConfig.OTP_ALERT || !sentCode) return
    alert('', JSON.stringify(sentCode))
    boxes.current?._onChangeText(0, sentCode)
  }, [sentCode])

  const refuse = ({ error }: Reply) => tell({ otp_code: error?.message || t('somethingWrong') })

  function resend() {
    boxes.current?._setEmptyField()
    tell({ otp_code: '' })
    setRound(round + 1)
    ask({ cb: (reply) => isAccepted(reply) || refuse(reply) })
  }

  const checkCode = () =>
    submit(({ otp_code }) => {
      if (otp_code.length < 4) return tell({ otp_code: t('otp_code_is_required') })
      check(otp_code, {
        ...sending,
        cb(reply) {
          if (!isAccepted(reply)) refuse(reply)
          else onAccepted?.(sending)
        },
      })
    })

  return (
    <FormScreen {...texts} button={{ text: next ?? t('next'), isLoading: isBusy, onPress: checkCode }}>
      <OTPInput
        ref={(handle) => {
          boxes.current = handle
          return ref(handle)
        }}
        refKey="otp_code"
        onChange={(code) => setForm('otp_code', code)}
        isErr={!!errors}
        textInputProps={{ onFocus }}
      />
      {errors && (
        <Typography type="Small-Regular" color="red" containerStyle="mt-3" role="alert">
          {errors[0]}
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
    </FormScreen>
  )
}
