import { View } from 'react-native'
import { IcChattingBlue } from '@/asset/icons/menus'
import type { MerchantOrder } from '@/features/booking/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { type ColorName, tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { Typography } from '@/widgets/text/Typography'
import { CardAction } from './CardAction'
import { Face } from './CustomerOrderPreviewCell'

interface Props {
  data: MerchantOrder
  onPressConfirmation?(): void
  isConfirming?: boolean
}

const statusColors: Record<string, ColorName> = {
  complete_payment: 'yellow60',
  complain: 'red50',
  cancel: 'black40',
  ongoing: 'black40',
}

/** An order in the business's list, with buttons for what the business can do with it. */
export function CardOrderListPanel({ data, onPressConfirmation, isConfirming }: Props) {
  const { booking_id, status, customer, experience, complain_id, service_id } = data
  const { t, tCA, fromServer } = translator
  return (
    <View
      {...groupLabel(`${customer.name}, ${experience.name}`)}
      style={tw`mb-3 gap-3 rounded-4 border border-outline bg-white p-4`}
    >
      <View style={tw`flex-row flex-wrap items-start justify-between gap-x-3`}>
        <Typography
          type="xSmall-Semibold"
          color={statusColors[status] ?? 'green60'}
          numberOfLines={1}
          containerStyle="shrink"
        >
          {fromServer(data.status_name)}
        </Typography>
        <Typography type="xSmall-Regular" color="black40" numberOfLines={2}>
          {fromServer(data.created_at_format)}
        </Typography>
      </View>
      <View style={tw`flex-row items-center gap-4`}>
        <Face source={customer.avatar} />
        <View style={tw`flex-1 gap-1`}>
          <Typography type="Small-Semibold" numberOfLines={1}>
            {fromServer(customer.name)}
          </Typography>
          <Typography type="xSmall-Regular" numberOfLines={2}>
            {experience.name}
          </Typography>
          <Typography type="xSmall-Regular" color="black40">
            {`Slot: ${data.book_date_format}`.replace(/, (?=\d\d[:.])/, ',\n')}
          </Typography>
        </View>
      </View>
      <View style={tw`flex-row flex-wrap gap-2.5`}>
        <CardAction
          onlyBorder
          text={tCA('see_details')}
          onPress={() => service.push(name.ORDER_DETAIL, { orderId: booking_id })}
        />
        {status === 'complete_payment' && (
          <CardAction
            text={tCA('confirmation')}
            isLoading={isConfirming}
            onPress={() => onPressConfirmation?.()}
          />
        )}
        {status === 'complain' && (
          <CardAction
            text={tCA('see_complain')}
            onPress={() => service.push(name.COMPLAINT_DETAIL, { complaintId: complain_id! })}
          />
        )}
      </View>
      {service_id !== 0 && (
        <ButtonNew
          mode="ghost"
          style="px-2 py-2.5"
          leftIcon={<IcChattingBlue width={20} height={20} />}
          onPress={() => service.push(name.HELP_SERVICE, { service_id, role: 'merchant' })}
        >
          {t('discuss_with_kelvaro_cs')}
        </ButtonNew>
      )}
    </View>
  )
}
