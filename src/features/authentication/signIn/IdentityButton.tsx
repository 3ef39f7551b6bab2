import type { ReactElement } from 'react'
import { useDispatch } from 'react-redux'
import { device } from '@/platform/device'
import { type ColorName, colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import type { Sending } from '@/widgets/inputs/useSending'
import { Typography } from '@/widgets/text/Typography'
import { authentication } from '../actions'

export interface IdentityProps {
  isRegisterPage?: boolean
  /** The form around the button is being sent. */
  isBusy: boolean
  sending: Sending
}

interface Props extends IdentityProps {
  provider: 'google' | 'apple'
  /** Opens the provider's sign-in. */
  identify(): Promise<{ token: string; name?: string }>
  ground: ColorName
  color: ColorName
  icon: ReactElement
  text: string
}

/** A button that signs in with an account of Google or Apple. */
export function IdentityButton({
  provider,
  identify,
  isRegisterPage = false,
  isBusy,
  sending,
  ...look
}: Props) {
  const { ground, color, icon, text } = look
  const dispatch = useDispatch()

  async function signIn() {
    // Cancelled, or no account on this device: the screen stays as it was.
    const identity = await identify().catch(() => undefined)
    if (!identity) return
    const { token, name = '' } = identity
    const { os } = device
    dispatch(
      authentication.loginSocial({
        ...{ from: 'login', token, provider, os, name, register: isRegisterPage },
        ...sending,
      }),
    )
  }

  return (
    <TouchableOpacity
      disabled={isBusy}
      onPress={signIn}
      accessibilityLabel={text}
      style={{ borderRadius: 28, backgroundColor: colors[ground] }}
      boxProps={{ style: tw`flex-row items-center justify-center px-8 py-4 gap-[10px]` }}
    >
      {icon}
      <Typography type="Small-Semibold" color={color}>
        {text}
      </Typography>
    </TouchableOpacity>
  )
}
