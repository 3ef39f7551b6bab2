import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import type { Callbacks } from '@/state/request'
import { usePagedList } from '@/state/usePagedList'
import { Loaded } from './Loaded'
import { NextPage } from './NextPage'

interface Names {
  names: string[]
  next_page: number
}

const requests: Callbacks<Names>[] = []
const answer = (names?: string[], next_page = 0) =>
  act(() => {
    const { cb, onDone } = requests.pop()!
    if (names) cb?.({ code: 200, data: { names, next_page } })
    onDone?.()
  })

function Screen() {
  const list = usePagedList<string, Names, { page?: number }>(
    (_, callbacks) => {
      requests.push(callbacks)
      return { type: 'ASK' }
    },
    ({ names }) => names,
  )
  useEffect(() => list.load({}), [])
  const shown = list.items.length ? (
    list.items.map((name) => <Text key={name}>{name}</Text>)
  ) : (
    <Loaded of={list} placeholder={<Text>grey</Text>}>
      <Text>nobody</Text>
    </Loaded>
  )
  return (
    <>
      {shown}
      <Text onPress={() => list.load({})}>refresh</Text>
      <Text onPress={() => list.more()}>end</Text>
      <Text onPress={() => list.refresh()}>return</Text>
      <NextPage of={list.nextPage} />
    </>
  )
}

const texts = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => props.children)
    .filter((text) => !['refresh', 'end', 'return'].includes(text))
const press = (text: string) => fireEvent.press(screen.getByText(text))
const failed = ['Could not load this', 'Try Again']

test('a list is called empty only when the server has said so, and each failure can be tried again', async () => {
  await render(
    <Provider store={createStore(() => ({}))}>
      <Screen />
    </Provider>,
  )
  expect(texts()).toEqual(['grey'])
  await answer()
  expect(texts()).toEqual(failed)
  await press('Try Again')
  expect(texts()).toEqual(['grey'])
  await answer([])
  expect(texts()).toEqual(['nobody'])
  await press('refresh')
  await answer()
  expect(texts()).toEqual(failed)

  await press('Try Again')
  await answer(['Ayu'], 2)
  await press('end')
  await answer()
  expect(texts()).toEqual(['Ayu', ...failed])
  await press('Try Again')
  await answer(['Bima'])
  expect(texts()).toEqual(['Ayu', 'Bima'])

  // The user comes back to the screen: the old rows stay until both pages are there.
  await press('return')
  await answer(['Ayu'], 2)
  expect(texts()).toEqual(['Ayu', 'Bima'])
  await answer(['Citra'])
  expect(texts()).toEqual(['Ayu', 'Citra'])
})
