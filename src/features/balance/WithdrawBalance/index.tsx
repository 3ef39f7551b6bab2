import { View } from 'react-native'
import type { BankAccount } from '@/features/business/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { groupThousands, readAmount, toIDR } from '@/utilities/money'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'
import { BankAccountLine } from '../movement/BankAccountLine'
import { DetailLines } from '../movement/DetailLines'
import { useWithdrawBalance } from './useWithdrawBalance'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WITHDRAW_BALANCE]: { bankAccount: BankAccount }
  }
}

/** The digits of a typed amount. One with more than eight is ignored: cut off, it would be another amount. */
function amountOf(typed: string) {
  const digits = readAmount(typed)?.replace(/^0/, '')
  return digits && digits.length > 8 ? undefined : digits
}

export default function WithdrawBalance({ route }: ScreenProps<typeof name.WITHDRAW_BALANCE>) {
  const { bankAccount } = route.params
  const screen = useWithdrawBalance(bankAccount)
  const { t, tCA } = translator
  return (
    <FormScreen
      scrollViewStyle={tw`gap-6 py-5`}
      isSent={screen.isSending}
      button={{
        text: t('continue'),
        disabled: !screen.canContinue,
        isLoading: screen.isTyping || screen.isSending,
        onPress: screen.next,
      }}
    >
      <View style={tw`gap-4`}>
        <Typography type="Body-Semibold" role="heading">
          {tCA('destination_bank_account')}
        </Typography>
        <View style={tw`flex-row`}>
          <BankAccountLine {...bankAccount} />
        </View>
      </View>
      <InputTextNew
        label={t('input_nominal')}
        placeholder="0"
        keyboardType="numeric"
        value={screen.amount}
        onChangeText={screen.type}
        textFormatter={(digits) => groupThousands(String(digits ?? ''))}
        onChangeTextFormatter={amountOf}
        leftIcon={() => (
          <Typography type="Small-Regular" color="black40" containerStyle="mr-3">
            {t('rupiah')}
          </Typography>
        )}
        rightIcon={() => screen.isTyping && <ActivityIndicator unFull />}
      />
      <DetailLines
        title={tCA('withdrawal_detail')}
        lines={[
          [t('amount'), toIDR(screen.amount, true)],
          // The fee is unknown until the server has sent it: "-" is not "Rp 0".
          [tCA('transaction_fee'), screen.fee === undefined ? '-' : toIDR(screen.fee, true)],
          ...(screen.total ? [[tCA('total'), toIDR(screen.total, true)] as [string, string]] : []),
        ]}
      />
    </FormScreen>
  )
}
