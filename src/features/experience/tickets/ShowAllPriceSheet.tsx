import type { Ref } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { toIDR } from '@/utilities/money'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import type { ExperiencePrice } from '../records'

interface Props {
  ref?: Ref<SheetHandle>
  /** A price is 0 if there is no such ticket. */
  price?: Partial<ExperiencePrice>
}

export function ShowAllPriceSheet({ ref, price = {} }: Props) {
  const { reguler_price_adult, reguler_price_child, min_private_group_price, min_participant = 0 } = price
  const { t, count } = translator
  return (
    <Sheet ref={ref} margin={20} label={t('label_pricing_details')}>
      <Typography type="Heading3" role="heading" style="text-center" containerStyle="pb-5 pt-2">
        {t('label_pricing_details')}
      </Typography>
      {!!(reguler_price_adult || reguler_price_child) && (
        <View style={tw`mb-3 gap-3 border-b border-t border-outline py-5`}>
          <Typography type="Body-Semibold">{t('label_individuall_price')}</Typography>
          <Row label={t('label_adult')} price={reguler_price_adult} />
          <Row label={`${t('label_child')} (${t('label_child_desc')})`} price={reguler_price_child} />
        </View>
      )}
      {!!min_private_group_price && (
        <View style={tw`gap-3 pb-3 pt-2`}>
          <Typography type="Body-Semibold">{t('label_group_price')}</Typography>
          <Row
            label={
              min_participant > 1 ? `${t('until')} ${count(min_participant, 'guest')}` : t('label_group')
            }
            price={min_private_group_price}
          />
          <Typography type="xSmall-Regular" color="black40">
            {t('desc_group_price')}
          </Typography>
        </View>
      )}
    </Sheet>
  )
}

const Row = ({ label, price }: { label: string; price?: number }) =>
  !!price && (
    <View style={tw`flex-row flex-wrap items-baseline justify-between gap-x-3`}>
      <Typography type="Small-Regular" color="black50">
        {label}
      </Typography>
      <View style={tw`flex-row items-baseline`}>
        <Typography type="xSmall-Regular" color="black40">
          {translator.t('start_from')}
        </Typography>
        <Typography type="Small">{` Rp${toIDR(price)}`}</Typography>
      </View>
    </View>
  )
