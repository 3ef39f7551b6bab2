import { act, fireEvent, render, renderHook, screen, userEvent } from '@testing-library/react-native'
import { TextInput } from 'react-native'
import { Provider } from 'react-redux'
import type { Store } from 'redux'
import { types } from '@/state/types'
import { DefaultTextInput, type DefaultTextInputProps } from './DefaultTextInput'
import { type Field, inOrder } from './fields'
import { InputTextNew } from './InputTextNew'
import { PasswordInput } from './PasswordInput'
import { useForm } from './useForm'

type Values = Record<'name' | 'email' | 'city', string>

let form: ReturnType<typeof useForm<Values>>
const send = jest.fn()
const dispatch = jest.fn()
const store = { dispatch, getState: () => ({}), subscribe: () => () => {} } as unknown as Store
const submit = () => act(async () => form.submit(send))

type Settings = { [key in keyof Values]?: DefaultTextInputProps }
const Fields = ({ name, email, city }: Settings) => {
  form = useForm({ name: 'Ayu', email: '', city: '' })
  return (
    <>
      <InputTextNew {...form.field('name')} label="name" editable={name?.textInputProps?.editable} />
      {email && <DefaultTextInput {...form.field('email')} label="email" {...email} />}
      {city && <DefaultTextInput {...form.field('city')} label="city" {...city} />}
    </>
  )
}
const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={store}>{children}</Provider>
const show = (fields: Settings) => render(<Fields {...fields} />, { wrapper })
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text)

/** The label of the field that was asked to take the focus last. */
const focused = () => {
  const { contexts } = jest.mocked(TextInput.prototype.focus).mock
  return contexts.at(-1)?.props.accessibilityLabel
}

beforeEach(() => jest.clearAllMocks())

test('a form hands over all values, or goes to its first failing field', async () => {
  const user = userEvent.setup()
  await show({ email: { textInputProps: { keyboardType: 'email-address' } }, city: { required: true } })
  await user.type(screen.getByLabelText('email'), 'ayu')
  await submit()
  expect(send).not.toHaveBeenCalled()
  expect(focused()).toBe('email')
  screen.getByText('Incorrect Email Address')
  screen.getByText('Required')

  await user.type(screen.getByLabelText('email'), '@mail.com')
  await act(() => form.setForm('city', 'Ubud'))
  expect(screen.queryByText(/Incorrect|Required/)).toBeNull()
  await submit()
  expect(send).toHaveBeenCalledWith({ name: 'Ayu', email: 'ayu@mail.com', city: 'Ubud' })
})

const refusal = (...codes: string[]) => ({
  code: 400,
  error: { message: 'Not now', errors: codes.map((code) => ({ code, message: `Wrong ${code}` })) },
})

test('a refusal stands under the fields that it names, the first of them in focus, until one is touched', async () => {
  await show({ email: {}, city: {} })
  await type('email', 'ayu@mail.com')
  await act(() => form.refuse(refusal('city', 'email', 'device')))
  expect(focused()).toBe('email')
  await fireEvent(screen.getByLabelText('email'), 'focus')
  expect(screen.getAllByText(/Wrong/).map(({ props }) => props.children)).toEqual([
    'Wrong email',
    'Wrong city',
  ])
  expect(dispatch).not.toHaveBeenCalled()
  await fireEvent(screen.getByLabelText('name'), 'focus')
  expect(screen.queryByText(/Wrong/)).toBeNull()
  await submit()
  expect(send.mock.lastCall?.[0].email).toBe('ayu@mail.com')
})

test('what is missing stays marked until it is there, in forms that remind of it', async () => {
  const { result } = await renderHook(() => useForm({ title: '', text: '' }, { remindsOfMissing: true }), {
    wrapper,
  })
  const said = () => [result.current.field('title').errorProps, result.current.field('text').errorProps]
  await act(() => result.current.tell({ title: 'Required', text: 'Required' }, false))
  await act(() => result.current.field('title').onFocus())
  expect(said()).toEqual([['Required'], ['Required']])
  await act(() => result.current.setForm('title', 'Go early'))
  expect(said()).toEqual([undefined, ['Required']])
})

test('a refusal that names no field on the screen goes to the error panel', async () => {
  await show({ email: {} })
  await act(() => form.refuse(refusal('city')))
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ type: types.ACTION_ERR, errMessage: 'Not now' }),
  )
})

test('nothing is sent again before the request has ended, and one that follows it', async () => {
  await show({})
  send.mockImplementation(() => form.sending.onStart())
  await act(async () => {
    form.submit(send)
    form.submit(send)
  })
  expect(form.isBusy).toBe(true)
  await act(() => form.sending.onStart())
  await act(() => form.sending.onDone())
  await submit()
  expect(send).toHaveBeenCalledTimes(1)
  await act(() => form.sending.onDone())
  await submit()
  expect(send).toHaveBeenCalledTimes(2)
})

test('a field that has left the screen does not hold up the form, and has kept its text when it is back', async () => {
  const { rerender } = await show({ city: { required: true } })
  await type('city', 'Ubud')
  await type('city', '')
  await rerender(<Fields />)
  await submit()
  expect(send).toHaveBeenCalledTimes(1)
  await act(() => form.setForm('city', 'Ubud'))
  await rerender(<Fields city={{}} />)
  expect(screen.getByLabelText('city')).toHaveProp('value', 'Ubud')
})

test('a fixed value stands whatever is typed', async () => {
  await render(<DefaultTextInput label="code" value="BALI2026" />)
  await type('code', '')
  expect(screen.getByLabelText('code')).toHaveProp('value', 'BALI2026')
})

test('fields stand in the order of the screen, not of their registration', () => {
  const field = (refKey: string, y: number): Field => ({
    refKey,
    input: { current: { y, compareDocumentPosition: (other: any) => (other.y < y ? 2 : 4) } as any },
    checkError: (report) => report(),
  })
  const fields = inOrder({ low: field('low', 3), top: field('top', 1), middle: field('middle', 2) })
  expect(fields.map(({ refKey }) => refKey)).toEqual(['top', 'middle', 'low'])
})

test('the return key goes to the next field that takes a text', async () => {
  await show({ email: { textInputProps: { editable: false } }, city: {} })
  await fireEvent(screen.getByLabelText('name'), 'submitEditing')
  expect(focused()).toBe('city')
})

test('a password is masked until its eye is tapped', async () => {
  await render(<PasswordInput label="Secret" required />)
  const secret = screen.getByLabelText('Secret')
  expect(secret).toHaveProp('secureTextEntry', true)
  await fireEvent.press(screen.getByRole('button', { name: 'Show Password' }))
  expect(secret).toHaveProp('secureTextEntry', false)
  await fireEvent.changeText(secret, 'weak')
  await fireEvent(secret, 'blur')
  screen.getByText(/Password must be longer/)
})
