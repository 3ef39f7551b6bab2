import { View } from 'react-native'
import { IcPlusCircle } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { LabelPlaceCell, TouchableOpacity, Typography } from '../../../widgets'
import { PriceGroupCell } from '../parts/PriceGroupCell'
import { boxText } from '../prices/edit'
import type { PriceEdit } from '../prices/records'
import { ChangeRegularPriceCell } from './ChangeRegularPriceCell'
import { PriceFrame } from './PriceFrame'
import { SlotBox, SlotDay, SlotRow } from './SlotDay'
import { useGroupPrices } from './useGroupPrices'

const texts = {
  group: ['label_group_regular_price', 'desc_group_regular_price'],
  group_private: ['label_exclusive_group_regular_price', 'desc_exclusive_group_regular_price'],
} as const

export function GroupPrices(edit: PriceEdit) {
  const { rows, days, isPerSlot, error, ...group } = useGroupPrices(edit)
  const [title, description] = texts[edit.type as keyof typeof texts]
  const { t } = translator
  return (
    <PriceFrame
      edit={edit}
      isPerSlot={isPerSlot}
      onChangeToggle={group.togglePerSlot}
      onSave={group.save}
      slots={days.map(({ id, group: tiers }) => (
        <SlotDay key={id} day={id}>
          {tiers.map(({ label, from, slot }) => (
            <View key={label} style={tw`w-full gap-3`}>
              <Typography type="Small-Semibold">{label}</Typography>
              <SlotRow>
                {slot.map((each) => (
                  <SlotBox key={each.slot_id} slot={each} timezone={edit.dataPrice?.timezone}>
                    <ChangeRegularPriceCell
                      label={t('ticket_price')}
                      value={boxText(each.price)}
                      onChangeText={(text) => group.typeInSlot(each.slot_id, from, text)}
                    />
                  </SlotBox>
                ))}
              </SlotRow>
            </View>
          ))}
        </SlotDay>
      ))}
    >
      <View>
        <LabelPlaceCell title={t(title)} />
        <Typography type="xSmall-Regular" color="black40" style="leading-[18px]">
          {t(description)}
        </Typography>
      </View>
      <View>
        <View style={tw`mb-2 flex-row flex-wrap items-end`}>
          <Typography type="xSmall-Regular" containerStyle="mr-3 w-[130px]">
            {`${t('number_of_guest')} (100 ${t('max')})`}
          </Typography>
          <Typography type="xSmall-Regular" containerStyle="grow basis-[150px]">
            {t('price_per_guest')}
          </Typography>
        </View>
        {rows.map(({ from, to, price }, i) => (
          <PriceGroupCell
            key={i}
            index={i}
            min={from}
            max={to}
            price={price}
            error={error}
            disabled={isPerSlot}
            onChangeMin={(text) => group.type(i, 'from', text)}
            onChangeMax={(text) => group.type(i, 'to', text)}
            onChangePrice={(text) => group.type(i, 'price', text)}
            onDeletePrice={() => group.remove(i)}
          />
        ))}
        <TouchableOpacity
          style={tw`self-start`}
          disabled={isPerSlot}
          boxProps={{ style: tw.style('min-h-11 flex-row items-center gap-2', isPerSlot && 'opacity-40') }}
          onPress={group.add}
        >
          <IcPlusCircle width={20} height={20} />
          <Typography type="Small-Semibold" color="blue50">
            {t('add_group_price')}
          </Typography>
        </TouchableOpacity>
      </View>
    </PriceFrame>
  )
}
