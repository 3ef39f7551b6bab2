import { type ReactNode, useRef } from 'react'
import { View } from 'react-native'
import { IcClose2 } from '@/asset/icons/actions'
import { IcMapPin } from '@/asset/icons/places'
import { FieldsPlaceholder } from '@/features/business/account/FieldsPlaceholder'
import { type TextKey, translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { groupLabel } from '@/widgets/base/groupLabel'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { FilterByExperienceIdSheet } from '@/widgets/sheets/FilterByExperienceIdSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { StepHeader } from '../broadcast/StepHeader'
import { CalenderPickerInput } from './CalenderPickerInput'
import { SlotExperiencePanel } from './SlotExperiencePanel'
import { useBroadcastStep1 } from './useBroadcastStep1'

/** Who gets a broadcast: the guests of the chosen days, experiences and slots. */
export default function BroadcastStep1({ route }: ScreenProps<typeof name.BROADCAST_STEP_1>) {
  const form = useBroadcastStep1(route)
  const { chosen, choices, slots, opening } = form
  const sheet = useRef<SheetHandle>(null)
  const { t, tCA } = translator
  const fields = (
    <>
      <Section title="chooseDate">
        <View style={tw`flex-row flex-wrap gap-3`}>
          <Day label="start_date">
            <CalenderPickerInput value={form.from} onChange={form.setFrom} />
          </Day>
          <Day label="end_date">
            <CalenderPickerInput value={form.to} minDate={form.from} onChange={form.setTo} />
          </Day>
        </View>
      </Section>
      <Section title="choose_business">
        <SelectBoxNew
          leftIcon={<IcMapPin width={20} height={20} />}
          type="Small-Regular"
          placeholder={t('choose_business')}
          onPress={() => sheet.current?._onOpen()}
        />
        <View style={tw`flex-row flex-wrap gap-2`}>
          {chosen.map((entry) => (
            <TouchableOpacity
              key={entry.experience_id}
              accessibilityLabel={`${t('delete')} ${entry.name}`}
              style={tw`max-w-full rounded-full border border-blue50`}
              boxProps={{ style: tw`min-h-11 flex-row items-center gap-2 px-4` }}
              onPress={() => form.remove(entry)}
            >
              <Typography type="xSmall-Regular" numberOfLines={1} containerStyle="shrink">
                {entry.name}
              </Typography>
              <IcClose2 width={12} height={12} />
            </TouchableOpacity>
          ))}
        </View>
      </Section>
      <Section title="choose_slot">
        {!choices.length && !slots.isLoading && !slots.hasFailed && (
          <Typography type="Small-Regular" color="black40">
            {t('choose_slot_desc')}
          </Typography>
        )}
        {choices.map((choice) => (
          <SlotExperiencePanel
            key={choice.experience_id}
            choice={choice}
            onPress={(row) => form.tick(choice, row)}
          />
        ))}
        {slots.isLoading && <ActivityIndicator unFull />}
        {slots.hasFailed && <LoadFailed onRetry={slots.retry} />}
      </Section>
      <DoubleTapShield key={chosen.length} />
    </>
  )
  return (
    <>
      <FormScreen
        ListHeaderComponent={<StepHeader step={1} />}
        button={{ text: tCA('go_on'), disabled: !form.canGoOn, onPress: form.goOn }}
        scrollViewStyle={tw`gap-8`}
      >
        {opening ? (
          <Loaded of={opening} placeholder={<FieldsPlaceholder count={3} />}>
            {fields}
          </Loaded>
        ) : (
          fields
        )}
      </FormScreen>
      <FilterByExperienceIdSheet ref={sheet} list={form.offered} onSubmit={form.add} />
    </>
  )
}

const Section = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <View style={tw`gap-3`}>
    <Typography type="Body-Semibold" role="heading">
      {translator.t(title)}
    </Typography>
    {children}
  </View>
)

const Day = ({ label, children }: { label: TextKey; children: ReactNode }) => (
  <View {...groupLabel(translator.t(label))} style={[tw`grow gap-2`, { flexBasis: 150 }]}>
    <Typography type="xSmall-Regular" color="black40">
      {translator.t(label)}
    </Typography>
    {children}
  </View>
)
