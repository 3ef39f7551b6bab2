import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isLive } from '@/api/AppConfig'
import { firstError, isAccepted, type Reply } from '@/api/reply'
import { authentication } from '@/features/authentication/actions'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useForm } from '@/widgets/inputs/useForm'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { profile } from '../user/actions'
import { sayOops } from '../user/sayOops'

const withCountryCode = (typed: string) => `62${typed.replace(/\D/g, '')}`
const withoutCountryCode = (stored: string) => stored.slice(2)

/**
 * Saving takes up to three steps: a first phone number is verified with a code, then a changed email address
 * with another code, and then everything is sent.
 */
export function usePersonalInfo() {
  const dispatch = useDispatch()
  const phone = useSelector(selectors.profilePhone)
  const email = useSelector(selectors.profileEmail)
  const isVerified = useSelector(selectors.isEmailVerified)
  const changeSheet = useRef<SheetHandle>(null)
  const successSheet = useRef<SheetHandle>(null)
  const initial = {
    name: useSelector(selectors.profileName),
    username: useSelector(selectors.profileUsername),
    phone_number: withoutCountryCode(phone),
    email,
    instagram: useSelector(selectors.profileInstagram),
    facebook: useSelector(selectors.profileFacebook),
  }
  const { form, field, setForm, submit, refuse, isBusy, sending } = useForm(initial)
  type Form = typeof initial
  /** A new picture has been saved, but the form has other changes that have not. */
  const [hasUnsaved, setUnsaved] = useState(false)

  function succeed(isUnsaved: boolean) {
    setUnsaved(isUnsaved)
    successSheet.current?._onOpen()
  }

  // The field of a stored number can't be edited: it follows when the number is changed elsewhere.
  useEffect(() => {
    if (phone) setForm('phone_number', withoutCountryCode(phone))
  }, [phone])

  const _goToOTPStepI = (form: Form) =>
    dispatch(
      authentication.getOTP({
        is_live: isLive(),
        phone_number: phone || withCountryCode(form.phone_number),
        from: phone ? 'changeNumber' : 'no_number_yet',
        callback: phone ? undefined : () => checkEmail(form),
        ...sending,
        cb: (reply: Reply) => isAccepted(reply) || refuse(reply),
      }),
    )

  const askEmailCode = (address: string, callback?: () => void) =>
    dispatch(
      profile.sendEmailVerification({
        from: callback ? 'personal_info' : 'profile',
        email: address,
        callback,
        ...sending,
        cb(reply) {
          if (isAccepted(reply)) return
          if (!callback || firstError(reply) !== 'email') sayOops()
          refuse(reply, firstError(reply) !== 'email')
        },
      }),
    )

  function checkEmail(form: Form) {
    if (email && form.email && form.email !== email) askEmailCode(form.email, () => update(form))
    else update(form)
  }

  const update = (form: Form) =>
    dispatch(
      profile.updateProfile({
        data: { ...form, phone_number: withCountryCode(form.phone_number) },
        ...sending,
        cb(reply) {
          if (isAccepted(reply)) succeed(false)
          // The error panel shows the refusal, too, unless it is about the name.
          else refuse(reply, firstError(reply) !== 'name')
        },
      }),
    )

  return {
    field,
    isBusy,
    hasPhone: !!phone,
    mustVerify: !!email && !isVerified,
    changeSheet,
    successSheet,
    save: () => submit((form) => (phone ? checkEmail(form) : _goToOTPStepI(form))),
    changedPicture: () =>
      succeed(Object.entries(initial).some(([key, known]) => form[key as keyof Form] !== known)),
    hasUnsaved,
    leave: () => void (hasUnsaved || service.pop()),
    changePhone() {
      changeSheet.current?._onClose()
      _goToOTPStepI(initial)
    },
    verifyEmail: () => askEmailCode(email),
  }
}
