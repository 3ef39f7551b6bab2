import { useMember } from '@/state/useMember'
import { usePhoneOwner } from '@/widgets/members/usePhoneOwner'

/** Lets those go on who can buy: members with a phone number. The others are told what is missing. */
export function useBuyer() {
  const asMember = useMember()
  const asPhoneOwner = usePhoneOwner('booking')
  return (goOn: () => void) => asMember(() => asPhoneOwner(goOn))
}
