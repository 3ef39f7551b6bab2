import { View } from 'react-native'
import { IcBusiness } from '@/asset/icons/menus'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { Attachment, ServiceMessage } from '../records'

interface Props extends ServiceMessage {
  onPressFile(file: Attachment): void
}

export const Message = ({ onPressFile, ...message }: Props) => (
  <View style={tw`gap-2`}>
    <View style={tw`flex-row items-center gap-2`}>
      <ImageAlt
        source={message.thumbnail || ImgNoProfilePict}
        sourceAlt={ImgNoProfilePict}
        style={tw`h-6 w-6 rounded-full`}
      />
      {message.is_merchant === 1 && <IcBusiness width={16} height={16} />}
      <Typography type="Small" containerStyle="flex-1">
        {message.created_by}
      </Typography>
    </View>
    <Typography type="xSmall-Regular" color="black40">
      {`${message.created_at_format} • ${message.time}`}
    </Typography>
    {!!message.description && <Typography type="Small-Regular">{message.description}</Typography>}
    {message.files.map((each, i) => (
      <TouchableOpacity
        key={each.file}
        accessibilityLabel={`${translator.t('media')} ${i + 1}`}
        onPress={() => onPressFile(each)}
      >
        <ImageAlt source={each.file} style={tw`h-48 w-full rounded-3`} />
      </TouchableOpacity>
    ))}
  </View>
)
