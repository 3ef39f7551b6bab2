export default {
  add_new_bank_account: 'Add new account',
  amount: 'Amount',
  click_here_to_select_bank: 'Click here to select bank',
  destination_account: 'Destination account',
  destination_bank_account: 'Destination Account',
  download_transaction_history: 'Download Transaction History',
  download_transaction_history_you_are_currently_view:
    'Download the transaction history you are currently viewing',
  input_nominal: 'Enter Nominal',
  list_of_saved_account: 'List of saved accounts',
  order: 'Order',
  please_try_again_later_you_can_contact_cs:
    'Please try again later or you can contact Kelvaro CS for more info.',
  times_up: 'Completed on',
  transaction_history: 'Transaction History',
  transfer_to: 'Transfer to',
  withdraw_balance: 'Withdraw balance',
  withdraw_failed: 'Withdrawal Failed',
  withdraw_pending: 'Withdrawal In Process',
  withdrawal_detail: 'Withdrawal detail',
  you_dont_have_balance_history: 'You do not have a balance transaction history list',
  your_balance_is_low: 'Your balance is low, please enter another amount',
}
