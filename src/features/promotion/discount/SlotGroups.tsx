import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import type { DiscountDisplayGroup } from './selection'

/** A line with a label on the left and its value on the right. */
export const SummaryLine = ({ label, value }: { label: string; value: string }) => (
  <View style={tw`flex-row justify-between gap-4 py-0.5`}>
    <Typography type="xSmall-Regular" containerStyle="shrink">
      {label}
    </Typography>
    <Typography type="xSmall-Regular" style="text-right" containerStyle="min-w-[40%] flex-1 justify-end">
      {value}
    </Typography>
  </View>
)

/** The days and slots of one kind of ticket, or of one kind of guest. */
export const SlotGroup = ({ group: { data } }: { group: DiscountDisplayGroup }) => (
  <View>
    <Typography type="xSmall-Semibold" containerStyle="mb-1">
      {data[0]!.ticket_type}
    </Typography>
    {data.map(({ day, day_name, slot }) => (
      <SummaryLine key={day} label={day_name} value={slot} />
    ))}
  </View>
)
