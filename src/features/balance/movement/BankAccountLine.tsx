import { View } from 'react-native'
import { IcBankAccountRounded } from '@/asset/icons/orders'
import type { BankAccount } from '@/features/business/records'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

type Destination = Pick<BankAccount, 'bank_name' | 'account_no'>

export const bankText = ({ bank_name, account_no }: Partial<Destination>) =>
  [bank_name, account_no].filter(Boolean).join(' • ')

export const BankAccountLine = ({ account_name, ...bank }: Destination & { account_name: string }) => (
  <View style={tw`flex-1 flex-row items-center gap-4`}>
    <IcBankAccountRounded />
    <View style={tw`flex-1 gap-0.5`}>
      <Typography type="Small-Semibold">{account_name}</Typography>
      <Typography type="xSmall-Regular" color="black40">
        {bankText(bank)}
      </Typography>
    </View>
  </View>
)
