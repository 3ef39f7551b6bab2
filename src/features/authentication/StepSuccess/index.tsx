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

/** Back to the screen where the flow began: its steps are closed already. */
const close = () => service.pop()
const newPassword = {
  picture: ImgSuccessReset,
  title: 'reset_password_success',
  description: 'try_login_again',
} as const
const toProfile = { button: 'continue_searching', leave: () => service.navigate(name.MYPROFILE) } as const

/** What the last screen of each flow shows, by its `from`. */
const endings = {
  register: {
    picture: ImgSuccessRegis,
    title: 'register_success',
    description: 'register_desc_success',
    button: 'continue',
    leave: (hasVoucher) => (hasVoucher ? service.dispatch(reset([name.HOME])) : close()),
  },
  resetPassword: { ...newPassword, button: 'sign_in', leave: close },
  resetPassword_profile: { ...newPassword, ...toProfile, description: 'please_continue_your_adventure' },
  changeNumber: {
    picture: ImgSuccessRegis,
    title: 'success_change_phone_number',
    description: 'please_continue_your_adventure',
    ...toProfile,
  },
  changePassword: { ...newPassword, ...toProfile },
  deeplink: { ...newPassword, button: 'sign_in', leave: () => service.dispatch(reset([name.LOGIN])) },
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
