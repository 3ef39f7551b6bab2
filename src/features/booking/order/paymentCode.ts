import type { ChosenPaymentMethod } from './slice'

/** What the server takes for the method: with the balance alone, the balance's own code. */
export const paymentCodeOf = ({ code }: Pick<ChosenPaymentMethod, 'code'>, isUseBalance: boolean) =>
  isUseBalance && !code ? 'kelvaro_balance' : (code ?? '')
