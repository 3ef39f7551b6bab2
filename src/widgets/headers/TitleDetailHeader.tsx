import type { ReactNode } from 'react'
import { themeStyles } from '@/theme'
import { BackButton } from './BackButton'
import { type HeaderProps, HeaderRow } from './HeaderRow'
import { HeaderTitle, plainTitle } from './HeaderTitle'

interface TitleDetailHeaderProps extends HeaderProps {
  button?: ReactNode
}

/** The title is the name of what the screen shows. The screen sets it once it is known. */
export const TitleDetailHeader = ({ route, button }: TitleDetailHeaderProps) => (
  <HeaderRow ground={themeStyles.boxShadow}>
    <BackButton />
    <HeaderTitle style={plainTitle}>{route.params?.title ?? ''}</HeaderTitle>
    {button}
  </HeaderRow>
)
