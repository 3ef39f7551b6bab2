import type { ReactNode } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { InputDateNew } from '@/widgets/inputs/InputDateNew'
import { Typography } from '@/widgets/text/Typography'
import { Card } from './Card'

interface Dates {
  from_date?: Date
  to_date?: Date
}

interface Props extends Dates {
  onChange(change: Dates): void
  endLabel: string
  /** Before the label of the end. */
  endMark?: ReactNode
  /** Shown instead of the end date when the promotion has none. */
  noEnd?: ReactNode
}

/** When a promotion starts and ends, side by side where there is room. */
export function PeriodCard({ from_date, to_date, onChange, endLabel, endMark, noEnd }: Props) {
  const { tCA } = translator
  const look = { containerStyle: 'grow', placeholder: tCA('date') }
  return (
    <Card title={tCA('discount_period')}>
      <View style={tw`flex-row flex-wrap gap-2`}>
        <Moment label={tCA('start2')}>
          <InputDateNew
            {...look}
            value={from_date}
            minimumDate={new Date()}
            maximumDate={to_date}
            onChange={(date) => onChange({ from_date: date })}
          />
        </Moment>
        <Moment label={endLabel} mark={endMark}>
          {noEnd || (
            <InputDateNew
              {...look}
              value={to_date}
              // Without a minimum, the picker of an empty input would open in 1970.
              minimumDate={from_date ?? new Date()}
              onChange={(date) => onChange({ to_date: date })}
            />
          )}
        </Moment>
      </View>
    </Card>
  )
}

const Moment = ({ label, mark, children }: { label: string; mark?: ReactNode; children: ReactNode }) => (
  <View {...groupLabel(label)} style={[tw`grow gap-1`, { flexBasis: 140 }]}>
    <View style={tw`min-h-6 flex-row items-center gap-2`}>
      {mark}
      <Typography type="xSmall-Regular" color="black40">
        {label}
      </Typography>
    </View>
    {children}
  </View>
)
