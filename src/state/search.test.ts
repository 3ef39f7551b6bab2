import { search, searchSlice } from './search'
import { types } from './types'

const { add, remove, clear, addDestination, removeDestination } = search
const five = ['surf', 'batik', 'diving', 'yoga', 'hiking']

test.each([
  ['a keyword comes last, without the blanks around it', ['surf'], add(' batik '), ['surf', 'batik']],
  ['blanks alone are none', ['surf'], add('  '), ['surf']],
  ['a sixth drops the oldest', five, add('kayak'), ['batik', 'diving', 'yoga', 'hiking', 'kayak']],
  [
    'one of the newest moves, and the oldest drops too',
    five,
    add('diving'),
    ['batik', 'yoga', 'hiking', 'diving'],
  ],
  ['the oldest moves', five, add('surf'), ['batik', 'diving', 'yoga', 'hiking', 'surf']],
  ['one is removed', ['surf', 'batik'], remove('surf'), ['batik']],
  ['signing out clears with an action of its own', ['surf'], { type: types.CLEAR_DATA }, ['surf']],
  ['which leaves nothing', ['surf'], clear(), []],
])('%s', (_, history, action, expected) => {
  expect(searchSlice.reducer({ history, historyDestination: [] }, action).history).toEqual(expected)
})

test('destinations have a history of their own', () => {
  const actions = [addDestination('bali'), addDestination('lombok'), add('surf'), removeDestination('bali')]
  const both = actions.reduce(searchSlice.reducer, undefined)
  expect(both).toEqual({ history: ['surf'], historyDestination: ['lombok'] })
  expect(searchSlice.reducer(both, clear())).toEqual({ history: [], historyDestination: [] })
})
