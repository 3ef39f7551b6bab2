import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Typography } from '@/widgets/text/Typography'

const steps = [
  ['share_invitation_code', 'share_your_invitation_code_with_friend'],
  ['make_transaction', 'after_registering_they_must_purchase_one_experience'],
  ['get_voucher', 'after_successful_purchase_you_will_get_reward'],
] as const

/** Explains how to get a voucher by inviting a friend. */
export default function ProcedureReferral() {
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`gap-6 p-5`}>
      {steps.map(([title, text], i) => (
        <View key={title} style={tw`flex-row items-start gap-4`}>
          <View style={tw`min-w-9 items-center rounded-full bg-blue10 px-3 py-1.5`}>
            <Typography type="Small-Semibold" color="blue50">
              {i + 1}
            </Typography>
          </View>
          <View style={tw`flex-1 gap-1 pt-1`}>
            <Typography type="Body-Semibold" role="heading">
              {tCA(title)}
            </Typography>
            <Typography type="Small-Regular" color="black50">
              {t(text)}
            </Typography>
          </View>
        </View>
      ))}
    </ContainerScrollViewWrap>
  )
}
