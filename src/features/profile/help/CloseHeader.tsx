import { View } from 'react-native'
import { IcClose } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

/** A close button and a title, which stay in place while the screen below them scrolls. */
export const CloseHeader = ({ title }: { title: string }) => (
  <View style={tw`min-h-[52px] flex-row items-center gap-4 bg-white px-5`}>
    <TouchableOpacity
      accessibilityLabel={translator.t('close_panel')}
      hitSlop={10}
      onPress={() => service.pop()}
    >
      <IcClose />
    </TouchableOpacity>
    <Typography type="Small-Semibold" role="heading" containerStyle="flex-1">
      {title}
    </Typography>
  </View>
)
