import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import { AmountBox } from '../prices/AmountBox'
import { TierList } from '../prices/TierList'
import { Agreement } from '../terms/Agreement'
import { type PriceParams, usePriceExperience } from './usePriceExperience'
import type { useTiers } from './useTiers'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.PRICE_EXPERIENCE]: PriceParams
  }
}

const labels = { all: 'label_setup_price', adult: 'label_adult', child: 'label_child' } as const

/** The ticket prices of an experience in the editor, which sends them with everything else. */
export default function PriceExperience({ route }: ScreenProps<typeof name.PRICE_EXPERIENCE>) {
  const { prices, isOnePrice, group, exclusive, isExclusive, ...setup } = usePriceExperience(route.params)
  const { t, tCA } = translator
  const tiers = (list: ReturnType<typeof useTiers>, more: string, isExclusive?: boolean) => (
    <TierList
      rows={list.rows}
      guests={t('number_of_guest')}
      isExclusive={isExclusive}
      more={more}
      error={list.isWrong ? t('number_of_guest_doesnt_match') : ''}
      onType={list.type}
      onRemove={list.remove}
      onAdd={list.add}
    />
  )
  return (
    <FormScreen
      scrollViewStyle={tw`gap-6`}
      button={{ text: t('save'), disabled: !setup.canSave, onPress: setup.save }}
    >
      <View style={tw`gap-3`}>
        <LabelPlaceCell title={t('label_setup_price')} />
        <CheckBoxCell
          title={t('checkbox_all_induvidual')}
          active={isOnePrice}
          onPress={setup.toggleOnePrice}
        />
        {(isOnePrice ? (['all'] as const) : (['adult', 'child'] as const)).map((kind) => (
          <View key={kind} style={tw`flex-row items-center gap-3`}>
            {kind !== 'all' && (
              <Typography type="Small-Regular" containerStyle="min-w-[72px]">
                {t(labels[kind])}
              </Typography>
            )}
            <AmountBox
              label={t(labels[kind])}
              title={tCA('rupiah')}
              value={prices[kind]}
              onChangeText={(text) => setup.type(kind, text)}
              style="flex-1 px-3 py-2"
            />
          </View>
        ))}
      </View>
      <View style={tw`gap-3`}>
        <Section title={t('label_group_regular_price')} texts={[t('desc_group_regular_price')]} />
        {tiers(group, t('add_group_price'))}
      </View>
      <View style={tw`gap-3`}>
        <Section
          title={t('label_group_private_price')}
          texts={[t('desc_group_private_price'), t('desc_group_private_price_2')]}
        />
        <CheckBoxCell
          title={t('label_active_private_group')}
          active={isExclusive}
          onPress={setup.toggleExclusive}
        />
        {isExclusive && tiers(exclusive, t('label_add_group_price'), true)}
      </View>
      <View style={tw`rounded-3 border border-blue50 p-4`}>
        <Agreement
          lead={t('by_checking_this_box_i_agree')}
          terms={t('kelvaro_ticket_price_tnc')}
          isAgreed={setup.isAgreed}
          onChange={setup.setAgreed}
        />
      </View>
    </FormScreen>
  )
}

const Section = ({ title, texts }: { title: string; texts: string[] }) => (
  <View style={tw`gap-1`}>
    <LabelPlaceCell title={title} />
    {texts.map((text) => (
      <Typography key={text} type="xSmall-Regular" color="black40" style="leading-[18px]">
        {text}
      </Typography>
    ))}
  </View>
)
