import { useEffect } from 'react'
import { Image, Keyboard } from 'react-native'
import { useSelector } from 'react-redux'
import { ImgSuccessRegis, ImgSuccessReset } from '@/asset/images'
import { type TextKey, translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.REGISTER_SUCCESS]: { from: keyof typeof endings }
    [name.FORGOT_PASSWORD_SUCCESS]: { from: keyof typeof endings }
    [name.UPDATE_PHONE_SUCCESS]: { from: keyof typeof endings }
  }
}

interface Ending {
  picture: number
  title: TextKey
  description: TextKey
  button: TextKey
  leave(hasVoucher: boolean | undefined): void
}

/** The steps have gone already: back to where the road began. */
const close = () => service.pop()
const toProfile = () => service.navigate(name.MYPROFILE)

/** Who has changed it in the profile is still signed in, and must know that before the phone goes to somebody else. */
const newPassword = {
  picture: ImgSuccessReset,
  title: 'reset_password_success',
  description: 'please_continue_adventure_with_kelvaro',
  button: 'continue_searching',
  leave: toProfile,
} as const satisfies Ending
const ofGuest = { ...newPassword, description: 'try_login_again', button: 'sign_in' } as const

/** How each road ends, by its `from`. */
const endings = {
  register: {
    picture: ImgSuccessRegis,
    title: 'register_success',
    description: 'register_desc_success',
    button: 'continue',
    leave: (hasVoucher) => (hasVoucher ? service.dispatch(reset([name.HOME])) : close()),
  },
  resetPassword: { ...ofGuest, leave: close },
  resetPassword_profile: newPassword,
  changeNumber: {
    ...newPassword,
    picture: ImgSuccessRegis,
    title: 'success_change_phone_number',
  },
  changePassword: newPassword,
  deeplink: { ...ofGuest, leave: () => service.dispatch(reset([name.LOGIN])) },
} as const satisfies Record<string, Ending>

export default function StepSuccess({ route }: ScreenProps<typeof name.REGISTER_SUCCESS>) {
  const { picture, title, description, button, leave }: Ending = endings[route.params.from]
  const hasVoucher = useSelector(selectors.isGetReferralVoucher)
  const { t, tCA } = translator
  useEffect(Keyboard.dismiss, [])
  return (
    <FormScreen
      scrollViewStyle={tw`justify-center`}
      button={{ text: tCA(button), onPress: () => leave(hasVoucher) }}
    >
      <Image source={picture} resizeMode="contain" style={tw`w-full h-[253px]`} aria-hidden />
      <Typography type="Heading2" color="gray2" style="text-center" containerStyle="mt-[53px]" role="heading">
        {tCA(title)}
      </Typography>
      <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="mt-4">
        {t(description)}
      </Typography>
    </FormScreen>
  )
}
