import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title?: string
  lines: [label: string, value: string | undefined][]
}

/** What belongs to a movement of money, each with its label. */
export const DetailLines = ({ title, lines }: Props) => (
  <View style={tw`gap-3`}>
    {title && (
      <Typography type="Body-Semibold" role="heading">
        {title}
      </Typography>
    )}
    {lines.map(([label, value]) => (
      <View key={label} style={tw`flex-row items-start justify-between gap-4`}>
        <Typography type="Small-Regular" color="black40" containerStyle="max-w-1/2 shrink-0">
          {label}
        </Typography>
        <Typography type="Small-Semibold" style="text-right" containerStyle="flex-1">
          {value}
        </Typography>
      </View>
    ))}
  </View>
)
