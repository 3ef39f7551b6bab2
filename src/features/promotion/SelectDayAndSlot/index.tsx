import { memo } from 'react'
import { ScrollView, View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { DayCell } from '@/widgets/cells/DayCell'
import { CheckboxNew } from '@/widgets/choices/CheckboxNew'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Typography } from '@/widgets/text/Typography'
import type { PromoSlot } from '../business/records'
import { PickerFooter } from '../discount/PickerFooter'
import { DATA_DAYS } from '../discount/selection'
import { useSelectDayAndSlot } from './useSelectDayAndSlot'

/** Lets the business choose the slots that a discount applies to, weekday by weekday. */
export default function SelectDayAndSlot({ route }: ScreenProps<typeof name.SELECT_DAY_AND_SLOT>) {
  const picker = useSelectDayAndSlot(route)
  const { guestsToday } = picker
  const { t, tCA } = translator
  return (
    <ContainerSafeAreaViewWrap>
      <View style={tw`gap-4 px-5 pb-2 pt-4`}>
        <Typography type="Small-Semibold">{t('select_day_to_be_discount')}</Typography>
        <View style={tw`flex-row justify-between gap-0.5`}>
          {DATA_DAYS.map(({ id, label, title }) => {
            const { isShown, isOffered, hasChoice } = picker.dayState(id)
            return (
              <View key={id} style={tw`min-h-13 w-8 shrink items-center gap-1`}>
                <DayCell
                  title={t(label)}
                  accessibilityLabel={t(title)}
                  disabled={!isOffered}
                  selected={isOffered && (isShown || hasChoice)}
                  active={isOffered}
                  onPress={() => picker.showDay(id)}
                />
                {isShown && (
                  // Wider than its column, so that a long name doesn't move the days.
                  <Typography
                    type="xSmall-Regular"
                    color="blue50"
                    style="text-center"
                    containerStyle="self-stretch -mx-8"
                  >
                    {t(title)}
                  </Typography>
                )}
              </View>
            )
          })}
        </View>
      </View>
      <ScrollView contentContainerStyle={tw`px-5 pb-6`}>
        {picker.sections.map((section) => {
          const Chevron = section.isOpen ? IcChevronUp : IcChevronDown
          return (
            <View key={section.kind} style={tw`border-b border-black20 py-2`}>
              <TouchableOpacity
                aria-expanded={section.isOpen}
                boxProps={{ style: tw`min-h-11 flex-row items-center justify-between` }}
                onPress={section.toggle}
              >
                <Typography type="Body-Semibold" containerStyle="shrink">
                  {`${tCA('choose_slot')} ${section.title}`}
                </Typography>
                <Chevron width={24} height={24} />
              </TouchableOpacity>
              {section.isOpen && (
                <>
                  {section.kind === 'individu' && (
                    <>
                      <Typography type="xSmall-Regular" color="black40">
                        {t('select_slot_and_type_of_guest_tobe_discount')}
                      </Typography>
                      <View style={tw`flex-row gap-6`}>
                        <CheckBoxCell
                          title={tCA('adult')}
                          active={guestsToday?.adult}
                          onPress={() => picker.toggleGuest('adult')}
                        />
                        {route.params.isChildAvailable && (
                          <CheckBoxCell
                            title={tCA('child')}
                            active={guestsToday?.child}
                            onPress={() => picker.toggleGuest('child')}
                          />
                        )}
                      </View>
                    </>
                  )}
                  <CheckBoxCell
                    title={tCA('select_all_slots')}
                    active={section.hasAll}
                    onPress={section.toggleAll}
                  />
                  {section.slots.map(({ key, slot, isChosen, toggle }) => {
                    const label = `Slot ${slot.slot}${section.kind === 'individu' ? '' : ` - ${section.title}`}`
                    return (
                      <View key={key} style={tw`flex-row items-center gap-3 py-1.5`}>
                        <CheckboxNew value={isChosen} accessibilityLabel={label} onChange={toggle} />
                        <SlotBox label={label} slot={slot} />
                      </View>
                    )
                  })}
                </>
              )}
            </View>
          )
        })}
      </ScrollView>
      <PickerFooter count={picker.count} onSave={picker.save} />
    </ContainerSafeAreaViewWrap>
  )
}

/** Memoised, so that ticking one slot doesn't render the others again. */
const SlotBox = memo(({ label, slot }: { label: string; slot: PromoSlot }) => {
  const { t, tCA } = translator
  const { price_adult_format, price_child_format, tier_price = [] } = slot
  const each = (price?: string) => price && `${price}/${t('label_person').toLowerCase()}`
  const prices = [
    [tCA('adult'), each(price_adult_format)],
    [tCA('child'), each(price_child_format)],
    ...tier_price.map(({ from_qty, to_qty, price_format }) => [
      `${tCA('group')} ${from_qty}-${to_qty} ${t('visitor')}`,
      price_format,
    ]),
  ]
  return (
    <View style={tw`flex-1 gap-1 rounded-3 border border-black20 p-3`}>
      <Line isStrong texts={[label, `${slot.open_time} - ${slot.close_time} (${slot.timezone})`]} />
      {prices.map(([name, price]) => price && <Line key={name} texts={[name!, price]} />)}
    </View>
  )
})

const Line = ({ texts: [start, end], isStrong }: { texts: [string, string]; isStrong?: boolean }) => (
  <View style={tw`flex-row flex-wrap justify-between gap-x-3`}>
    <Typography type={isStrong ? 'xSmall-Semibold' : 'xSmall-Regular'}>{start}</Typography>
    <Typography type="xSmall-Regular" color={isStrong ? 'black40' : 'black60'}>
      {end}
    </Typography>
  </View>
)
