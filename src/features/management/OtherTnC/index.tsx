import { type ReactNode, useRef, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { IcClose2, IcPlusCircle } from '@/asset/icons/actions'
import { IcPerson } from '@/asset/icons/people'
import { IcTime } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { digitsOf, groupThousands } from '@/utilities/money'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { SwitchNew } from '@/widgets/choices/SwitchNew'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { AmountBox } from '../prices/AmountBox'
import { SelectedLimitBookingSheet } from '../slots/SelectedLimitBookingSheet'
import { cancellationLimits, daysOf, partialLimits, rescheduleLimits } from '../terms/record'
import { RescheduleLimit } from './RescheduleLimit'
import { type TermsRoute, useTerms } from './useTerms'

/** Who may come to an experience, and what guests get when they cancel or reschedule. */
export default function OtherTnC({ route }: { route: TermsRoute }) {
  const { terms, change, full, partial, ...more } = useTerms(route)
  // The switch only enables the box for the fee: a fee in it is saved either way.
  const [hasFee, setHasFee] = useState(true)
  const fullSheet = useRef<SheetHandle>(null)
  const partialSheet = useRef<SheetHandle>(null)
  const rescheduleSheet = useRef<SheetHandle>(null)
  const { t, count } = translator
  const limits = cancellationLimits()
  const limitName = (limit: string) => limits.find(({ id }) => id === limit)?.name ?? limit

  const { max_reschedule_time, rescheduleLimitName, reschedule_fee } = terms
  const isOther = max_reschedule_time === 'other'
  // "Other" was tapped, but no number of days was given.
  const isOpen = isOther && rescheduleLimitName === t('other')
  const rescheduleLimit = isOther ? count(daysOf(rescheduleLimitName), 'day2') : rescheduleLimitName

  return (
    <>
      <FormScreen
        scrollViewStyle={tw`gap-6`}
        button={{ text: t('save'), disabled: !more.isComplete, onPress: more.onSave }}
      >
        <Section title={t('label_guest_term')} desc={t('desc_guest_term')}>
          <CheckBoxCell title={t('checkbox_all_age')} active={more.isAllAges} onPress={more.toggleAllAges} />
          {!more.isAllAges && (
            <View style={tw`my-2 flex-row items-center gap-3`}>
              <IcPerson />
              <AmountBox
                label={t('minimum_age')}
                placeholder="min"
                value={terms.minimum_age}
                onChangeText={(minimum_age) => change({ minimum_age })}
                style="flex-1 rounded-3"
              />
              <Typography type="Small-Regular">-</Typography>
              <AmountBox
                label={t('maximum_age')}
                placeholder="maks"
                value={terms.maximum_age}
                onChangeText={(maximum_age) => change({ maximum_age })}
                style="flex-1 rounded-3"
              />
            </View>
          )}
          {more.hasRequirements ? (
            <View style={tw`mt-2 flex-row items-center`}>
              <InputTextNew<string>
                label={t('label_special_requirements')}
                placeholder={t('placeholder_special_requirements')}
                value={terms.special_requirements}
                onChangeText={(special_requirements) => change({ special_requirements })}
                autoCapitalize="sentences"
                multiline
                minHeight={112}
                withMaximize
                containerStyle="flex-1"
              />
              <TouchableOpacity
                accessibilityLabel={`${t('delete')}: ${t('label_special_requirements')}`}
                style={tw`-mr-3`}
                boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
                onPress={more.removeRequirements}
              >
                <IcClose2 width={16} height={16} />
              </TouchableOpacity>
            </View>
          ) : (
            <TouchableOpacity
              style={tw`self-start`}
              boxProps={{ style: tw`min-h-11 flex-row items-center gap-3` }}
              onPress={more.addRequirements}
            >
              <IcPlusCircle width={20} height={20} />
              <Typography type="Small-Semibold" color="blue50" containerStyle="shrink">
                {t('label_add_other_term')}
              </Typography>
            </TouchableOpacity>
          )}
        </Section>

        <Section title={t('label_canceled')} desc={t('desc_canceled')}>
          <Policies
            title={t('label_canceled')}
            value={terms.use_cancellation_policy}
            labels={[t('label_canceled_option_1'), t('label_canceled_option_2')]}
            onSelect={[more.refuseRefunds, () => change({ use_cancellation_policy: 1 })]}
          />
          {terms.use_cancellation_policy === 1 && (
            <View style={tw`mt-2 gap-4`}>
              <Tier
                number={1}
                limit={limitName(full.limit)}
                onPressLimit={() => fullSheet.current?._onOpen()}
              >
                <View style={tw`min-h-11 justify-center rounded-3 bg-black10 px-3 py-1`}>
                  <Typography type="Small-Regular">{t('full')}</Typography>
                </View>
              </Tier>
              <Tier
                number={2}
                limit={limitName(partial.limit)}
                disabled={!full.limit}
                onPressLimit={() => partialSheet.current?._onOpen()}
              >
                <AmountBox
                  label={`${t('refund')} (%)`}
                  isPercent
                  style="rounded-3 px-3"
                  value={partial.percent}
                  maxLength={3}
                  onChangeText={(percent) => more.changePartial({ percent })}
                />
              </Tier>
            </View>
          )}
        </Section>

        <Section title={t('reschedule_policy')} desc={t('desc_reschedule')}>
          <Policies
            title={t('reschedule_policy')}
            value={terms.reschedule_policy}
            labels={[t('no_reschedule_policy'), t('special_rescheduling_policy')]}
            onSelect={[() => change({ reschedule_policy: 0 }), () => change({ reschedule_policy: 1 })]}
          />
          {terms.reschedule_policy === 1 && (
            <View style={tw`mt-2 gap-2`}>
              <Typography type="xSmall-Regular" color="black50">
                {t('reschedule_timeout')}
              </Typography>
              <SelectBoxNew
                type="Small-Regular"
                leftIcon={<IcTime />}
                value={isOpen ? undefined : rescheduleLimit || undefined}
                placeholder={t('choose_limit_lime')}
                onPress={() => rescheduleSheet.current?._onOpen()}
              />
              <View style={tw`min-h-11 flex-row items-center justify-between gap-3`}>
                <Typography type="Small-Regular" containerStyle="shrink">
                  {`${t('enable_reschedule_fee')}?`}
                </Typography>
                <SwitchNew
                  accessibilityLabel={t('enable_reschedule_fee')}
                  value={hasFee}
                  onChange={setHasFee}
                />
              </View>
              <AmountBox
                label={t('enable_reschedule_fee')}
                isRupiah
                style="rounded-3 px-4"
                disabled={!hasFee}
                value={Number(reschedule_fee) ? groupThousands(digitsOf(reschedule_fee)) : ''}
                onChangeText={(reschedule_fee) => change({ reschedule_fee })}
              />
            </View>
          )}
        </Section>
      </FormScreen>
      <SelectedLimitBookingSheet
        ref={fullSheet}
        label={t('limit_cancaled')}
        data={limits}
        activeValue={full.limit}
        onSelectedValue={more.chooseFullLimit}
      />
      <SelectedLimitBookingSheet
        ref={partialSheet}
        label={t('limit_cancaled')}
        data={partialLimits(full.limit)}
        activeValue={partial.limit}
        onSelectedValue={({ id }) => more.changePartial({ limit: id })}
      />
      <RescheduleLimit
        ref={rescheduleSheet}
        data={rescheduleLimits()}
        activeValue={terms.activeValueRescheduleLimit}
        rescheduleLimitName={rescheduleLimitName}
        onSelectedValue={more.chooseRescheduleLimit}
      />
    </>
  )
}

const Section = ({ title, desc, children }: { title: string; desc: string; children: ReactNode }) => (
  <View>
    <LabelPlaceCell title={title} />
    <Typography type="Small-Regular" color="black50" style="leading-5" containerStyle="mb-2">
      {desc}
    </Typography>
    {children}
  </View>
)

interface PoliciesProps {
  title: string
  value: 0 | 1
  labels: string[]
  onSelect: (() => void)[]
}

const Policies = ({ title, value, labels, onSelect }: PoliciesProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={title}>
    {labels.map((label, i) => (
      <ChoiceRow
        key={label}
        role="radio"
        isMarkFirst
        label={label}
        active={i === value}
        onPress={onSelect[i]}
      />
    ))}
  </View>
)

interface TierProps {
  number: number
  limit: string
  disabled?: boolean
  onPressLimit(): void
  /** The refund for guests who cancel before the limit. */
  children: ReactNode
}

const Tier = ({ number, limit, disabled, onPressLimit, children }: TierProps) => {
  const { fontScale } = useWindowDimensions()
  const { t } = translator
  const caption = (text: string) => (
    <Typography type="xSmall-Regular" color="black50" containerStyle="mb-1">
      {text}
    </Typography>
  )
  return (
    <View style={tw`flex-row flex-wrap items-end gap-3`}>
      <View style={tw`grow basis-[200px]`}>
        {caption(`${number}. ${t('limit_cancaled')}`)}
        <SelectBoxNew
          type="Small-Regular"
          leftIcon={<IcTime />}
          value={limit || undefined}
          placeholder={t('choose_limit_lime')}
          disabled={disabled}
          onPress={onPressLimit}
        />
      </View>
      <View style={[tw`grow`, { flexBasis: 92 * fontScale }]}>
        {caption(t('refund'))}
        {children}
      </View>
    </View>
  )
}
