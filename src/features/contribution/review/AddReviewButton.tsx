import { IcPlusCircle } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useMember } from '@/state/useMember'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'

/** Members review the place; guests are asked to sign in. */
export function AddReviewButton(place: { place_id: number | string }) {
  const asMember = useMember()
  return (
    <ButtonNew
      mode="ghost"
      leftIcon={<IcPlusCircle />}
      onPress={() => asMember(() => service.push(name.WRITE_REVIEW, place))}
    >
      {translator.tCA('add_review')}
    </ButtonNew>
  )
}
