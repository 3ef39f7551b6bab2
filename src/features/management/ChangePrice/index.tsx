import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import { isOn } from '../experience/switches'
import { unitOf } from '../prices/pricedSlots'
import type { PriceScreenParams, TicketKind } from '../prices/records'
import { Agreement } from '../terms/Agreement'
import { ChangePricePanel } from './ChangePricePanel'
import { GroupSlots, IndividualSlots } from './SlotPriceCell'
import { useChangePrice } from './useChangePrice'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CHANGE_SLOT_PRICE]: PriceScreenParams
  }
}

/** All ticket prices of an existing experience. */
export default function ChangePrice({ route }: ScreenProps<typeof name.CHANGE_SLOT_PRICE>) {
  const { prices, days, choose, edit, ...change } = useChangePrice(route.params)
  const { timezone, personal } = route.params.dataPrice
  const { t } = translator
  const card = (type: TicketKind) => ({
    type,
    listDay: personal.listDay,
    selected: days[type],
    onChangeDate: (day: number) => choose(type, day),
    onEdit: () => edit(type),
  })
  const of = <Day extends { id: number }>(list: Day[], type: TicketKind) =>
    list.find(({ id }) => id === days[type])
  return (
    <FormScreen
      scrollViewStyle={tw`gap-4`}
      button={{ text: t('save'), disabled: !change.isAgreed, isLoading: change.isBusy, onPress: change.save }}
    >
      <Typography type="Body-Semibold" role="heading">
        {t('label_setup_price')}
      </Typography>
      <ChangePricePanel
        {...card('personal')}
        label={`${t('individual_ticket')} (1 ${t('guest')})`}
        desc={t('desc_individual_ticket')}
        rows={
          prices.reguler_price_adult === ''
            ? []
            : [
                { label: t('adult'), price: prices.reguler_price_adult },
                { label: t('child'), price: prices.reguler_price_child },
              ]
        }
        isSlot={isOn(prices.set_price_per_slot_individu)}
      >
        <IndividualSlots slots={of(prices.slot_individu, 'personal')?.slot} timezone={timezone} />
      </ChangePricePanel>
      <ChangePricePanel
        {...card('group')}
        label={t('group_ticket')}
        desc={t('desc_group_ticket')}
        tiers={prices.base_group_price}
        isSlot={isOn(prices.set_price_per_slot_group)}
      >
        <GroupSlots
          tiers={of(prices.slot_group, 'group')?.group}
          timezone={timezone}
          unit={unitOf('group')}
        />
      </ChangePricePanel>
      <ChangePricePanel
        {...card('group_private')}
        label={t('exclusive_group_ticket')}
        desc={t('desc_exclusive_group_ticket')}
        tiers={prices.base_private_group_price}
        isSlot={isOn(prices.set_price_per_slot_private_group)}
      >
        <GroupSlots
          tiers={of(prices.slot_group_private, 'group_private')?.group}
          timezone={timezone}
          unit={unitOf('group_private')}
        />
      </ChangePricePanel>
      <View style={tw`border-t border-black20 pt-4`}>
        <Agreement
          lead={t('by_checking_this_box_i_agree')}
          terms={t('kelvaro_ticket_price_tnc')}
          isAgreed={change.isAgreed}
          onChange={change.setAgreed}
        />
      </View>
    </FormScreen>
  )
}
