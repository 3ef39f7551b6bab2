import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { AppConfig } from '../../../api/AppConfig'
import { isAccepted, type Reply } from '../../../api/reply'
import { translator } from '../../../i18n'
import { service } from '../../../navigation/service'
import { alert } from '../../../platform/alert'
import { selectors } from '../../../state/selectors'
import type { RootState } from '../../../state/slices'
import { useTimer } from '../../../utilities/hooks'
import { getRefData, type OTPField, useRefInput } from '../../../widgets'
import { authentication, type Credentials, type NewPassword } from '../actions'
import { isLive } from '../isLive'
import { type From, goesOnByCallback } from '../otpFlow'

export interface CodeParams {
  from: From
  phone_number: string
  dataLogin?: Credentials
  password?: NewPassword
  callback?(): void
}

export function useStepOTP({ from, phone_number, dataLogin, password, callback }: CodeParams) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const store = useStore<RootState>()
  const [fields, setField] = useRefInput()
  const input = useRef<OTPField>(null)
  const [error, setError] = useState('')
  const [round, setRound] = useState(0)
  const profilePhone = useSelector(selectors.profilePhone)
  const old_phone_number = from === 'changeNumber_2' ? profilePhone : undefined

  /** Test builds get the code with the answer and need not wait for a message. */
  function showCode() {
    const { otp_code } = selectors.dataOTP(store.getState())
    if (!AppConfig.OTP_ALERT || !otp_code) return
    alert('', JSON.stringify(otp_code))
    input.current?._onChangeText(0, otp_code)
  }
  useEffect(showCode, [])

  const showRefusal = (reply: Reply) => setError(reply.error?.message ?? '')

  function resend() {
    input.current?._setEmptyField()
    setError('')
    setRound(round + 1)
    dispatch(
      authentication.getOTP({
        password,
        dataLogin,
        is_live: isLive(),
        phone_number,
        old_phone_number,
        from: goesOnByCallback(from) ? from : `resend_${from}`,
        isResend: true,
        cb: (reply) => (isAccepted(reply) ? showCode() : showRefusal(reply)),
      }),
    )
  }

  function checked(reply: Reply) {
    if (!isAccepted(reply)) return showRefusal(reply)
    // Who has gone back meanwhile does not want to go on.
    if (!navigation.isFocused()) return
    service.pop()
    callback?.()
  }

  function submit() {
    setError('')
    getRefData<{ otp_code: Record<number, string> }>(fields, ({ otp_code }) => {
      const code = Object.values(otp_code).join('')
      if (code.length < 4) return setError(translator.t('otp_code_is_required'))
      const data = { phone_number, otp_code: code, old_phone_number }
      dispatch(authentication.checkOTP({ from, data, dataLogin, password, cb: checked }))
    })
  }

  return {
    boxes: (handle: OTPField | null) => {
      input.current = handle
      setField(handle)
    },
    error,
    clearError: () => setError(''),
    seconds: useTimer(59, round),
    isLoading: useSelector(selectors.isLoadingCheckOTP),
    resend,
    submit,
  }
}
