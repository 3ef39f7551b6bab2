import { useWindowDimensions, View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** How many lines are shown; all when 0. */
  lines: number
  /** Called with the number of lines that the whole text has. */
  onMeasure(lines: number): void
  children?: string
}

const lineHeight = 20

export function CutText({ lines, onMeasure, children }: Props) {
  const { fontScale } = useWindowDimensions()
  return (
    <View style={tw`overflow-hidden`}>
      <Typography type="Small-Regular" color="black50" style={{ lineHeight }} numberOfLines={lines}>
        {children}
      </Typography>
      {/* Not every platform counts lines: an unseen copy shows how high the whole text is. */}
      <View
        aria-hidden
        style={tw`absolute inset-x-0 opacity-0`}
        onLayout={({ nativeEvent }) =>
          onMeasure(Math.round(nativeEvent.layout.height / (lineHeight * fontScale)))
        }
      >
        <Typography type="Small-Regular" style={{ lineHeight }}>
          {children}
        </Typography>
      </View>
    </View>
  )
}
