import { IcChevronRight } from '@/asset/icons/actions'
import { IcMapInfo } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

/** Shown while location is switched off or refused; a tap asks for it. */
export const InfoPermissionPanel = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    onPress={onPress}
    boxProps={{ style: tw`flex-row items-center gap-3 rounded-4 bg-yellow10 px-4 py-3` }}
  >
    <IcMapInfo />
    <Typography type="xSmall-Regular" containerStyle="flex-1">
      {translator.t('info_permission')}
    </Typography>
    <IcChevronRight />
  </TouchableOpacity>
)
