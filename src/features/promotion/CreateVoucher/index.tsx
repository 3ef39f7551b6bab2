import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { CheckboxNew } from '@/widgets/choices/CheckboxNew'
import { RadioRowNew } from '@/widgets/choices/RadioRowNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { InputPercentageNew } from '@/widgets/inputs/InputPercentageNew'
import { InputPriceNew } from '@/widgets/inputs/InputPriceNew'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { Typography } from '@/widgets/text/Typography'
import { Card } from '../form/Card'
import { PeriodCard } from '../form/PeriodCard'
import { SavedSheet } from '../form/SavedSheet'
import { SaveFooter } from '../form/SaveFooter'
import { StatusCard } from '../form/StatusCard'
import { SwitchLine } from '../form/SwitchLine'
import { useCreateVoucher } from './useCreateVoucher'

/** The form to create or edit a business's voucher. */
export default function CreateVoucher({ route }: ScreenProps<typeof name.CREATE_VOUCHER>) {
  const screen = useCreateVoucher(route)
  const { form, change, isEdit } = screen
  const { t, tCA } = translator
  return (
    <>
      <ContainerScrollViewWrap
        scrollViewStyle={tw`gap-4 p-5`}
        ListFooterComponent={
          <SaveFooter
            text={isEdit ? 'save' : 'create_voucher'}
            disabled={!screen.canSave}
            onPress={screen.save}
          />
        }
      >
        <Card title={tCA('voucher_name')}>
          <InputTextNew
            value={form.name}
            placeholder={tCA('voucher_name')}
            autoCapitalize="sentences"
            onChangeText={(name) => change({ name })}
          />
          <InputTextNew
            containerStyle="mt-4"
            label={tCA('voucher_code')}
            placeholder={tCA('voucher_code')}
            autoCapitalize="characters"
            maxLength={15}
            value={form.code}
            onChangeText={screen.typeCode}
            errorProps={screen.codeError ? [screen.codeError] : []}
          />
          <InputPriceNew
            containerStyle="mt-4"
            withLeftIcon={false}
            label={tCA('voucher_quota')}
            placeholder={tCA('voucher_quota')}
            value={form.quota}
            onChangeText={(quota) => change({ quota })}
          />
        </Card>
        <Card title={tCA('voucher_type')}>
          <RadioRowNew
            labels={[tCA('fixed_cut'), tCA('percentage')]}
            initialSelected={form.type}
            value={form.type}
            onSelect={screen.chooseType}
          />
          {form.type ? (
            <View key="percentage" style={tw`mt-4 gap-3`}>
              <InputPercentageNew
                accessibilityLabel={tCA('percentage')}
                value={form.amount}
                onChangeText={(amount) => change({ amount })}
              />
              <InputPriceNew
                placeholder={tCA('max_piece')}
                value={form.maximum}
                onChangeText={(maximum) => change({ maximum })}
              />
            </View>
          ) : (
            <View key="fixed" style={tw`mt-4`}>
              <InputPriceNew
                accessibilityLabel={tCA('fixed_cut')}
                value={form.amount}
                onChangeText={(amount) => change({ amount })}
              />
            </View>
          )}
          <Typography type="Small-Semibold" containerStyle="mt-5 mb-2">
            {tCA('minimum_purchase')}
          </Typography>
          <SwitchLine
            label="activate_minimum_purchase"
            value={screen.hasMinimum}
            onChange={screen.toggleMinimum}
          />
          {screen.hasMinimum && (
            <InputPriceNew
              containerStyle="mt-3"
              placeholder={tCA('min_purchase')}
              value={form.minimum}
              onChangeText={(minimum) => change({ minimum })}
            />
          )}
        </Card>
        <Card title={tCA('payment_type')}>
          <SwitchLine
            label="activate_specific_payment_type"
            value={screen.hasMethod}
            onChange={screen.toggleMethod}
          />
          {screen.hasMethod && (
            <SelectBoxNew
              containerStyle="mt-3"
              placeholder={t('select_payment_type')}
              value={form.method?.name}
              onPress={screen.chooseMethod}
            />
          )}
        </Card>
        <PeriodCard
          from_date={form.from_date}
          to_date={form.to_date ?? undefined}
          onChange={change}
          endLabel={tCA('over')}
          endMark={
            <CheckboxNew
              accessibilityLabel={tCA('over')}
              value={form.hasEnd}
              onChange={(hasEnd) => change({ hasEnd })}
            />
          }
          noEnd={
            !form.hasEnd && (
              <View style={tw`min-h-11 grow justify-center rounded-3 border border-black20 px-4 py-2`}>
                <Typography type="xSmall-Regular" color="black40">
                  {t('while_stock_available')}
                </Typography>
              </View>
            )
          }
        />
        <StatusCard
          title={tCA('promotion_status')}
          isActive={form.isActive}
          onChange={(isActive) => change({ isActive })}
        />
      </ContainerScrollViewWrap>
      <SavedSheet
        ref={screen.successSheet}
        kind="voucher"
        isEdit={isEdit}
        name={form.code}
        isActive={form.isActive}
        from_date={form.from_date}
        to_date={form.hasEnd ? form.to_date : undefined}
        leave={screen.leave}
      />
    </>
  )
}
