import type en from '../en/balance'

export default {
  add_new_bank_account: 'Tambah rekening baru',
  amount: 'Jumlah',
  click_here_to_select_bank: 'Klik di sini untuk pilih bank',
  destination_account: 'Rekening tujuan',
  destination_bank_account: 'Rekening Tujuan',
  download_transaction_history: 'Unduh Riwayat Transaksi',
  download_transaction_history_you_are_currently_view: 'Unduh riwayat transaksi yang sedang kamu lihat',
  input_nominal: 'Masukkan Nominal',
  list_of_saved_account: 'Daftar rekening tersimpan',
  order: 'Pesanan',
  please_try_again_later_you_can_contact_cs:
    'Coba lagi nanti atau hubungi Kelvaro CS untuk info lebih lanjut.',
  times_up: 'Selesai pada',
  transaction_history: 'Riwayat Transaksi',
  transfer_to: 'Transfer ke',
  withdraw_balance: 'Tarik saldo',
  withdraw_failed: 'Penarikan Gagal',
  withdraw_pending: 'Penarikan Diproses',
  withdrawal_detail: 'Detail penarikan',
  you_dont_have_balance_history: 'Kamu belum punya riwayat transaksi saldo',
  your_balance_is_low: 'Saldomu tidak cukup, coba masukkan nominal lain',
} satisfies Record<keyof typeof en, string>
