import { tw } from '@/theme'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Typography } from '@/widgets/text/Typography'

/** Holds the place of an organizer's promotions for travellers; nothing leads here yet. */
export default function PromoListMerchant() {
  return (
    <ContainerSafeAreaViewWrap>
      <Typography containerStyle={tw`m-5`}>Promo List merchant</Typography>
    </ContainerSafeAreaViewWrap>
  )
}
