import type { ChosenPaymentMethod } from './slice'

/** The `payment_code` that is sent: the method's, or the balance's own if only the balance pays. */
export const paymentCodeOf = ({ code }: Pick<ChosenPaymentMethod, 'code'>, isUseBalance: boolean) =>
  isUseBalance && !code ? 'kelvaro_balance' : (code ?? '')
