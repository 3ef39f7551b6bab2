import { useMember } from '@/state/useMember'
import { usePhoneOwner } from '@/widgets/members/usePhoneOwner'

/** Lets members with a phone number go on to buy. Others are asked to sign in or to add their number. */
export function useBuyer() {
  const asMember = useMember()
  const asPhoneOwner = usePhoneOwner('booking')
  return (goOn: () => void) => asMember(() => asPhoneOwner(goOn))
}
