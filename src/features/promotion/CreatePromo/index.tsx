import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { toIDR } from '@/utilities/money'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { Typography } from '@/widgets/text/Typography'
import { SlotGroup, SummaryLine } from '../discount/SlotGroups'
import { type DiscountSettings, getDataDiscountDisplay } from '../discount/selection'
import { Card } from '../form/Card'
import { PeriodCard } from '../form/PeriodCard'
import { SavedSheet } from '../form/SavedSheet'
import { SaveFooter } from '../form/SaveFooter'
import { StatusCard } from '../form/StatusCard'
import { useCreatePromo } from './useCreatePromo'

/** The form to create or edit a direct discount. */
export default function CreatePromo({ route }: ScreenProps<typeof name.CREATE_PROMO>) {
  const promo = useCreatePromo(route)
  const { form, change, experience, settings, isEdit } = promo
  const { t, tCA } = translator
  return (
    <>
      <ContainerScrollViewWrap
        scrollViewStyle={tw`gap-4 p-5`}
        ListFooterComponent={
          <SaveFooter
            text={isEdit ? 'save' : 'create_discount'}
            disabled={!promo.canSave}
            onPress={promo.save}
          />
        }
      >
        <Card title={tCA('discount_name')}>
          <InputTextNew
            value={form.name}
            placeholder={t('discount_name')}
            autoCapitalize="sentences"
            onChangeText={(name) => change({ name })}
          />
        </Card>
        <PeriodCard
          from_date={form.from_date}
          to_date={form.to_date}
          onChange={change}
          endLabel={tCA('finished')}
        />
        <Card title="Experience" onPressChange={experience && promo.chooseExperience}>
          {experience ? (
            <View style={tw`flex-row items-center gap-3`}>
              <ImageAlt source={experience.thumbnail} style={tw`h-14 w-14 rounded-3`} />
              <Typography type="Small-Regular" containerStyle="flex-1">
                {experience.name}
              </Typography>
            </View>
          ) : (
            <SelectBoxNew placeholder={t('select_experience')} onPress={promo.chooseExperience} />
          )}
        </Card>
        <Card title={tCA('set_discount')} onPressChange={settings && promo.chooseSettings}>
          {settings ? (
            <Summary settings={settings} />
          ) : (
            <SelectBoxNew
              placeholder={t('set_discount')}
              disabled={!experience}
              onPress={promo.chooseSettings}
            />
          )}
        </Card>
        <StatusCard
          title={tCA('discount_status')}
          isActive={form.status}
          onChange={(status) => change({ status })}
        />
      </ContainerScrollViewWrap>
      <SavedSheet
        ref={promo.successSheet}
        kind="discount"
        {...form}
        isActive={form.status}
        isEdit={isEdit}
        leave={promo.leave}
      />
    </>
  )
}

function Summary({ settings }: { settings: DiscountSettings }) {
  const { discount_type, discount_amount, maximum_discount } = settings.form
  const isFixed = discount_type === 'Fixed'
  return (
    <View style={tw`gap-3 rounded-3 bg-blue10 p-3`}>
      {getDataDiscountDisplay(settings)?.map((group) => (
        <SlotGroup key={group.label} group={group} />
      ))}
      <SummaryLine
        label={translator.tCA(isFixed ? 'fixed_cut' : 'percentage_cut')}
        value={
          isFixed ? `Rp${toIDR(discount_amount)}` : `${discount_amount}% (max Rp${toIDR(maximum_discount)})`
        }
      />
    </View>
  )
}
