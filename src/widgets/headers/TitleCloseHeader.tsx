import { IcClose } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { title } from '@/navigation/title'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { type HeaderProps, HeaderRow } from './HeaderRow'
import { HeaderTitle } from './HeaderTitle'

export interface TitleCloseHeaderProps extends HeaderProps {
  onClose?(): void
}

export const TitleCloseHeader = ({ route, onClose = service.goBack }: TitleCloseHeaderProps) => (
  <HeaderRow style={tw`px-5`}>
    <HeaderTitle>{title(route.name)}</HeaderTitle>
    <TouchableOpacity accessibilityLabel={translator.t('close_panel')} hitSlop={10} onPress={() => onClose()}>
      <IcClose />
    </TouchableOpacity>
  </HeaderRow>
)
