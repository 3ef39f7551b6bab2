import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { Typography } from '@/widgets/text/Typography'
import { timeText } from '../prices/pricedSlots'
import type { PricedSlot } from '../prices/records'
import { dayNameOf } from '../slots/weekdays'

/** The slots of a weekday, two to a line. */
export const SlotDay = ({ day, children }: { day: number; children: ReactNode }) => (
  <View {...groupLabel(dayNameOf(day))} style={tw`gap-3`}>
    <Typography type="Small-Semibold" containerStyle="rounded-2 bg-blue10 px-3 py-2" role="heading">
      {dayNameOf(day)}
    </Typography>
    <SlotRow>{children}</SlotRow>
  </View>
)

export const SlotRow = ({ children }: { children: ReactNode }) => (
  <View style={tw`flex-row flex-wrap justify-between gap-y-4`}>{children}</View>
)

interface Props {
  slot: PricedSlot
  timezone?: string
  children: ReactNode
}

export const SlotBox = ({ slot, timezone = '', children }: Props) => (
  <View {...groupLabel(`Slot ${slot.slot}, ${timeText(slot, timezone)}`)} style={tw`w-[48%] gap-2`}>
    <View>
      <Typography type="Small-Semibold">{`Slot ${slot.slot}`}</Typography>
      <Typography type="xSmall-Regular" color="black40">
        {timeText(slot, timezone)}
      </Typography>
    </View>
    {children}
  </View>
)
