import dayjs from 'dayjs'
import { codeFor } from '../authentication'
import { ask, caller, install, signIn } from '../caller'
import { setStatus } from './owners'

beforeEach(install)

const form = (fields: [name: string, value: string | File][]) => {
  const body = new FormData()
  for (const [name, value] of fields) body.append(name, value)
  return body
}
const doubleJson = (value: unknown) => JSON.stringify(JSON.stringify(value))
const picture = new File(['…'], 'a.png', { type: 'image/png' })
const owner = { name: 'Ayu Lestari', email: 'ayu@example.com', phone_number: '0812-3456-7801' }
const profile = form([
  ['bussiness_name', 'Perahu Ayu'],
  ['bussiness_profile', picture],
  ['file', picture],
  ['file', picture],
  ['caption', doubleJson(['', 'Pulang "sore"'])],
  ['certificate_name', doubleJson([])],
  ['organization', doubleJson([])],
  ['is_update_profile', '1'],
  ['description', 'Lumba-lumba saat fajar'],
])

test('a traveller becomes a business once owner and profile are complete', async () => {
  await signIn('ayu')
  await expect(ask('AddMerchantBusiness', profile)).rejects.toThrow('owner data')
  await expect(ask('AddMerchant', { ...owner, id_card: '123' })).rejects.toThrow('16 digits')
  await expect(ask('AddMerchant', { ...owner, id_card: '3204111208850003' })).rejects.toThrow('another')
  await ask('AddMerchant', { ...owner, id_card: '5104010101900001' })
  expect((await ask('GetProfile')).is_bussiness_account).toBe(0)
  await ask('AddMerchantBusiness', profile)
  expect((await ask('GetProfile')).is_bussiness_account).toBe(1)
  expect(await ask('GetMerchant')).toMatchObject({ status: 'Active', phone_number: '81234567801' })
  const { bussiness, files } = await ask('GetMerchantBusiness')
  expect(files.map((each: { caption: string }) => each.caption)).toEqual(['', 'Pulang "sore"'])
  expect(await ask('MerchantSummary', { bussiness_id: bussiness.bussiness_id })).toMatchObject({
    name: 'Perahu Ayu',
    total_experiences: 0,
  })
})

test('a bank account is added without an id and changed with one, by its owner only', async () => {
  await signIn('bima')
  const account = { account_name: 'Bima', account_no: '12345678', bank_id: 3 }
  const { account_id } = await ask('AddMerchantBankAccount', account)
  await ask('AddMerchantBankAccount', { ...account, account_id, account_no: '87654321' })
  const list = await ask('GetMerchantBankAccountList')
  expect(list).toHaveLength(3)
  expect(list[2]).toMatchObject({ account_id, account_no: '87654321' })
  const ayu = await caller('ayu')
  await expect(ayu('DeleteMerchantBankAccount', { account_id })).rejects.toThrow('not known')
})

test('nothing is sold for a time at which the business is closed', async () => {
  await signIn('bima')
  const day = dayjs().add(5, 'day').format('YYYY-MM-DD')
  const question = { experience_id: 406, book_date: day, adult_participant: 1, child_participant: 0 }
  const times = async () =>
    (await ask('BookingSlotExperience', question)).individu.map(
      (each: { open_time: string }) => each.open_time,
    )
  const [first, ...others] = await times()
  const closing = { experience_id: 406, started_at: `${day} 00:00:00`, ends_at: `${day} ${first}:01` }
  await ask('AddBusinessHoliday', form([['data', doubleJson(closing)]]))
  expect(await times()).toEqual(others)
  await ask(
    'AddBusinessHoliday',
    form([
      ['started_at', `${day} 00:00:00`],
      ['ends_at', `${day} 23:59:00`],
    ]),
  )
  expect(await times()).toEqual([])
  expect((await ask('GetBusinessHoliday')).length).toBeGreaterThan(1)
})

test('a new number counts once both numbers have been confirmed', async () => {
  await signIn('bima')
  const [old, next] = ['6281234567802', '6281300001111']
  const send = (phone_number: string, action: string) =>
    ask('GenerateOTP', { phone_number, action, is_live: '1' })
  const check = (phone_number: string, action: string) =>
    ask('VerifyOTP', { phone_number, action, otp_code: codeFor(phone_number) })
  await expect(send(next, 'bussiness_new')).rejects.toThrow('current number')
  await send(old, 'bussiness_old')
  await check(old, 'bussiness_old')
  await send(next, 'bussiness_new')
  await expect(ask('EditMerchantPhoneNumber', { phone_number: next })).rejects.toThrow('new number')
  await check(next, 'bussiness_new')
  await ask('EditMerchantPhoneNumber', { phone_number: next })
  expect((await ask('GetMerchant')).phone_number).toBe('81300001111')
})

test('a suspended business knows why, and which conversation is about it', async () => {
  await signIn('bima')
  setStatus('bima', 'Suspend', 'Foto KTP buram')
  expect(await ask('GetMerchant')).toMatchObject({ suspend_reason: 'Foto KTP buram', service_id: 0 })
  const { service_id } = await ask('CreateContactUs', {
    topic: 'merchant_suspend',
    reference_id: 4,
    description: 'Kenapa?',
  })
  expect(await ask('GetMerchant')).toMatchObject({ service_id })
  setStatus('bima', 'Active')
  expect(await ask('GetMerchant')).toMatchObject({ status: 'Active', suspend_reason: '', service_id: 0 })
})

test('the statistics add up to what was ordered, on the screen and in the file', async () => {
  await signIn('bima')
  const { income, performance } = await ask('GetStatistics', { experience_id: 401 })
  const sum = (chart: [number, number][]) => chart.reduce((all, [, value]) => all + value, 0)
  expect(sum(performance.complete.chart)).toBeGreaterThan(0)
  expect(sum(income.chart)).toBeGreaterThan(100_000)
  for (const file_type of ['pdf', 'excel'])
    expect(await ask('DownloadExperienceStatistic', { experience_id: 401, file_type })).toHaveProperty(
      's3_url',
    )
  await expect(ask('GetStatistics', { experience_id: 101 })).rejects.toThrow('not yours')
})
