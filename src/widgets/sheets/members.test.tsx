import { act, fireEvent, screen } from '@testing-library/react-native'
import { createRef, type ReactElement, type Ref } from 'react'
import { ConfirmationSheet } from './ConfirmationSheet'
import { FilterByExperienceIdSheet } from './FilterByExperienceIdSheet'
import { FilterByStatusSheet } from './FilterByStatusSheet'
import { InfoSheet } from './InfoSheet'
import { OptionSheet } from './OptionSheet'
import { ReasonRejectionSheet } from './ReasonRejectionSheet'
import { renderSheets, slideAway } from './renderSheets'
import { PromoSettingSheet } from './SettingSheet'
import type { SheetHandle } from './Sheet'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const press = (name: string) => fireEvent.press(screen.getByText(name))
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text)
const isEnabled = (name: string) => screen.queryByRole('button', { name, disabled: false }) !== null

/** Renders a sheet and returns the function that opens it, after closing it if it is open. */
async function mount(sheet: (ref: Ref<SheetHandle<any>>) => ReactElement) {
  const ref = createRef<SheetHandle<any>>()
  await renderSheets(sheet(ref))
  return async (value?: unknown) => {
    await act(() => ref.current?._onClose())
    await slideAway()
    await act(() => ref.current?._onOpen(value))
  }
}

const answers = { title: 'Sure?', desc: 'Think', textButtonTop: 'Yes', textButtonBottom: 'No' }

test('a cancellation needs a reason, which the next one finds again', async () => {
  const onSubmit = jest.fn()
  const open = await mount((ref) => (
    <ConfirmationSheet {...answers} ref={ref} isCancellation appLanguage="en" onSubmit={onSubmit} />
  ))
  await open({ bookingId: 1, cancellation_policy: [{ description: 'Half is lost' }] })
  expect(isEnabled('Yes')).toBe(false)
  expect(screen.queryByText('Half is lost')).toBeNull()
  await press('cancellation policy')
  screen.getByText('Half is lost')
  await type('Give a reason', 'ill')
  screen.getByText('3/150')
  await press('Yes')
  expect(onSubmit).toHaveBeenLastCalledWith(1, 'ill')

  await open({ bookingId: 2 })
  await press('Yes')
  expect(onSubmit).toHaveBeenLastCalledWith(2, 'ill')
})

test('an order whose link is typed by hand asks for the link first, each time', async () => {
  const onSubmit = jest.fn()
  const open = await mount((ref) => <ConfirmationSheet {...answers} ref={ref} onSubmit={onSubmit} />)
  const order = { bookingId: 3, urlType: 'manual', needSetupUrl: true }
  await open(order)
  expect(isEnabled('Next')).toBe(false)
  await type('Enter Link URL for your Experience', 'https://meet')
  await open(order)
  expect(isEnabled('Next')).toBe(false)
  await type('Enter Link URL for your Experience', 'https://meet')
  await press('Next')
  await press('Yes')
  expect(onSubmit).toHaveBeenLastCalledWith(3, 'https://meet')

  await open({ ...order, needSetupUrl: false })
  await press('Yes')
  expect(onSubmit).toHaveBeenLastCalledWith(3, '')
})

test('a promotion hands on its rule alone and waits', async () => {
  const onSubmit = jest.fn()
  const open = await mount((ref) => <ConfirmationSheet {...answers} ref={ref} isPromo onSubmit={onSubmit} />)
  await open(9)
  await press('Yes')
  await slideAway()
  expect(onSubmit.mock.calls).toEqual([[9]])
  screen.getByText('Sure?')
})

