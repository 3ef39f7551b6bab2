import type { Ref } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { toIDR } from '@/utilities/money'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'

/** Each price is 0 or absent where there is no such ticket. */
interface Props {
  ref?: Ref<SheetHandle>
  adultPrice?: number
  childPrice?: number
  groupPrice?: number
  guest?: number
  closeFnc?(): void
}

export function ShowAllPriceSheet(props: Props) {
  const { ref, adultPrice = 0, childPrice = 0, groupPrice = 0, guest = 0, closeFnc } = props
  const { t } = translator
  return (
    <Sheet ref={ref} closeFnc={closeFnc} margin={20} label={t('label_pricing_details')}>
      <Typography type="Heading3" role="heading" style="text-center" containerStyle="pb-5 pt-2">
        {t('label_pricing_details')}
      </Typography>
      {!!(adultPrice || childPrice) && (
        <View style={tw`mb-3 gap-3 border-b border-t border-outline py-5`}>
          <Typography type="Body-Semibold">{t('label_individuall_price')}</Typography>
          {!!adultPrice && <Row label={t('label_adult')} price={adultPrice} unit={t('label_person')} />}
          {!!childPrice && (
            <Row
              label={`${t('label_child')} (${t('label_child_desc')})`}
              price={childPrice}
              unit={t('label_person')}
            />
          )}
        </View>
      )}
      {!!groupPrice && (
        <View style={tw`gap-3 pb-3 pt-2`}>
          <Typography type="Body-Semibold">{t('private_group_price')}</Typography>
          <Row
            label={guest > 1 ? `${t('until')} ${translator.count(guest, 'guest')}` : t('label_group')}
            price={groupPrice}
            unit={t('label_group')}
          />
          <Typography type="xSmall-Regular" color="black40">
            {t('desc_group_price')}
          </Typography>
        </View>
      )}
    </Sheet>
  )
}

const Row = ({ label, price, unit }: { label: string; price: number; unit: string }) => (
  <View style={tw`flex-row flex-wrap items-baseline justify-between gap-x-3`}>
    <Typography type="Small-Regular" color="black50">
      {label}
    </Typography>
    <View style={tw`flex-row items-baseline`}>
      <Typography type="xSmall-Regular" color="black40">
        {translator.t('start_from')}
      </Typography>
      <Typography type="Small">{` Rp${toIDR(price)}`}</Typography>
      <Typography type="xSmall-Regular" color="black40">{` / ${unit}`}</Typography>
    </View>
  </View>
)
