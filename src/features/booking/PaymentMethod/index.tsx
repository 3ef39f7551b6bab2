import { View } from 'react-native'
import { IcDollars } from '@/asset/icons/orders'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Button } from '@/widgets/buttons/Button'
import { SwitchNew } from '@/widgets/choices/SwitchNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { MethodGroup } from './MethodGroup'
import { usePaymentMethod } from './usePaymentMethod'

/** How to pay: with the balance, by one of the methods, or with both. */
export default function PaymentMethod({ route }: ScreenProps<typeof name.PAYMENT_METHOD>) {
  const screen = usePaymentMethod(route.params)
  const { balance } = screen
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FooterBar wraps>
          <View style={tw`grow basis-24`}>
            <Typography type="xSmall-Regular" color="black40">
              {tCA('total_pay')}
            </Typography>
            <Typography type="Small-Semibold" accessibilityLiveRegion="polite">
              {screen.bill}
            </Typography>
          </View>
          <Button
            text={tCA('select_payment_method')}
            disabled={!screen.canConfirm}
            onPress={screen.confirm}
          />
        </FooterBar>
      }
    >
      <Typography type="Body-Semibold" role="heading">
        {t('use_kelvaro_balance')}
      </Typography>
      <View
        style={[
          tw`min-h-14 flex-row items-center gap-3 border-b border-outline pb-4 pt-2`,
          !balance.total && { opacity: 0.4 },
        ]}
      >
        <IcDollars />
        <Typography type="Small-Regular" containerStyle="flex-1">
          {`${t('your_balance')} : ${balance.text ?? ''}`}
        </Typography>
        <SwitchNew
          value={balance.isUsed}
          disabled={!balance.total}
          accessibilityLabel={t('use_kelvaro_balance')}
          onChange={screen.toggleBalance}
        />
      </View>
      <Loaded of={screen.load} placeholder={<MethodsPlaceholder />}>
        {screen.groups.map((group, i) => (
          <MethodGroup
            key={group.group}
            {...group}
            isFirst={!i}
            isOpen={group.group === screen.group}
            chosen={screen.code}
            canPick={screen.canPick}
            missingApp={screen.missingApp}
            onToggle={() => screen.toggleGroup(group.group)}
            onPick={screen.pick}
          />
        ))}
      </Loaded>
    </ContainerScrollViewWrap>
  )
}

const MethodsPlaceholder = () => (
  <Shimmer>
    {['bank_transfer', 'credit_card', 'e-money'].map((group) => (
      <View key={group} style={tw`gap-3 py-5`}>
        <Grey style="h-5 w-2/5 rounded-1" />
        <Grey style="h-3 w-4/5 rounded-1" />
        <Grey style="h-6 w-1/2 rounded-1" />
      </View>
    ))}
  </Shimmer>
)
