import type { ReactElement } from 'react'
import { type ColorName, colors, tw } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'

interface Props {
  ground: ColorName
  color: ColorName
  icon: ReactElement
  text: string
  onPress: () => void
}

/** A sign-in with an identity of another service. */
export const IdentityButton = ({ ground, color, icon, text, onPress }: Props) => (
  <TouchableOpacity
    onPress={onPress}
    accessibilityLabel={text}
    style={{ borderRadius: 28, backgroundColor: colors[ground] }}
    boxProps={{ style: tw`flex-row items-center justify-center px-8 py-4 gap-[10px]` }}
  >
    {icon}
    <Typography type="Body-Semibold" color={color}>
      {text}
    </Typography>
  </TouchableOpacity>
)
