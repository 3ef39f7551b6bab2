import { IcClose2 } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'

/** At the top right of a panel. */
export const CloseButton = ({ onPress }: { onPress(): void }) => (
  <TouchableOpacity
    accessibilityLabel={translator.t('close_panel')}
    hitSlop={12}
    style={tw`self-end`}
    onPress={onPress}
  >
    <IcClose2 />
  </TouchableOpacity>
)
