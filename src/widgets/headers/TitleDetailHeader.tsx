import type { ReactNode } from 'react'
import { themeStyles } from '@/theme'
import { BackButton } from './BackButton'
import { type HeaderProps, HeaderRow } from './HeaderRow'
import { HeaderTitle, quiet } from './HeaderTitle'

interface TitleDetailHeaderProps extends HeaderProps {
  button?: ReactNode
}

/** Its title is that of the thing shown, which the screen sets once it is known. */
export const TitleDetailHeader = ({ route, button }: TitleDetailHeaderProps) => (
  <HeaderRow ground={themeStyles.boxShadow}>
    <BackButton />
    <HeaderTitle style={quiet}>{route.params?.title ?? ''}</HeaderTitle>
    {button}
  </HeaderRow>
)
