import { setLanguage, type TextKey, translator } from '.'

test.each<[keyof typeof translator & `t${string}`, string | undefined, english: string, indonesian: string]>([
  ['t', 'retry', 'Try Again', 'Coba Kembali'],
  ['tCA', 'cancellation_policy', ' Cancellation Policy', 'Kebijakan Pembatalan '],
  ['tLC', 'active', 'active', 'aktif'],
  ['tCF', 'seeAll', 'See all', 'Lihat semua'],
  // This text is empty in Indonesian.
  ['t', 'you_got_suit_desc_2', 'feet', ''],
  // Only one language, or none, has a text for these keys.
  ['t', 'vouchers', 'Vouchers', 'Vouchers'],
  ['tCA', 'password', 'Password', 'Kata Sandi'],
  ['t', 'offline', 'offline', 'offline'],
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
  expect(['Mt. Bromo', 'GoPay', 'bank_transfer', 'active', undefined].map(translator.fromServer)).toEqual([
    'Mt. Bromo',
    'GoPay',
    'Bank Transfer',
    'Active',
    '',
  ])
})

test('things are counted as people say it', async () => {
  await setLanguage('en')
  const counts = () => [
    translator.count(1, 'adult'),
    translator.count('2', 'child'),
    translator.count('4 - 6', 'guest'),
  ]
  expect(counts()).toEqual(['1 adult', '2 children', '4 - 6 guests'])
  await setLanguage('id')
  expect(counts()).toEqual(['1 Dewasa', '2 Anak', '4 - 6 tamu'])
})