test('a status that no entry has is no choice', async () => {
  const list = [
    { status: 'all', text: 'All' },
    { status: 'cancel', text: 'Cancelled' },
  ]
  const onSubmit = jest.fn()
  const open = await mount((ref) => <FilterByStatusSheet ref={ref} list={list} onSubmit={onSubmit} />)
  await open('gone')
  expect(isEnabled('Select')).toBe(false)
  await press('Cancelled')
  expect(onSubmit).not.toHaveBeenCalled()
  await press('Select')
  expect(onSubmit).toHaveBeenLastCalledWith(list[1])
  await open('all')
  await press('Select')
  expect(onSubmit).toHaveBeenLastCalledWith(list[0])
})

test('the chosen experience stays chosen', async () => {
  const list = [
    { experience_id: 'all', name: 'All Business' },
    { experience_id: 4, name: 'Surfing' },
  ]
  const onSubmit = jest.fn()
  const open = await mount((ref) => <FilterByExperienceIdSheet ref={ref} list={list} onSubmit={onSubmit} />)
  await open()
  expect(isEnabled('Select')).toBe(false)
  await press('Surfing')
  await press('Select')
  await open()
  await press('Select')
  expect(onSubmit.mock.calls).toEqual([[list[1]], [list[1]]])
})

test('an order is rejected for a listed reason or a typed one', async () => {
  const onSubmit = jest.fn()
  const open = await mount((ref) => (
    <ReasonRejectionSheet ref={ref} isOrderRejection list={[{ id: 1, reason: 'Full' }]} onSubmit={onSubmit} />
  ))
  const field = 'Enter cancellation reason'
  await open()
  expect(screen.getByPlaceholderText(field).props.editable).toBe(false)
  expect(isEnabled('Cancel This Order')).toBe(false)
  await press('Other')
  await type(field, ' ')
  expect(isEnabled('Cancel This Order')).toBe(true)
  await press('Full')
  expect(screen.getByPlaceholderText(field).props).toMatchObject({ editable: false, value: '' })
  await press('Cancel This Order')
  expect(onSubmit).toHaveBeenLastCalledWith('Full')

  await open()
  expect(isEnabled('Cancel This Order')).toBe(false)
  await press('Other')
  await type(field, 'Rain')
  await press('Cancel This Order')
  expect(onSubmit).toHaveBeenLastCalledWith('Rain')
})

test.each([
  ['statistics, under their own title', {}, ['Your business statistics', 'Viewed destinations']],
  ['a payment', { isPaymentInfo: true, title: 'Payment' }, ['Payment', 'Fund Location']],
  ['a text, whatever else is asked for', { isCancelInfo: true, isPaymentInfo: true, desc: 'Why' }, ['Why']],
  [
    'terms that are missing',
    { isCancelInfo: true, isList: true, desc: null },
    ['*) The refund is the ticket fee and does not include transaction fees'],
  ],
])('the explanation shows %s', async (_, props, texts) => {
  const open = await mount((ref) => <InfoSheet ref={ref} {...props} />)
  await open()
  for (const text of texts) screen.getByText(text)
})

test('a download format does what its screen has made for it', async () => {
  const ask = jest.fn()
  const open = await mount((ref) => (
    <OptionSheet ref={ref} isDownloadOption onPressOption={(value) => () => ask(value)} />
  ))
  await open()
  await press('Excel')
  expect(ask.mock.calls).toEqual([['excel']])
})

test.each([
  ['Active', 'Active', true],
  ['Inactive', 'Not Active', false],
])(
  'the menu of a promotion that is %s tells what was chosen, and for which one',
  async (status, text, on) => {
    const [toggle, edit, remove] = [jest.fn(), jest.fn(), jest.fn()]
    const open = await mount((ref) => (
      <PromoSettingSheet
        ref={ref}
        statusToggle={status}
        onPressStatusToggle={toggle}
        onPressEditPromo={edit}
        onPressDeletePromo={remove}
      />
    ))
    await open(12)
    screen.getByText(text)
    await fireEvent.press(screen.getByRole('switch', { checked: on }))
    await press('Change')
    await press('Delete')
    for (const told of [toggle, edit, remove]) expect(told.mock.calls).toEqual([[12]])
  },
)
