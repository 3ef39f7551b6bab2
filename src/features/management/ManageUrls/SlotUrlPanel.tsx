import { View } from 'react-native'
import { IcChevronRight, IcCopy2, IcEditPencil } from '@/asset/icons/actions'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  slot?: number
  /** When the slot starts and ends. */
  date?: string
  url?: string
  /** Storage keys of the guests' pictures. */
  participant?: string[]
  total_participant?: string
  type?: 'online' | 'offline'
  canEdit?: boolean
  onEdit?(): void
  onCopy?(): void
  onSeeParticipant?(): void
}

const faces = 4

/** Where the guests of a slot meet, and who they are. */
export function SlotUrlPanel({ slot = 1, date, url, participant = [], type = 'online', ...props }: Props) {
  const { t } = translator
  return (
    <View style={tw`mt-4 overflow-hidden rounded-4 border border-outline`}>
      <View style={tw`bg-black10 px-4 py-3`}>
        <Typography type="Small-Semibold" role="heading">{`Slot ${slot}: ${date}`}</Typography>
      </View>
      <View style={tw`gap-2 px-4 py-3`}>
        <Typography type="Small-Semibold">
          {t(type === 'online' ? 'label_experience_url' : 'manage_experience_meeting_point')}
        </Typography>
        <View style={tw`flex-row items-center rounded-3 border border-black20 pl-4`}>
          <Typography type="Small-Regular" containerStyle="flex-1 py-2.5">
            {url}
          </Typography>
          <TouchableOpacity
            accessibilityLabel={`${t('edit')} Slot ${slot}`}
            disabled={!props.canEdit}
            style={tw.style(!props.canEdit && 'opacity-40')}
            boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
            onPress={props.onEdit}
          >
            <IcEditPencil width={20} height={20} />
          </TouchableOpacity>
        </View>
        <TouchableOpacity
          style={tw`self-start`}
          boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}
          onPress={props.onCopy}
        >
          <IcCopy2 width={18} height={18} />
          <Typography type="xSmall-Semibold" color="blue50">
            {t('label_copy_url')}
          </Typography>
        </TouchableOpacity>
        <Typography type="Small-Semibold">{t('label_participant')}</Typography>
        <TouchableOpacity
          accessibilityLabel={`${t('label_participant')} Slot ${slot}: ${props.total_participant}`}
          boxProps={{ style: tw`min-h-11 flex-row items-center` }}
          onPress={props.onSeeParticipant}
        >
          {participant.slice(0, faces).map((face, i) => (
            <ImageAlt
              key={i}
              source={face || ImgNoProfilePict}
              sourceAlt={ImgNoProfilePict}
              style={{
                width: 32,
                height: 32,
                borderRadius: 16,
                borderWidth: 2,
                borderColor: colors.white,
                marginLeft: i && -10,
                zIndex: faces - i,
              }}
            />
          ))}
          <Typography type="Small-Semibold" containerStyle="flex-1 pl-2">
            {props.total_participant}
          </Typography>
          <IcChevronRight width={20} height={20} />
        </TouchableOpacity>
      </View>
    </View>
  )
}
