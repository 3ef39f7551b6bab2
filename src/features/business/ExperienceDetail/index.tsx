import { View } from 'react-native'
import { translator } from '@/i18n'
import { alert } from '@/platform/alert'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Typography } from '@/widgets/text/Typography'
import { Block, BookingDetailCell, Entry, PayMethodCell } from '../orders/BookingDetailCell'
import { CustomerOrderPreviewCell } from '../orders/CustomerOrderPreviewCell'
import { DecisionFooter } from '../orders/DecisionFooter'

const sample = {
  customerImage: 'people/sari.webp',
  customerName: 'Sari Wulandari',
  experienceName: 'Bali blue lagoon snorkeling with lunch',
  experienceDate: 'Februari 8, 14.00',
  date: 'Senin, Februari 21 14.00-15.30 (WIB)',
  type: 'eksklusif',
  totalParticipant: '2 Dewasa',
  participants: [
    { name: 'Sari Wulandari', identity: '123456789123456', type: 'dewasa' },
    { name: 'Dimas Nugroho', identity: '123456789123456', type: 'dewasa' },
  ],
  price: '1.500.000',
  payMethod: 'Gopay',
}

/** A booking as its business would see it, with sample values. */
export default function ExperienceDetail() {
  const { t, tCA, fromServer } = translator
  const price = `Rp ${sample.price}/${t('group')}`
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`py-5`}
      ListFooterComponent={
        <DecisionFooter onReject={() => alert('reject')} onConfirm={() => alert('confirm')} />
      }
    >
      <CustomerOrderPreviewCell {...sample} />
      <BookingDetailCell {...sample} />
      <Block title={tCA('participant_detail')}>
        {sample.participants.map(({ name, identity, type }, i) => (
          <View key={name} style={tw`flex-row items-center justify-between gap-3`}>
            <View style={tw`flex-1 gap-0.5`}>
              <Typography type="Small-Semibold">{`${i + 1}. ${name}`}</Typography>
              <Typography type="xSmall-Regular" color="black40">
                {`${t('identity_no')} : ${identity}`}
              </Typography>
            </View>
            <View style={tw`rounded-full bg-black20 px-3 py-1`}>
              <Typography type="xSmall-Regular">{fromServer(type)}</Typography>
            </View>
          </View>
        ))}
      </Block>
      <Block title={tCA('payment_detail')}>
        <Entry label={tCA('private_group_price')}>{price}</Entry>
        <Entry label={tCA('total')}>{price}</Entry>
      </Block>
      <PayMethodCell payMethod={sample.payMethod} />
    </ContainerScrollViewWrap>
  )
}
