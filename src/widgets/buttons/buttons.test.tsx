import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { colors } from '@/theme'
import { Button } from './Button'
import { ButtonNew } from './ButtonNew'
import { TextButton } from './TextButton'

const onPress = jest.fn()
const pressed = async () => {
  onPress.mockClear()
  await fireEvent.press(screen.getByRole('button'))
  return onPress.mock.calls.length
}
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style)

test.each<[string, ComponentType<any>, object, number]>([
  ['Button', Button, { text: 'Go' }, 1],
  ['disabled Button', Button, { text: 'Go', disabled: true }, 0],
  ['busy Button', Button, { text: 'Go', isLoading: true }, 0],
  ['ButtonNew', ButtonNew, { children: 'Go' }, 1],
  ['disabled ButtonNew', ButtonNew, { children: 'Go', disabled: true }, 0],
  ['TextButton', TextButton, { text: 'Go' }, 1],
  ['disabled TextButton', TextButton, { text: 'Go', disabled: true }, 0],
])('a press on a %s', async (_, Widget, props, calls) => {
  await render(<Widget {...props} onPress={onPress} />)
  expect(await pressed()).toBe(calls)
})

test('a busy button keeps its name though the label is gone', async () => {
  await render(<Button text="Go" isLoading />)
  expect(screen.getByRole('button', { name: 'Go', busy: true })).toBeTruthy()
  expect(screen.queryByText('Go')).toBeNull()
})

test('a label style replaces that of the plain button and adds to all others', async () => {
  const styleText = { color: colors.red }
  await render(
    <>
      <Button text="plain" styleText={styleText} />
      <Button text="outlined" onlyBorder styleText={styleText} />
    </>,
  )
  expect(styleOf('plain')).toEqual(styleText)
  expect(styleOf('outlined')).toMatchObject({ fontSize: 14, ...styleText })
})
