import { title } from '@/navigation/title'
import { themeStyles, tw } from '@/theme'
import { type HeaderProps, HeaderRow } from './HeaderRow'
import { HeaderTitle, quiet } from './HeaderTitle'

export const TitleHeader = ({ route }: HeaderProps) => (
  <HeaderRow ground={themeStyles.bottomShadow} style={tw`px-4`}>
    <HeaderTitle style={quiet}>{title(route.name)}</HeaderTitle>
  </HeaderRow>
)
