import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { RadioRowNew } from '@/widgets/choices/RadioRowNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { InputPercentageNew } from '@/widgets/inputs/InputPercentageNew'
import { InputPriceNew } from '@/widgets/inputs/InputPriceNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { Typography } from '@/widgets/text/Typography'
import { SlotGroup } from '../discount/SlotGroups'
import { getDataDiscountDisplay } from '../discount/selection'
import { Card } from '../form/Card'
import { SaveFooter } from '../form/SaveFooter'
import { SwitchLine } from '../form/SwitchLine'
import { VouchersPlaceholder } from '../voucher/VouchersPlaceholder'
import { useSetDiscount } from './useSetDiscount'

/** Sets the amount of a direct discount, and the tickets, days and slots that it applies to. */
export default function SetDiscount({ route }: ScreenProps<typeof name.SET_DISCOUNT>) {
  const discount = useSetDiscount(route)
  const { form, change, tickets, isAllDayTicketSlot } = discount
  const groups = getDataDiscountDisplay(discount) ?? []
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`gap-4 p-5`}
      ListFooterComponent={
        discount.loading.isLoaded && <SaveFooter disabled={!discount.canSave} onPress={discount.save} />
      }
    >
      <Loaded of={discount.loading} placeholder={<VouchersPlaceholder />}>
        <View style={tw`rounded-4 bg-blue10 p-4`}>
          <SwitchLine
            label="activate_discount_on_all_days_ticket_slots"
            value={isAllDayTicketSlot}
            onChange={discount.toggleEverything}
          />
        </View>
        <Card
          title={t('label_choose_ticket')}
          onPressChange={!isAllDayTicketSlot && tickets.length ? discount.openTickets : undefined}
        >
          <SwitchLine
            label="activate_discount_on_all_tickets"
            value={discount.hasAllTickets}
            disabled={isAllDayTicketSlot}
            onChange={discount.toggleTickets}
          />
          <View style={tw`mt-3`}>
            {tickets.length ? (
              <View style={tw`rounded-3 bg-blue10 p-3`}>
                <Typography type="xSmall-Regular">
                  {tickets.map(({ label }) => t(label)).join(', ')}
                </Typography>
              </View>
            ) : (
              <SelectBoxNew placeholder={t('select_by_ticket')} onPress={discount.openTickets} />
            )}
          </View>
        </Card>
        <Card
          title={t('select_day_and_slot')}
          onPressChange={!isAllDayTicketSlot && groups.length ? discount.openSlots : undefined}
        >
          <SwitchLine
            label="activate_discount_on_all_day_and_slot"
            value={discount.isAllDaySlotChecked}
            disabled={isAllDayTicketSlot || !tickets.length}
            onChange={discount.toggleSlots}
          />
          <View style={tw`mt-3 gap-2`}>
            {groups.map((group) => (
              <View key={group.label} style={tw`rounded-3 bg-blue10 p-3`}>
                <SlotGroup group={group} />
              </View>
            ))}
            {!groups.length && (
              <SelectBoxNew
                placeholder={t('select_by_day_and_slot')}
                disabled={!tickets.length}
                onPress={discount.openSlots}
              />
            )}
          </View>
        </Card>
        <Card title={t('promo_discount_type')}>
          <RadioRowNew
            labels={[tCA('fixed_cut'), tCA('percentage')]}
            value={form.discount_type === 'Fixed' ? 0 : 1}
            onSelect={discount.setType}
          />
          <View style={tw`mt-4 gap-3`}>
            {form.discount_type === 'Fixed' ? (
              <InputPriceNew
                key="price"
                accessibilityLabel={tCA('fixed_cut')}
                value={form.discount_amount}
                onChangeText={(discount_amount) => change({ discount_amount })}
              />
            ) : (
              <>
                <InputPercentageNew
                  accessibilityLabel={tCA('percentage')}
                  value={form.discount_amount}
                  onChangeText={(discount_amount) => change({ discount_amount })}
                />
                <InputPriceNew
                  placeholder={tCA('max_piece')}
                  value={form.maximum_discount}
                  onChangeText={(maximum_discount) => change({ maximum_discount })}
                />
              </>
            )}
          </View>
        </Card>
      </Loaded>
    </ContainerScrollViewWrap>
  )
}
