import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '../../../theme'
import { MenuRow, Typography } from '../../../widgets'

/** Plain lines: so many arrows would only be noise. */
export const ProfileMenuCell = (props: Omit<ComponentProps<typeof MenuRow>, 'end'>) => (
  <MenuRow {...props} end={null} />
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
