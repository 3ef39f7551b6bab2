import type { ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { IcLeftBack } from '@/asset/icons/actions'
import type { HeaderLook } from '@/navigation/name'
import { service } from '@/navigation/service'
import { title } from '@/navigation/title'
import { colors, themeStyles, tw } from '@/theme'
import { BackButton } from './BackButton'
import { type HeaderProps, HeaderRow } from './HeaderRow'
import { HeaderTitle } from './HeaderTitle'

export interface TitleBackHeaderProps extends HeaderProps {
  look?: HeaderLook
  /** At the right end. */
  button?: ReactNode
  /** Returns an action that is dispatched before the back button leaves the screen. */
  backAction?(): Action
}

const grounds = { shadow: themeStyles.boxShadow, plain: null, blue: tw`bg-blue` }

export function TitleBackHeader({ route, look = 'shadow', button, backAction }: TitleBackHeaderProps) {
  const dispatch = useDispatch()
  const isBlue = look === 'blue'
  const goBack = () => {
    if (backAction) dispatch(backAction())
    service.goBack()
  }
  return (
    <HeaderRow ground={grounds[look]}>
      <BackButton icon={<IcLeftBack stroke={isBlue ? colors.white : colors.blue} />} onPress={goBack} />
      <HeaderTitle style={{ color: isBlue ? colors.white : colors.black }}>
        {route.params?.title || title(route.name)}
      </HeaderTitle>
      {button}
    </HeaderRow>
  )
}
