import { translator } from '@/i18n'
import { fonts } from '@/theme'
import { Typography } from '../text/Typography'

const Note = ({ children }: { children: string }) => (
  <Typography type="xSmall-Regular" color="black40" style={{ fontFamily: fonts.poppinsItalic, flex: 1 }}>
    {children}
  </Typography>
)

/** Stands under terms of cancellation. */
export const RefundNote = () => <Note>{translator.t('the_refund_doesnt_include_fee')}</Note>

/** Who pays by card expects the money back there: said before they pay, and before they cancel. */
export const BalanceNote = () => <Note>{translator.t('funds_have_been_forward_reject')}</Note>
