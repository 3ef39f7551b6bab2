import { setLanguage, type TextKey, translator } from '.'

test.each<[keyof typeof translator & `t${string}`, string | undefined, english: string, indonesian: string]>([
  ['t', 'retry', 'Try Again', 'Coba Kembali'],
  ['tCA', 'cancellation_policy', ' Cancellation Policy', 'Kebijakan Pembatalan '],
  ['tLC', 'active', 'active', 'aktif'],
  ['tCF', 'seeAll', 'See all', 'Lihat semua'],
  // An empty text is a text.
  ['t', 'you_got_suit_desc_2', 'feet', ''],
  // Only one table, or none, has these.
  ['t', 'vouchers', 'Vouchers', 'Vouchers'],
  ['tCA', 'password', 'Password', 'Kata Sandi'],
  ['t', 'somethingWrong', 'something wrong', 'something wrong'],
  ['t', 'constructor', 'constructor', 'constructor'],
  ['t', undefined, '', ''],
])('%s of %s', async (way, key, english, indonesian) => {
  await setLanguage(undefined)
  expect(translator[way](key as TextKey)).toBe(english)
  await setLanguage('id')
  expect(translator[way](key as TextKey)).toBe(indonesian)
})

test('texts from the server are capitalised whole, or stand for a key', async () => {
  await setLanguage('en')
  expect(['Mt. Bromo', 'GoPay', 'bank_transfer', 'active', undefined].map(translator.served)).toEqual([
    'Mt. Bromo',
    'GoPay',
    'Bank Transfer',
    'Active',
    '',
  ])
})
