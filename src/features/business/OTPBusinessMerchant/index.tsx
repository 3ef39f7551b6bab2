import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { RootState } from '@/state/slices'
import { CodeScreen } from '@/widgets/inputs/CodeScreen'
import { businessAccount, type PhoneStep } from '../account/actions'
import { withoutCountryCode } from '../owner/phone'

declare module '@/navigation/name' {
  interface RouteParams {
    /** `ownerPhone` begins with the country's 62. */
    [name.OTP_BUSINESS_MERCHANT]: { ownerPhone: string; action: PhoneStep }
  }
}

/** Takes the codes that change a business's phone number: one sent to the old number, one to the new. */
export default function OTPBusinessMerchant({ route }: ScreenProps<typeof name.OTP_BUSINESS_MERCHANT>) {
  const { ownerPhone: phone_number, action } = route.params
  const dispatch = useDispatch()
  const { t } = translator
  return (
    <CodeScreen
      title={t('otp_sent')}
      description={`${t('enter_OTP')} +${phone_number}`}
      sentCode={useSelector((root: RootState) => root.business_account.dataOTP.otp_code)}
      ask={(answer) =>
        dispatch(
          businessAccount.generateMerchantOTP({
            data: { phone_number, is_live: isLive(), action },
            ...answer,
          }),
        )
      }
      check={(otp_code, answer) =>
        dispatch(businessAccount.verifyMerchantOTP({ data: { phone_number, otp_code, action }, ...answer }))
      }
      onAccepted={(sending) => {
        if (action === 'bussiness_old') service.push(name.CHANGE_BUSINESS_PHONE_NUMBER)
        else
          dispatch(
            businessAccount.editMerchantPhoneNumber({
              phone_number: withoutCountryCode(phone_number),
              ...sending,
              // Closes both code screens, the one for the new number and the owner's data.
              cb: () => service.pop(4),
            }),
          )
      }}
    />
  )
}
