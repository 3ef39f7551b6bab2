import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { DashedLine } from '@/widgets/base/DashedLine'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { Typography } from '@/widgets/text/Typography'
import { boxText } from '../prices/edit'
import type { PriceEdit } from '../prices/records'
import { ChangeRegularPriceCell } from './ChangeRegularPriceCell'
import { OptionTicketCell } from './OptionTicketCell'
import { PriceFrame } from './PriceFrame'
import { SlotBox, SlotDay } from './SlotDay'
import { useIndividualPrices } from './useIndividualPrices'

const names = { all: 'one_price_for_all_tickets', adult: 'adult', child: 'child' } as const

export function IndividualPrices(edit: PriceEdit) {
  const individual = useIndividualPrices(edit)
  const { ticked, options, errors, isPerSlot } = individual
  const { t } = translator
  const option = (
    label: 'one_price_for_all_tickets' | 'adult_ticket' | 'child_ticket',
    key: (typeof options)[number],
  ) => <OptionTicketCell label={t(label)} selected={ticked[key]} onSelected={() => individual.toggle(key)} />
  return (
    <PriceFrame
      edit={edit}
      isPerSlot={isPerSlot}
      onChangeToggle={individual.togglePerSlot}
      onSave={individual.save}
      slots={individual.days.map(({ id, slot }) => (
        <SlotDay key={id} day={id}>
          {slot.map((each) => (
            <SlotBox key={each.slot_id} slot={each} timezone={edit.dataPrice?.timezone}>
              {options
                .filter((kind) => kind !== 'all')
                .map((kind) => (
                  <ChangeRegularPriceCell
                    key={kind}
                    label={t(names[kind])}
                    value={boxText(each[`reguler_price_${kind}`])}
                    error={errors[kind]}
                    onChangeText={(text) => individual.typeInSlot(each.slot_id, kind, text)}
                  />
                ))}
            </SlotBox>
          ))}
        </SlotDay>
      ))}
    >
      {!isPerSlot && (
        <View>
          <LabelPlaceCell title={t('ticket_options')} />
          <View style={tw`rounded-3 border border-black20 px-4 py-1`}>
            {option('one_price_for_all_tickets', 'all')}
            <DashedLine />
            {option('adult_ticket', 'adult')}
            {option('child_ticket', 'child')}
          </View>
          {!options.length && !!errors.all && (
            <Typography type="xSmall-Regular" color="redError" containerStyle="mt-1" role="alert">
              {errors.all}
            </Typography>
          )}
        </View>
      )}
      <View style={tw`gap-3`}>
        <View>
          <LabelPlaceCell title={`${t('individual_ticket')} (1 ${t('guest')})`} />
          <Typography type="xSmall-Regular" color="black40" style="leading-[18px]">
            {t('desc_free_price')}
          </Typography>
        </View>
        {options.map((kind) => (
          <ChangeRegularPriceCell
            key={kind}
            label={t(names[kind])}
            value={individual.prices[kind]}
            error={errors[kind]}
            disabled={isPerSlot}
            onChangeText={(text) => individual.type(kind, text)}
          />
        ))}
      </View>
    </PriceFrame>
  )
}
