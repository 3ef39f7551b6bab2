import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title?: string
  lines: [label: string, value: string | undefined][]
}

/** The details of a payment or withdrawal, each with its label. */
export const DetailLines = ({ title, lines }: Props) => (
  <View style={tw`gap-3`}>
    {title && (
      <Typography type="Body-Semibold" role="heading">
        {title}
      </Typography>
    )}
    {lines.map(([label, value]) => (
      // A long value wraps below its label, so that an account number stays in one piece.
      <View key={label} style={tw`flex-row flex-wrap items-start justify-between gap-x-4`}>
        <Typography type="Small-Regular" color="black40" containerStyle="max-w-1/2 shrink-0">
          {label}
        </Typography>
        <Typography type="Small-Semibold" style="text-right" containerStyle="max-w-full shrink grow">
          {value}
        </Typography>
      </View>
    ))}
  </View>
)
