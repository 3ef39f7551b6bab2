import { answerWith } from '@sandbox/connect'
import { startStore } from '@/app/testStore'
import type { RootState } from '@/state/slices'
import { businessAccount } from './actions'
import { closingForm, profileForm } from './forms'

afterEach(() => jest.useRealTimers())

const pass = (ms = 600) => jest.advanceTimersByTimeAsync(ms)
const parts = (form: FormData) =>
  [...(form as unknown as Iterable<[string, File | string]>)].map(([name, value]) => [
    name,
    typeof value === 'string' ? value : `${value.name} ${value.type}`,
  ])

test('a profile is sent with all its files, and texts that belong to them by their place', async () => {
  const form = await profileForm(
    {
      bussiness_name: 'Perahu Ayu',
      description: 'Fajar',
      file: [
        { file: 'uploads/1.webp', id: 7, caption: '' },
        { file: 'file:///a/b.JPG', caption: 'Pulang "sore"' },
      ],
      certificate: [{ file: 'file:///a/izin.pdf', name: 'Izin', organization: 'Dinas' }],
      facebook: '',
      instagram: 'perahu.ayu',
      website: '',
      deleted_file_id: [9, 4],
      deleted_certificate_id: [],
    },
    {},
  )
  expect(parts(form)).toEqual([
    ['bussiness_name', 'Perahu Ayu'],
    ['file', 'file_0.webp image/png'],
    ['file', 'file_1.JPG image/png'],
    ['certificate', 'file_0.pdf application/pdf'],
    ['caption', String.raw`"[\"\",\"Pulang \\\"sore\\\"\"]"`],
    ['certificate_name', String.raw`"[\"Izin\"]"`],
    ['organization', String.raw`"[\"Dinas\"]"`],
    ['deleted_file_id', '9,4'],
    ['deleted_certificate_id', ''],
    ['facebook', ''],
    ['instagram', 'perahu.ayu'],
    ['website', ''],
    ['is_update_profile', '0'],
    ['description', 'Fajar'],
  ])
})

test('closing all is told in local time, closing some experiences as it is held', () => {
  const range = { started_at: new Date(2026, 11, 31, 18, 5), ends_at: '2027-01-02 08:00:00' }
  expect(parts(closingForm({ is_general: 1, body: [range, range] }))).toEqual(
    [1, 2].flatMap(() => [
      ['started_at', '2026-12-31 18:05:00'],
      ['ends_at', '2027-01-02 08:00:00'],
    ]),
  )
  const body = [{ experience_id: 12, holidays: [range] }]
  const [[name, value] = []] = parts(closingForm({ is_general: 0, body }))
  expect([name, JSON.parse(JSON.parse(value!))]).toEqual([
    'data',
    { experience_id: 12, started_at: range.started_at.toISOString(), ends_at: range.ends_at },
  ])
  expect(parts(closingForm({ is_general: 0, body: [] }))).toEqual([['is_general', '0']])
})

test('an account is added once, however often the button is pressed, and a refusal cannot be repeated', async () => {
  const store = await startStore({ as: 'bima' })
  const state = (): RootState => store.getState()
  const account = { account_name: 'Bima', account_no: '12345678', bank_id: 3 }
  store.dispatch(businessAccount.createMerchantBankAccount(account))
  store.dispatch(businessAccount.createMerchantBankAccount(account))
  await pass()
  store.dispatch(businessAccount.getMerchantBankAccountList())
  await pass()
  expect(state().business_account.dataMerchantBankAccountList).toHaveLength(3)
  await answerWith({ path: 'bank-account/add', code: 400 })
  store.dispatch(businessAccount.createMerchantBankAccount(account))
  await pass()
  expect(state().error.actions).toEqual([null])
})

test('everybody who asks for the owner gets an answer', async () => {
  const store = await startStore({ as: 'bima' })
  const dashboard = jest.fn()
  const owner = jest.fn()
  for (const cb of [dashboard, owner]) {
    store.dispatch(businessAccount.getMerchant({ cb }))
    await pass(1)
  }
  await pass()
  expect([dashboard, owner].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})

test('who signs in next finds nothing of the last business', async () => {
  const store = await startStore({ as: 'bima' })
  store.dispatch(businessAccount.getMerchant())
  store.dispatch(businessAccount.updateMerchantStatus('Suspend'))
  await pass()
  const slice = () => (store.getState() as RootState).business_account
  expect(slice().dataMerchant.name).toBe('Bima Pratama')
  store.dispatch({ type: 'CLEAR_DATA' })
  expect([slice().dataMerchant, slice().merchantStatus]).toEqual([{}, ''])
})
