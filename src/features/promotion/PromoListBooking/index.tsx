import { View } from 'react-native'
import type { Voucher } from '@/features/booking/voucher/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { NoVouchers } from '../voucher/NoVouchers'
import { VouchersPlaceholder } from '../voucher/VouchersPlaceholder'
import { CardPromoBookingCell } from './CardPromoBookingCell'
import { PromoCodeInput } from './PromoCodeInput'
import { usePromoListBooking } from './usePromoListBooking'

/** The vouchers that fit an order, those that don't, and a field for a promo code. */
export default function PromoListBooking({ route }: ScreenProps<typeof name.PROMO_LIST_BOOKING>) {
  const screen = usePromoListBooking(route.params)
  const { marked, load } = screen
  const { tCA } = translator
  const section = (title: string, vouchers: Voucher[], canUse: boolean) =>
    vouchers.length ? [title, ...vouchers.map((voucher) => ({ voucher, canUse }))] : []
  return (
    <ContainerFlatListWrap
      safeAreaViewStyle={tw`bg-white`}
      disableKeyboardListener
      ListHeaderComponent={<PromoCodeInput {...screen.code} />}
      ListFooterComponent={
        !screen.code.text && (
          <FooterBar wraps>
            <View style={tw`grow basis-24`}>
              <Typography type="xSmall-Regular" color="black40">
                {tCA('you_save')}
              </Typography>
              <Typography type="Small-Semibold" numberOfLines={2} accessibilityLiveRegion="polite">
                {marked?.discount_amount_format ?? '-'}
              </Typography>
            </View>
            <Button
              text={tCA(screen.hasApplied && !marked ? 'booking_without_promo' : 'use_promo')}
              disabled={!screen.hasApplied && !marked}
              onPress={screen.confirm}
            />
          </FooterBar>
        )
      }
      data={[
        ...section(tCA('select_promo'), screen.usable, true),
        ...section(tCA('promo_cannot_be_used'), screen.unusable, false),
      ]}
      keyExtractor={(row) => (typeof row === 'string' ? row : String(row.voucher.coupon_id))}
      isLoading={load.isLoading && load.isLoaded}
      onRefresh={screen.refresh}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <Typography type="Body-Semibold" role="heading" containerStyle="pb-3 pt-2">
            {item}
          </Typography>
        ) : (
          <CardPromoBookingCell {...item} onPress={() => screen.toggle(item.voucher)} />
        )
      }
      flatListProps={{
        getItemType: ([row]) => typeof row,
        ListEmptyComponent: (
          <Loaded of={load} placeholder={<VouchersPlaceholder />}>
            <NoVouchers />
          </Loaded>
        ),
      }}
    />
  )
}
