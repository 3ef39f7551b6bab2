import type { ReactNode } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title: string
  /** Shows a link that changes what was chosen. */
  onPressChange?(): void
  /** Classes for the line of the title. */
  viewTitleStyle?: string
  children?: ReactNode
}

/** One titled part of an editor. */
export const Card = ({ title, onPressChange, viewTitleStyle = '', children }: Props) => (
  <View style={[tw`rounded-4 border border-outline bg-white p-4`, themeStyles.cardShadow]}>
    <View style={tw`mb-3 flex-row items-center justify-between gap-3 ${viewTitleStyle}`}>
      <Typography type="Small-Semibold" role="heading" containerStyle="flex-1">
        {title}
      </Typography>
      {onPressChange && (
        <TouchableOpacity
          accessibilityLabel={`${translator.tCA('edit')} ${title}`}
          hitSlop={13}
          onPress={onPressChange}
        >
          <Typography type="Small-Regular" color="blue50">
            {translator.tCA('edit')}
          </Typography>
        </TouchableOpacity>
      )}
    </View>
    {children}
  </View>
)
