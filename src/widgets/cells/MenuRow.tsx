import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { type ColorName, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  icon?: ReactNode
  title: string
  desc?: string
  color?: ColorName
  /** Shows at the end of the row, instead of the arrow. */
  end?: ReactNode
  disabled?: boolean
  onPress(): void
}

/** A line of a menu that leads to another screen. */
export const MenuRow = ({ icon, title, desc, color, end, disabled, onPress }: Props) => (
  <TouchableOpacity
    disabled={disabled}
    onPress={onPress}
    boxProps={{ style: tw`min-h-11 flex-row items-center gap-4 py-2` }}
  >
    {icon && <View style={tw`w-6 items-center`}>{icon}</View>}
    <View style={tw`flex-1 gap-0.5`}>
      <Typography type="Small-Semibold" color={color}>
        {title}
      </Typography>
      {!!desc && (
        <Typography type="xSmall-Regular" color="black40">
          {desc}
        </Typography>
      )}
    </View>
    {end === undefined ? <IcChevronRight width={20} height={20} /> : end}
  </TouchableOpacity>
)
