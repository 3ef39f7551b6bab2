import { useEffect, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { IcInfoOctagon } from '@/asset/icons/states'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'
import { OwnerFields } from '../owner/OwnerFields'
import { withoutCountryCode } from '../owner/phone'
import { useOwnerForm } from '../owner/useOwnerForm'
import { RegistrationPage } from '../registration/RegistrationPage'

/** The first step of a business's registration: the owner's data. */
export default function PersonalBusinessStep1() {
  const dispatch = useDispatch()
  const emailSheet = useRef<SheetHandle>(null)
  const owner = useOwnerForm(
    {
      name: useSelector(selectors.profileName),
      email: '',
      phone_number: withoutCountryCode(useSelector(selectors.profilePhone)),
      id_card: '',
      refresh_token: '',
    },
    () => service.navigate(name.PERSONAL_BUSINESS_ACCOUNT_STEP_2),
  )
  const { t, tCA } = translator

  // Loads the address of Google's sign-in in advance, and forgets an account that was chosen earlier.
  useEffect(() => {
    dispatch(authentication.googleSignIn())
    dispatch(authentication.clearAuthGoogle())
  }, [])

  return (
    <>
      <RegistrationPage
        step={1}
        intro={t('is_your_data_below_correct')}
        footer={
          <Button
            text={t('send_owner_data')}
            disabled={!owner.isComplete}
            isLoading={owner.isBusy}
            onPress={owner.save}
          />
        }
      >
        <OwnerFields
          {...owner}
          emailInfo={
            <TouchableOpacity
              accessibilityLabel={t('email_owner')}
              hitSlop={14}
              onPress={() => emailSheet.current?._onOpen()}
            >
              <IcInfoOctagon width={16} height={16} />
            </TouchableOpacity>
          }
        />
      </RegistrationPage>
      <Sheet ref={emailSheet} withCloseButton margin={50} label={t('email_owner')}>
        <SheetTitle containerStyle={tw`mb-4`}>{tCA('email_owner')}</SheetTitle>
        <Typography type="Small-Regular" style="text-center">
          {t('owner_email_description')}
        </Typography>
      </Sheet>
    </>
  )
}
