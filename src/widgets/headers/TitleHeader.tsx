import { title } from '@/navigation/title'
import { themeStyles, tw } from '@/theme'
import { type HeaderProps, HeaderRow } from './HeaderRow'
import { HeaderTitle, plainTitle } from './HeaderTitle'

export const TitleHeader = ({ route }: HeaderProps) => (
  <HeaderRow ground={themeStyles.bottomShadow} style={tw`px-4`}>
    <HeaderTitle style={plainTitle}>{title(route.name)}</HeaderTitle>
  </HeaderRow>
)
