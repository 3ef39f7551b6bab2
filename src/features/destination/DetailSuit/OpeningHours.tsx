import { useState } from 'react'
import { View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { IcTime } from '@/asset/icons/places'
import type { DestinationDetails } from '@/features/contribution/destination/records'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { LeadText } from '../place/LeadText'
import { openingLine } from './openingLine'

/** Whether the place is open now; a tap shows the hours of every day. */
export function OpeningHours({ details }: { details: DestinationDetails }) {
  const [showMoreDate, setShowMoreDate] = useState(false)
  const { curr_open_close, curr_open_close_color, days_open = [] } = details
  const Chevron = showMoreDate ? IcChevronUp : IcChevronDown
  return (
    <View>
      <TouchableOpacity
        disabled={!days_open.length}
        aria-expanded={days_open.length ? showMoreDate : undefined}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-3` }}
        onPress={() => setShowMoreDate(!showMoreDate)}
      >
        <IcTime width={20} height={20} />
        <LeadText
          lead={curr_open_close}
          leadColor={curr_open_close_color === 'green' ? '#8BA451' : '#DA364C'}
        >
          {openingLine(details)}
        </LeadText>
        {days_open.length > 0 && <Chevron width={18} height={18} stroke={colors.black40} />}
      </TouchableOpacity>
      {showMoreDate && (
        <View style={tw`gap-2 pb-2 pl-8 pr-10`}>
          {days_open.map(({ day_int, day_name, open_time, close_time, is_today }) => {
            const look = is_today
              ? ({ type: 'Small-Semibold', color: 'black60' } as const)
              : ({ type: 'Small-Regular', color: 'black40' } as const)
            return (
              <View key={day_int} style={tw`flex-row justify-between`}>
                <Typography {...look}>{day_name}</Typography>
                <Typography {...look}>{`${open_time} - ${close_time}`}</Typography>
              </View>
            )
          })}
        </View>
      )}
    </View>
  )
}
