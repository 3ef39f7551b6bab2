import { asked, order } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { open, settled, startApp } from '@/app/testApp'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { SheetHost } from '@/widgets/sheets/SheetHost'
import EditOwnerData from './EditOwnerData'
import PersonalBusinessStep2 from './PersonalBusinessStep2'
import SetClosingTime from './SetClosingTime'

afterEach(() => jest.useRealTimers())

const withSheets = (Screen: ComponentType) => () => (
  <>
    <Screen />
    <SheetHost />
  </>
)

const press = (text: string | RegExp) =>
  settled(() => void fireEvent.press(screen.getAllByText(text).at(-1)!))
const type = (label: string, text: string) =>
  settled(() => void fireEvent.changeText(screen.getByLabelText(label), text))

test.each([
  [name.SET_CLOSING_TIME, 'holiday/add', ['Tambah Tanggal Tutup', /\d{4}, /, 'Simpan Perubahan']],
  [name.EDIT_OWNER_DATA, 'otp/generate', ['Ganti', 'Iya, Yakin']],
] as const)('who has left %s stays where they are when the answer comes', async (route, path, buttons) => {
  await startApp({ SetClosingTime, EditOwnerData: withSheets(EditOwnerData) }, { as: 'bima' })
  const tomorrow = new Date(Date.now() + 86_400_000)
  jest.spyOn(ModalDatePickerRef, 'open').mockImplementation((options) => options?.onConfirm?.(tomorrow))
  await open(name.BUSINESS_SETTING)
  await open(route)
  await order({ path, delay: 3000 })
  for (const button of buttons) await press(button)
  await settled(() => service.goBack())
  await settled(undefined, 5000)
  expect(await asked(path)).toHaveLength(1)
  expect(service.getCurrentRoute()).toBe(name.BUSINESS_SETTING)
})

test('the bank account of a registration is typed and added once, however often its screen opens', async () => {
  await startApp({ PersonalBusinessStep2: withSheets(PersonalBusinessStep2) }, { as: 'bima' })
  const openForm = () => open(name.PERSONAL_BUSINESS_ACCOUNT_STEP_2)
  await openForm()
  await type('Nama pemilik rekening', 'Bima Pratama')
  await settled(() => service.goBack())
  await openForm()
  expect(screen.getByLabelText('Nama pemilik rekening').props.value).toBe('Bima Pratama')

  await press('Pilih bank')
  await press('Bank Mandiri')
  await press('Pilih')
  await type('Nomor rekening', '1022334455')
  await order({ path: 'bank-account/add', delay: 3000 })
  await press('Kirim Informasi Rekening')
  await settled(() => service.goBack())
  await settled(undefined, 5000)
  await openForm()
  const append = jest.spyOn(FormData.prototype, 'append')
  await press('Kirim Informasi Rekening')
  const parts = Object.fromEntries(append.mock.calls as unknown as [string, unknown][])
  expect(parts).toMatchObject({ account_no: '1022334455', account_id: expect.stringMatching(/^\d+$/) })
})
