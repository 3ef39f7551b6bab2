import { IcPlusCircle } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useMember } from '@/state/useMember'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'

/** Members review the destination that is open; guests are asked to sign in. */
export function AddReviewButton() {
  const asMember = useMember()
  return (
    <ButtonNew
      mode="ghost"
      leftIcon={<IcPlusCircle />}
      onPress={() => asMember(() => service.push(name.WRITE_REVIEW))}
    >
      {translator.tCA('add_review')}
    </ButtonNew>
  )
}
