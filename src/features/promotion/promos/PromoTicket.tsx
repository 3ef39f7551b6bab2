import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcThreeDots } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { TicketPart, TicketPerforation } from '@/widgets/cells/TicketCard'
import { Typography } from '@/widgets/text/Typography'
import type { PromoStatus } from '../business/records'

export type PromoRow = [label: string, value: string | number]

interface Props {
  name: string
  status: PromoStatus
  /** Below the name. */
  about?: ReactNode
  rows: PromoRow[]
  onPressSettings(): void
  /** Below the rows. */
  children?: ReactNode
}

/** What the cards of a business's discounts and vouchers share. */
export const PromoTicket = ({ name, status, about, rows, onPressSettings, children }: Props) => (
  <View style={tw`mb-4`}>
    <TicketPart end="top">
      <View style={tw`flex-row items-start gap-3`}>
        <Typography
          type="Body"
          color={status === 'Active' ? 'black60' : 'black30'}
          numberOfLines={2}
          containerStyle="flex-1"
        >
          {name}
        </Typography>
        <TouchableOpacity
          accessibilityLabel={`${translator.t('setting')} ${name}`}
          hitSlop={13}
          onPress={onPressSettings}
        >
          <IcThreeDots width={18} height={18} stroke={colors.black40} />
        </TouchableOpacity>
      </View>
      {about}
    </TicketPart>
    <TicketPerforation dashes="black20" />
    <TicketPart end="bottom">
      {rows.map(([label, value]) => (
        <View key={label} style={tw`flex-row py-1`}>
          <Typography type="xSmall-Regular" color="black40" containerStyle="w-[42%]">
            {label}
          </Typography>
          <Typography type="xSmall-Regular" color="black40">
            {' : '}
          </Typography>
          <Typography type="xSmall-Semibold" numberOfLines={2} containerStyle="flex-1">
            {String(value)}
          </Typography>
        </View>
      ))}
      {children}
    </TicketPart>
  </View>
)
