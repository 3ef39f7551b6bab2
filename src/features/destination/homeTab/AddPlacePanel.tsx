import { memo } from 'react'
import { IcAddPlace } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useMember } from '@/state/useMember'
import { tw } from '@/theme'
import { InvitationCard } from './InvitationCard'

/** Members add a place that is missing; guests are asked to sign in first. */
export const AddPlacePanel = memo(() => {
  const asMember = useMember()
  const { t } = translator
  return (
    <InvitationCard
      picture={<IcAddPlace />}
      title={t('add_place')}
      text={t('add_place_desc')}
      label={t('add_place')}
      onPress={() => asMember(() => service.navigate(name.ADD_PLACE))}
      style={tw`mx-5`}
    />
  )
})
