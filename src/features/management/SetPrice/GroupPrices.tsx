import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { Typography } from '@/widgets/text/Typography'
import { boxText } from '../prices/edit'
import type { PriceEdit } from '../prices/records'
import { priceHeading, TierList } from '../prices/TierList'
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
  const isExclusive = edit.type === 'group_private'
  return (
    <PriceFrame
      edit={edit}
      isPerSlot={isPerSlot}
      onChangeToggle={group.togglePerSlot}
      onSave={group.save}
      slots={days.map(({ id, group: tiers }) => (
        <SlotDay key={id} day={id}>
          {tiers.map(({ label, from, slot }) => (
            <View key={label} {...groupLabel(label)} style={tw`w-full gap-3`}>
              <Typography type="Small-Semibold">{label}</Typography>
              <SlotRow>
                {slot.map((each) => (
                  <SlotBox key={each.slot_id} slot={each} timezone={edit.dataPrice?.timezone}>
                    <ChangeRegularPriceCell
                      label={priceHeading(isExclusive)}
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
      <TierList
        rows={rows}
        guests={`${t('number_of_guest')} (100 ${t('max')})`}
        isExclusive={isExclusive}
        more={t('add_group_price')}
        error={error}
        disabled={isPerSlot}
        onType={group.type}
        onRemove={group.remove}
        onAdd={group.add}
      />
    </PriceFrame>
  )
}
