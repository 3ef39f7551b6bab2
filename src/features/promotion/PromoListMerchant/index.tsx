import { tw } from '@/theme'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Typography } from '@/widgets/text/Typography'

/** A placeholder for the list of an organizer's promotions for travellers. No screen opens it yet. */
export default function PromoListMerchant() {
  return (
    <ContainerSafeAreaViewWrap>
      <Typography containerStyle={tw`m-5`}>Promo List merchant</Typography>
    </ContainerSafeAreaViewWrap>
  )
}
