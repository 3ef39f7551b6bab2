import { useEffect, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { isAccepted } from '@/api/reply'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { ConfirmationChangeProfileSheet } from '@/widgets/sheets/ConfirmationChangeProfileSheet'
import { ProfileChangedSheet } from '@/widgets/sheets/ProfileChangedSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { businessAccount } from '../account/actions'
import { FieldsPlaceholder } from '../account/FieldsPlaceholder'
import { OwnerFields } from '../owner/OwnerFields'
import { withCountryCode, withoutCountryCode } from '../owner/phone'
import { useOwnerForm } from '../owner/useOwnerForm'
import type { Merchant } from '../records'

/** The form to edit the data of a business's owner. */
export default function EditOwnerData() {
  const dispatch = useDispatch()
  const owner = useAnswer<Merchant>(businessAccount.getMerchant)
  useEffect(() => {
    dispatch(authentication.checkGoogleConnection())
    owner.load()
  }, [])
  if (owner.data) return <Form {...owner.data} />
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`py-5`}>
      <Loaded of={owner} placeholder={<FieldsPlaceholder count={4} />} />
    </ContainerScrollViewWrap>
  )
}

function Form({ name: ownName, email, phone_number, id_card }: Merchant) {
  const dispatch = useDispatch()
  const phoneSheet = useRef<SheetHandle>(null)
  const successSheet = useRef<SheetHandle>(null)
  const isConnected = useSelector(selectors.isConnectGoogleAccount)
  const owner = useOwnerForm(
    { name: ownName, email, phone_number: withoutCountryCode(phone_number), id_card: id_card ?? '' },
    () => {
      successSheet.current?._onOpen()
      dispatch(businessAccount.getMerchant())
    },
    isConnected,
  )
  const { t } = translator

  function changePhone() {
    phoneSheet.current?._onClose()
    const ownerPhone = withCountryCode(phone_number)
    const action = 'bussiness_old'
    dispatch(
      businessAccount.generateMerchantOTP({
        data: { phone_number: ownerPhone, is_live: isLive(), action },
        ...owner.sending,
        cb(reply) {
          if (!isAccepted(reply)) owner.refuse(reply)
          else service.push(name.OTP_BUSINESS_MERCHANT, { ownerPhone, action })
        },
      }),
    )
  }

  return (
    <>
      <FormScreen
        scrollViewStyle={tw`gap-5 py-5`}
        button={{
          text: t('save_changes'),
          disabled: !owner.isComplete,
          isLoading: owner.isBusy,
          onPress: owner.save,
        }}
      >
        <OwnerFields
          {...owner}
          phoneButton={
            <Typography type="Small-Semibold" color="blue50" onPress={() => phoneSheet.current?._onOpen()}>
              {t('change')}
            </Typography>
          }
        />
      </FormScreen>
      <ConfirmationChangeProfileSheet
        ref={phoneSheet}
        onPressYes={changePhone}
        onPressNo={() => phoneSheet.current?._onClose()}
      />
      <ProfileChangedSheet ref={successSheet} closeFnc={() => service.pop()} />
    </>
  )
}
