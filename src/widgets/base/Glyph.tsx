import IconArrowLeft from '@tabler/icons-react-native/IconArrowLeft'
import IconArrowRight from '@tabler/icons-react-native/IconArrowRight'
import IconBrandFacebook from '@tabler/icons-react-native/IconBrandFacebook'
import IconBrandInstagram from '@tabler/icons-react-native/IconBrandInstagram'
import IconCircleCaretRightFilled from '@tabler/icons-react-native/IconCircleCaretRightFilled'
import IconCircleCheck from '@tabler/icons-react-native/IconCircleCheck'
import IconCircleX from '@tabler/icons-react-native/IconCircleX'
import IconPhone from '@tabler/icons-react-native/IconPhone'
import IconRefresh from '@tabler/icons-react-native/IconRefresh'
import IconThumbUp from '@tabler/icons-react-native/IconThumbUp'
import IconTrash from '@tabler/icons-react-native/IconTrash'
import IconWorld from '@tabler/icons-react-native/IconWorld'
import IconX from '@tabler/icons-react-native/IconX'
import { colors } from '@/theme'

const glyphs = {
  'ios-refresh': IconRefresh,
  'ios-close-outline': IconX,
  'md-arrow-back': IconArrowLeft,
  'md-arrow-forward': IconArrowRight,
  'close-circle-outline': IconCircleX,
  'checkmark-circle-outline': IconCircleCheck,
  'play-circle': IconCircleCaretRightFilled,
  'thumbs-up': IconThumbUp,
  'trash-outline': IconTrash,
  'globe-outline': IconWorld,
  'call-outline': IconPhone,
  'logo-instagram': IconBrandInstagram,
  'logo-facebook': IconBrandFacebook,
}

export interface GlyphProps {
  name: keyof typeof glyphs
  size?: number
  color?: string
}

/** The few icons that screens choose by name. All others are components in `asset/icons`. */
export function Glyph({ name, size = 24, color = colors.blue }: GlyphProps) {
  const Drawn = glyphs[name]
  return <Drawn aria-hidden width={size} height={size} color={color} />
}
