import type { ReactNode } from 'react'
import { type TextKey, translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  icon: ReactNode
  /** For screen readers; visible only `withText`. */
  label: TextKey
  withText?: boolean
  onPress(): void
}

/** An action at the right end of a header. */
export const HeaderButton = ({ icon, label, withText, onPress }: Props) => (
  <TouchableOpacity
    accessibilityLabel={translator.tCA(label)}
    hitSlop={12}
    style={tw`min-h-11 justify-center pl-3`}
    boxProps={{ style: tw`flex-row items-center gap-2` }}
    onPress={onPress}
  >
    {icon}
    {withText && (
      <Typography type="Small-Semibold" color="blue">
        {translator.tCA(label)}
      </Typography>
    )}
  </TouchableOpacity>
)
