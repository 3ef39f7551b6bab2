import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { ImgSedihNoBg } from '@/asset/images'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useReturn } from '@/navigation/useRefocus'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { usePhoneOwner } from '@/widgets/members/usePhoneOwner'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { profile } from '../user/actions'
import { useProfileLoad } from '../user/KnownProfile'
import { sayOops } from '../user/sayOops'

export function useProfile() {
  const dispatch = useDispatch()
  const email = useSelector(selectors.profileEmail)
  const isVerified = useSelector(selectors.isEmailVerified)
  const balance = useSelector(selectors.profileBalance)
  const isBusiness = useSelector(selectors.isBusinessAccount) === 1
  const load = useProfileLoad()
  const asPhoneOwner = usePhoneOwner('withdraw')
  const faqKey = useSelector(selectors.appLanguage) === 'id' ? 'url_faq_id' : 'url_faq_en'
  const faq = useAnswer((callbacks) => main.getConfig({ key: faqKey, ...callbacks }))
  const { t } = translator

  const { isFocused } = useNavigation()
  function loadMember() {
    // Behind the success screen of a withdrawal, nobody is told that this could not be loaded.
    const isSilent = !isFocused()
    dispatch(profile.getMySummary({ isSilent }))
    dispatch(profile.getProfile({ isSilent }))
  }
  useEffect(loadMember, [])
  // An order or a refund may have changed the balance while another screen was open.
  useReturn(() => void dispatch(profile.getProfile({ isSilent: true })))
  useEffect(() => faq.load(undefined, !isFocused()), [faqKey])

  const logout = () => dispatch(authentication.logout())

  const verifyEmail = () =>
    dispatch(
      profile.sendEmailVerification({
        from: 'profile',
        email,
        cb: (reply) => isAccepted(reply) || sayOops(),
      }),
    )

  const gotoBusiness = () =>
    isBusiness
      ? service.navigate(name.MANAGE_BUSINESS)
      : asPhoneOwner(() => service.navigate(name.ONBOARDING_BUSINESS))

  const sayDeleted = () =>
    SheetInfo.open({
      image: ImgSedihNoBg,
      title: t('successfully_delete_account'),
      buttonPrimary: { label: t('back_to_home'), onPress: ({ close }) => close() },
      onClose: logout,
    })

  function askToDelete() {
    const canComeBack = !!email && isVerified
    SheetInfo.open({
      image: ImgSedihNoBg,
      title: t('delete_acc_title'),
      description: t(canComeBack ? 'delete_acc_description' : 'your_email_have_not_verified'),
      warning: !canComeBack,
      atStake: balance.amount ? `${t('your_balance')}: ${balance.amountFormat}` : undefined,
      onPressVerifyEmail({ close }) {
        if (email && !isVerified) verifyEmail()
        else service.navigate(name.PERSONAL_INFO, { from: 'profile' })
        close()
      },
      buttonPrimary: {
        label: t('confirm_please'),
        onPress({ close }) {
          close()
          dispatch(authentication.deleteAcc({ cb: sayDeleted }))
        },
      },
      buttonSecondary: { label: t('cancel2'), onPress: ({ close }) => close() },
    })
  }

  return {
    isBusiness,
    mustVerify: !!email && !isVerified,
    faqUrl: typeof faq.data === 'string' ? faq.data : '',
    load,
    refresh() {
      loadMember()
      faq.load()
    },
    logout,
    verifyEmail,
    askToDelete,
    gotoBusiness,
  }
}
