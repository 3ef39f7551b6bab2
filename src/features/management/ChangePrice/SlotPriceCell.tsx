import { useWindowDimensions, View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { digitsOf, toIDR } from '@/utilities/money'
import { Typography } from '@/widgets/text/Typography'
import { guestsOf, timeText } from '../prices/pricedSlots'
import type { Amount, PricedSlot, TierSlots } from '../prices/records'

interface Props {
  slot: number
  date: string
  guest?: string
  price?: Amount
  priceChild?: Amount
  unit?: string
  type?: 'personal' | 'group'
}

const amount = (price: Amount = '') => toIDR(digitsOf(price), true)

export function SlotPriceCell({ slot, date, guest, price, priceChild, unit, type = 'personal' }: Props) {
  const { width } = useWindowDimensions()
  const withUnit = (value?: Amount) => amount(value) + (unit ? ` / ${unit}` : '')
  return (
    <View style={[tw`gap-1 rounded-2 border border-black20 p-3`, { width: width / 2.6 }]}>
      <Typography type="Small-Semibold">{`Slot ${slot}`}</Typography>
      <Typography type="xSmall-Regular" color="black40">
        {date}
      </Typography>
      {!!guest && (
        <Typography type="xSmall-Regular" color="black40">
          {guest}
        </Typography>
      )}
      {type === 'group' ? (
        <Typography type="xSmall-Semibold">{withUnit(price)}</Typography>
      ) : (
        (
          [
            ['adult', price],
            ['child', priceChild],
          ] as const
        )
          .filter(([, value]) => digitsOf(value))
          .map(([kind, value]) => (
            <View key={kind}>
              <Typography type="xSmall-Regular">{`${translator.tCA(kind)}:`}</Typography>
              <Typography type="xSmall-Semibold">{withUnit(value)}</Typography>
            </View>
          ))
      )}
    </View>
  )
}

const row = 'flex-row flex-wrap gap-2'

export const IndividualSlots = ({ slots = [], timezone }: { slots?: PricedSlot[]; timezone: string }) => (
  <View style={tw.style(row)}>
    {slots.map((slot) => (
      <SlotPriceCell
        key={slot.slot_id}
        slot={slot.slot}
        date={timeText(slot, timezone)}
        price={slot.reguler_price_adult}
        priceChild={slot.reguler_price_child}
        unit={translator.t('label_person')}
      />
    ))}
  </View>
)

export const GroupSlots = ({
  tiers = [],
  timezone,
  unit,
}: {
  tiers?: TierSlots[]
  timezone: string
  unit: string
}) =>
  tiers.map(({ label, slot }) => (
    <View key={label} style={tw`gap-2`}>
      <Typography type="Small-Semibold">{label}</Typography>
      <View style={tw.style(row)}>
        {slot.map((each) => (
          <SlotPriceCell
            key={each.slot_id}
            type="group"
            slot={each.slot}
            date={timeText(each, timezone)}
            guest={guestsOf(each)}
            price={each.price}
            unit={unit}
          />
        ))}
      </View>
    </View>
  ))
