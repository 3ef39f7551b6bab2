import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { useState } from 'react'
import { Text, TextInput } from 'react-native'
import { DefaultTextInput, type DefaultTextInputProps } from './DefaultTextInput'
import { type Field, getRefData, type RefInput, useRefInput } from './fields'
import { PasswordInput } from './PasswordInput'

let refInput: RefInput
const onSuccess = jest.fn()
const onFailure = jest.fn()
const submit = () => act(() => getRefData(refInput, onSuccess, onFailure))

const Fields = ({ fields }: { fields: DefaultTextInputProps[] }) => {
  const [table, _setRefInput] = useRefInput()
  refInput = table
  return fields.map((field) => (
    <DefaultTextInput key={field.refKey} ref={_setRefInput} label={field.refKey} {...field} />
  ))
}

/** The label of the field that was asked to take the focus last. */
const focused = () => {
  const { contexts } = jest.mocked(TextInput.prototype.focus).mock
  return contexts.at(-1)?.props.accessibilityLabel
}

beforeEach(() => jest.clearAllMocks())

test('a form hands back all values, or goes to its first failing field', async () => {
  const user = userEvent.setup()
  const email = { refKey: 'email', textInputProps: { keyboardType: 'email-address' as const } }
  await render(
    <Fields fields={[{ refKey: 'name', initialValue: 'Ayu' }, email, { refKey: 'city', required: true }]} />,
  )
  await user.type(screen.getByLabelText('email'), 'ayu')
  await submit()
  expect(onSuccess).not.toHaveBeenCalled()
  expect(onFailure.mock.calls).toEqual([['email']])
  expect(focused()).toBe('email')
  screen.getByText('Incorrect Email Address')
  screen.getByText('Required')

  await user.type(screen.getByLabelText('email'), '@mail.com')
  await user.type(screen.getByLabelText('city'), 'Ubud')
  expect(screen.queryByText(/Incorrect|Required/)).toBeNull()
  await submit()
  expect(onSuccess.mock.lastCall).toEqual([
    { name: 'Ayu', email: 'ayu@mail.com', city: 'Ubud' },
    expect.objectContaining({ city: { value: 'Ubud', rawValue: 'Ubud' } }),
  ])
})

test('a message of the screen fails its field until the screen takes it back', async () => {
  const Screen = () => {
    const [errorProps, setErrors] = useState(['Taken', 'Too short'])
    const retry = () => {
      setErrors([])
      getRefData(refInput, onSuccess, onFailure)
    }
    return (
      <>
        <Fields fields={[{ refKey: 'name', errorProps }]} />
        <Text onPress={retry}>Retry</Text>
      </>
    )
  }
  await render(<Screen />)
  screen.getByText('Taken, Too short')
  await submit()
  expect(onFailure.mock.calls).toEqual([['name']])
  await fireEvent.press(screen.getByText('Retry'))
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(onFailure).toHaveBeenCalledTimes(1)
})

test('a fixed value holds over what is typed', async () => {
  await render(<Fields fields={[{ refKey: 'code', required: true, value: 'BALI2026' }]} />)
  await fireEvent.changeText(screen.getByLabelText('code'), '')
  await submit()
  expect(onSuccess.mock.lastCall?.[0]).toEqual({ code: 'BALI2026' })
})

test('a field that has left the screen neither holds up the form nor appears in it', async () => {
  const [name, city] = [{ refKey: 'name' }, { refKey: 'city', required: true }]
  const { rerender } = await render(<Fields fields={[name, city]} />)
  const gone = refInput.city
  await rerender(<Fields fields={[name]} />)
  await submit()
  expect(onSuccess.mock.lastCall?.[0]).toEqual({ name: '' })
  refInput.city = gone
  await submit()
  expect(onSuccess.mock.lastCall?.[0]).toEqual({ name: '' })
})

test('fields are asked in the order of the screen, not of their registration', async () => {
  const field = (refKey: string, y: number): Field => ({
    refKey,
    input: { current: { y, compareDocumentPosition: (other: any) => (other.y < y ? 2 : 4) } as any },
    checkError: (report) => report({ value: '', rawValue: '', haveError: true }),
  })
  refInput = { low: field('low', 3), top: field('top', 1), middle: field('middle', 2) }
  await submit()
  expect(onFailure.mock.calls).toEqual([['top']])
})

test('the return key goes to the next field that takes a text', async () => {
  const locked = { refKey: 'phone', textInputProps: { editable: false } }
  await render(<Fields fields={[{ refKey: 'name' }, locked, { refKey: 'city' }]} />)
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
