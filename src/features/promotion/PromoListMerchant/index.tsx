import { tw } from '../../../theme'
import { ContainerSafeAreaViewWrap, Typography } from '../../../widgets'

/** Holds the place of an organizer's promotions for travellers; nothing leads here yet. */
export default function PromoListMerchant() {
  return (
    <ContainerSafeAreaViewWrap>
      <Typography containerStyle={tw`m-5`}>Promo List merchant</Typography>
    </ContainerSafeAreaViewWrap>
  )
}
