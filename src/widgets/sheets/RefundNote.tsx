import { translator } from '@/i18n'
import { fonts } from '@/theme'
import { Typography } from '../text/Typography'

/** Stands under terms of cancellation. */
export const RefundNote = () => (
  <Typography type="xSmall-Regular" color="black40" style={{ fontFamily: fonts.poppinsItalic, flex: 1 }}>
    {translator.t('the_refund_doesnt_include_fee')}
  </Typography>
)
