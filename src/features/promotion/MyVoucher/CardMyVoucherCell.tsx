import { View } from 'react-native'
import type { Voucher } from '@/features/booking/voucher/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { TicketPart, TicketPerforation } from '@/widgets/cells/TicketCard'
import { Typography } from '@/widgets/text/Typography'
import { VoucherBadge, VoucherSummary } from '../voucher/VoucherSummary'

const blue = { ground: 'blue50', edge: 'blue50' } as const

export const CardMyVoucherCell = ({ voucher }: { voucher: Voucher }) => (
  <TouchableOpacity
    style={tw`mb-4`}
    onPress={() => service.push(name.VOUCHER_DETAIL, { coupon_id: voucher.coupon_id })}
  >
    <TicketPart end="top" {...blue}>
      <VoucherSummary voucher={voucher} />
    </TicketPart>
    <View style={tw`z-10`}>
      <TicketPerforation {...blue} next="white" edge="outline" />
      <VoucherBadge style="-top-[18px] right-6" />
    </View>
    <TicketPart end="bottom">
      <Typography type="xSmall-Regular" color="black40" containerStyle="pr-20">
        {`${translator.tCA('valid_until')} : ${voucher.to_date || '-'}`}
      </Typography>
    </TicketPart>
  </TouchableOpacity>
)
