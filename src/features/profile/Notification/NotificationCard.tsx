import { Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IcChatCS } from '@/asset/icons/menus'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { fonts, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { notification } from '../notices/actions'
import type { NotificationItem } from '../records'
import { aboutEntity } from './entities'
import { LiveMomentAnswer } from './LiveMomentAnswer'

interface Props extends NotificationItem {
  onRejected(): void
}

export function NotificationCard({ onRejected, ...item }: Props) {
  const { notification_id, entity, entity_id, message, reference_data = {} } = item
  const dispatch = useDispatch()
  const { tCA } = translator
  const press = () => {
    dispatch(notification.read({ notification_id }))
    aboutEntity(entity).open?.(entity_id, dispatch)
  }
  return (
    <View style={tw`border-b border-outline px-5 py-4`}>
      <TouchableOpacity boxProps={{ style: tw`flex-row items-start gap-3` }} onPress={press}>
        <Sign {...item} />
        <View style={tw`flex-1 gap-1`}>
          {entity === 'detail_broadcast' && (
            <Typography type="Small-Semibold" color="yellow60">
              {`${tCA('announcement')}!`}
            </Typography>
          )}
          <Typography type="Small-Regular">{withEmphasis(message)}</Typography>
          <Typography type="xSmall-Regular" color="black40">
            {item.created_at_formatted}
          </Typography>
          {entity === 'upgrade_badge' && (
            <Typography type="xSmall-Semibold" color="blue50">
              {tCA('learnMore')}
            </Typography>
          )}
        </View>
        {!!reference_data.thumbnail && (
          <ImageAlt source={reference_data.thumbnail} style={tw`h-11 w-11 rounded-2`} />
        )}
      </TouchableOpacity>
      {entity === 'request_live_moment' && reference_data.live_moment_status === '-' && (
        <LiveMomentAnswer
          live_moment_id={entity_id}
          place_id={reference_data.place_id ?? 0}
          onRejected={onRejected}
        />
      )}
    </View>
  )
}

/** The icon of a notification, or the picture of a person, with a dot while it is unread. */
function Sign({ entity, is_read, reference_data }: NotificationItem) {
  const { look } = aboutEntity(entity)
  return (
    <View>
      {look === 'support' ? (
        <View style={tw`h-8 w-8 items-center justify-center rounded-full bg-blue50`}>
          <IcChatCS width={20} height={20} />
        </View>
      ) : look ? (
        <Image source={look} style={tw`h-8 w-8`} />
      ) : (
        <ImageAlt
          source={reference_data?.avatar || ImgNoProfilePict}
          sourceAlt={ImgNoProfilePict}
          style={tw`h-8 w-8 rounded-full`}
        />
      )}
      {is_read === 0 && (
        <View testID="unread" style={tw`absolute -left-0.5 -top-0.5 rounded-full bg-white p-0.5`}>
          <View style={tw`h-2 w-2 rounded-full bg-yellow50`} />
        </View>
      )}
    </View>
  )
}

/** Shows text between <bold> and </bold> in bold. Any other markup is shown as plain text. */
const withEmphasis = (message: string) =>
  message.split(/<bold>([\s\S]*?)<\/bold>/).map((part, i) =>
    i % 2 ? (
      <Text key={i} style={{ fontFamily: fonts.poppinsSemibold }}>
        {part}
      </Text>
    ) : (
      part
    ),
  )
