import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import { IcEditPencil, IcPlusCircle } from '@/asset/icons/actions'
import { IcGroup, IcGroupExclusive, IcPerson } from '@/asset/icons/people'
import { IcInfo } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { digitsOf, toIDR } from '@/utilities/money'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { DayCell } from '@/widgets/cells/DayCell'
import { Typography } from '@/widgets/text/Typography'
import { guestsOf, unitOf } from '../prices/pricedSlots'
import type { Amount, GroupTier, TicketKind } from '../prices/records'
import { weekdays } from '../slots/weekdays'

interface Props {
  type: TicketKind
  label: string
  /** Shown while this kind of ticket has no price. */
  desc: string
  /** The prices that hold for every slot. */
  rows?: { label: string; price: Amount; unit?: string }[]
  tiers?: GroupTier[]
  /** Each slot has its own price; `children` shows the slots of the selected day. */
  isSlot: boolean
  listDay: number[]
  selected?: number
  onChangeDate(day: number): void
  onEdit(): void
  children: ReactNode
}

const icons = { personal: IcPerson, group: IcGroup, group_private: IcGroupExclusive }

/** The prices of one kind of ticket. */
export function ChangePricePanel({ type, label, desc, tiers = [], isSlot, onEdit, ...props }: Props) {
  const { t } = translator
  const rows =
    props.rows ?? tiers.map((tier) => ({ label: guestsOf(tier), price: tier.price, unit: unitOf(type) }))
  const hasPrice = rows.length > 0
  const Icon = icons[type]
  const Edit = hasPrice ? IcEditPencil : IcPlusCircle
  return (
    <View style={tw`rounded-3 border border-black20 p-4`}>
      <View style={tw`flex-row items-center gap-3`}>
        <Icon width={24} height={24} />
        <View style={tw`flex-1`}>
          <Typography type="Small-Semibold">{label}</Typography>
          {!hasPrice && (
            <Typography type="xSmall-Regular" color="black40" containerStyle="mt-1">
              {desc}
            </Typography>
          )}
        </View>
        <TouchableOpacity
          accessibilityLabel={`${t('edit')} ${label}`}
          boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
          onPress={onEdit}
        >
          <Edit width={20} height={20} />
        </TouchableOpacity>
      </View>
      {hasPrice && !isSlot && (
        <View style={tw`mt-2 gap-2`}>
          {rows
            .filter(({ price }) => price !== '')
            .map(({ label, price, unit }) => (
              <View key={label} style={tw`flex-row justify-between gap-4`}>
                <Typography type="Small-Regular" color="black50" containerStyle="shrink">
                  {label}
                </Typography>
                <Typography type="Small-Semibold">
                  {toIDR(digitsOf(price), true) + (unit ? ` / ${unit}` : '')}
                </Typography>
              </View>
            ))}
        </View>
      )}
      {hasPrice && isSlot && (
        <View style={tw`mt-2 gap-4`}>
          <View style={tw`flex-row items-center gap-2 rounded-2 bg-yellow10 px-3 py-2`}>
            <IcInfo width={16} height={16} />
            <Typography type="xSmall-Regular" containerStyle="shrink">
              {`${t('note_price_per_slot')} `}
              <Text style={tw`font-poppinsSemibold`}>{t('active').toLowerCase()}</Text>
            </Typography>
          </View>
          <View style={tw`flex-row justify-between gap-0.5`}>
            {weekdays.map(({ id, short, name }) => (
              <DayCell
                key={id}
                title={t(short)}
                accessibilityLabel={t(name)}
                active={props.listDay.includes(id)}
                selected={id === props.selected}
                disabled={!props.listDay.includes(id)}
                onPress={() => props.onChangeDate(id)}
              />
            ))}
          </View>
          {props.children}
        </View>
      )}
    </View>
  )
}
