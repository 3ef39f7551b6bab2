import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { type ComponentType, createRef } from 'react'
import { Keyboard, type KeyboardEventName, type ScrollViewInstance, Text, TextInput } from 'react-native'
import { ContainerFlatListWrap } from './ContainerFlatListWrap'
import { ContainerScrollViewWrap } from './ContainerScrollViewWrap'

jest.useFakeTimers()

const listeners = new Map<KeyboardEventName, Set<(event: any) => void>>()
jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
  const all = listeners.get(event) ?? new Set()
  listeners.set(event, all.add(listener))
  return { remove: () => all.delete(listener) } as any
})
const keyboard = (event: KeyboardEventName) =>
  act(() => {
    for (const listener of listeners.get(event) ?? []) listener({ endCoordinates: { screenY: 500 } })
  })

const fixed = { ListHeaderComponent: <Text>above</Text>, ListFooterComponent: <Text>below</Text> }
const regions = () => ['above', 'below'].filter((text) => screen.queryByText(text))

const noRow = { renderItem: () => null }

test.each<[string, ComponentType<any>, object, string[]]>([
  ['form', ContainerScrollViewWrap, {}, []],
  ['list', ContainerFlatListWrap, noRow, []],
  ['form that keeps its message bar', ContainerScrollViewWrap, { register: true }, ['above', 'below']],
  [
    'form that watches no keyboard',
    ContainerScrollViewWrap,
    { disableKeyboardListener: true },
    ['above', 'below'],
  ],
])('the fixed regions of a %s while somebody types', async (_, Container, props, whileTyping) => {
  await render(<Container {...fixed} {...props} />)
  await keyboard('keyboardDidShow')
  expect(regions()).toEqual(whileTyping)
  await keyboard('keyboardDidHide')
  expect(regions()).toEqual(['above', 'below'])
})

test('a footer that would fill a small screen scrolls with the form', async () => {
  await render(<ContainerScrollViewWrap {...fixed} />)
  const layout = { height: 700 }
  await act(() => fireEvent(screen.getByText('below').parent!, 'layout', { nativeEvent: { layout } }))
  await keyboard('keyboardDidShow')
  expect(regions()).toEqual(['below'])
})

test.each([
  ['at the edge of the keyboard makes room for its message', { bottom: 400, height: 47 }, [{ y: 172 }]],
  ['with room below it stays where it is', { bottom: 300, height: 47 }, []],
  ['as high as the room that is left stays, too', { bottom: 500, height: 390 }, []],
])('a field %s', async (_, place, scrolled) => {
  const ref = createRef<ScrollViewInstance>()
  await render(
    <ContainerScrollViewWrap scrollViewProps={{ ref }}>
      <TextInput accessibilityLabel="name" />
    </ContainerScrollViewWrap>,
  )
  const scrollTo = jest.fn()
  const seen = { bottom: 400, height: 400 }
  Object.assign(ref.current!, {
    ...{ scrollTo, scrollTop: 100, contains: () => true },
    getBoundingClientRect: () => seen,
  })
  const field: any = { getBoundingClientRect: () => place }
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field)
  await act(() => fireEvent(screen.getByLabelText('name'), 'focus'))
  await act(() => jest.runAllTimers())
  expect(scrollTo.mock.calls.flat()).toEqual(scrolled)
})

test('a list draws its rows, the last line of a grid as well, and asks for more at its end', async () => {
  const onEndReached = jest.fn()
  await render(
    <ContainerFlatListWrap
      data={[{ id: 5 }, { id: 5 }, { id: 7 }]}
      keyExtractor="id"
      renderItem={({ item, index }) => <Text>{`${index}: ${item.id}`}</Text>}
      flatListProps={{ numColumns: 2, onEndReached }}
    />,
  )
  expect(screen.getAllByText(/: /).map(({ props }) => props.children)).toEqual(['0: 5', '1: 5', '2: 7'])
  await waitFor(() => expect(onEndReached).toHaveBeenCalled())
})
