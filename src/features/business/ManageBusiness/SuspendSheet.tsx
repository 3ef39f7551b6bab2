import { type Ref, useRef } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { IcChatCS } from '@/asset/icons/menus'
import { ImgAntusiasNoBg, ImgSedihNoBg } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { Button } from '@/widgets/buttons/Button'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** Opened with true if the business has been restored, with false if it is suspended. */
  ref?: Ref<SheetHandle<boolean>>
  suspendReason?: string
  isLoading?: boolean
  /** Opens the conversation with support. */
  onPressBlueButton(): void
}

/** Tells that a business is suspended or restored. If it is suspended, closing the sheet leads home. */
export function SuspendSheet({ ref, suspendReason = '', isLoading, onPressBlueButton }: Props) {
  const mayStay = useRef(false)
  const hasAsked = useRef(false)
  const isSuspended = useSelector(selectors.merchantStatus) === 'Suspend'
  const { t, tCA } = translator
  const goHome = () => service.navigate(name.MAIN)
  return (
    <Sheet
      ref={ref}
      margin={55}
      label={t(isSuspended ? 'your_account_is_suspended' : 'account_recover_successfully')}
      closeFnc={() => mayStay.current || hasAsked.current || goHome()}
    >
      {(isSuccess, close) => {
        mayStay.current = isSuccess
        return (
          <>
            <Image
              source={isSuccess ? ImgAntusiasNoBg : ImgSedihNoBg}
              style={tw`mb-6 h-[122px] w-[122px] self-center`}
            />
            <SheetTitle>
              {t(isSuccess ? 'account_recover_successfully' : 'your_account_is_suspended')}
            </SheetTitle>
            <Typography color="black40" style="text-center" containerStyle="mt-4">
              {isSuccess
                ? t('recreate_your_business_opportunity_in_kelvaro')
                : `${t('we_are_sorry_you_account_has_been_suspend').trim()} "${suspendReason}" ${t('please_contact_our_support_team')}`}
            </Typography>
            <View style={tw`mt-6 gap-2`}>
              {isSuccess ? (
                <ButtonNew onPress={close}>{tCA('ok')}</ButtonNew>
              ) : (
                <>
                  <Button
                    text={tCA('contact_kelvaro_cs')}
                    leftIcon={<IcChatCS />}
                    isLoading={isLoading}
                    onPress={() => {
                      hasAsked.current = true
                      onPressBlueButton()
                    }}
                  />
                  <ButtonNew mode="link" onPress={goHome}>
                    {t('back_to_home')}
                  </ButtonNew>
                </>
              )}
            </View>
          </>
        )
      }}
    </Sheet>
  )
}
