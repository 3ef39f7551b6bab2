import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcOnline } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { system } from '@/platform/system'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { Typography } from '@/widgets/text/Typography'
import type { BookingRecord } from '../records'

/** The ticket's experience, which a tap opens, and a button to join it if it takes place online. */
export function TicketExperienceHeader({ ticket }: { ticket: BookingRecord }) {
  const { experience, status, location } = ticket
  const { t, tCA, fromServer } = translator
  const isOnline = experience.type === 'online'

  const onPressExperience = () => {
    if (experience.status === 'Published')
      service.push(name.DOVUZEZEZ_DETAIL_EXPERIENCE, { experience_id: experience.experience_id })
    else
      SheetInfo.open({
        closeButton: true,
        title: t('experience_was_not_found'),
        description: t('organizer_changed_or_delete_experience'),
      })
  }
  return (
    <View style={tw`gap-4`}>
      <TouchableOpacity boxProps={{ style: tw`flex-row items-center gap-3` }} onPress={onPressExperience}>
        <ImageAlt source={experience.thumbnail} style={tw`h-16 w-16 rounded-3`} />
        <View style={tw`flex-1 gap-1`}>
          {isOnline && (
            <View style={tw`flex-row items-center gap-1`}>
              <IcOnline fill={colors.kota60} />
              <Typography type="xSmall-Semibold" color="kota60">
                {fromServer(experience.type)}
              </Typography>
            </View>
          )}
          <Typography type="Small-Semibold" numberOfLines={2}>
            {experience.name}
          </Typography>
        </View>
        <IcChevronRight />
      </TouchableOpacity>
      {isOnline && status === 'confirmed' && (
        <Button
          text={tCA('follow_experience_here')}
          onPress={() => void system.open(location).catch(() => {})}
        />
      )}
      {isOnline && status === 'complete' && <Button text={tCA('experience_completed')} disabled />}
    </View>
  )
}
