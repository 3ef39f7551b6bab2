import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type ColorName, tw } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'

interface CellProps {
  icon?: ReactNode
  title: string
  desc?: string
  color?: ColorName
  onPress(): void
}

export const ProfileMenuCell = ({ icon, title, desc, color, onPress }: CellProps) => (
  <TouchableOpacity onPress={onPress} boxProps={{ style: tw`min-h-11 flex-row items-center gap-4 py-2` }}>
    {icon && <View style={tw`w-6 items-center`}>{icon}</View>}
    <View style={tw`flex-1 gap-0.5`}>
      <Typography type="Small-Semibold" color={color}>
        {title}
      </Typography>
      {desc && (
        <Typography type="xSmall-Regular" color="black40">
          {desc}
        </Typography>
      )}
    </View>
  </TouchableOpacity>
)

interface SectionProps {
  title?: string
  /** Without the line that parts it from the next. */
  isLast?: boolean
  children: ReactNode
}

export const MenuSection = ({ title, isLast, children }: SectionProps) => (
  <View style={[tw`py-4`, !isLast && tw`border-b border-black20`]}>
    {title && (
      <Typography type="Body-Semibold" role="heading" containerStyle="mb-2">
        {title}
      </Typography>
    )}
    {children}
  </View>
)
