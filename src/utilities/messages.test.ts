import { testDevice } from '@/platform/testing'
import { getErrorMessage, getMessageError, showMessageError } from './messages'

const errors = [
  { code: 'email', message: 'The e-mail address is taken' },
  { code: 'name', message: 'The name is too short' },
  { code: 453, message: 'The session has ended' },
  { code: 'id_card' },
]
const failure = { type: 'UPDATE_PROFILE_FAIL', payload: { errors: errors.slice(0, 2) } }
const messages = ['The e-mail address is taken', 'The name is too short']

test.each([
  ['email', ['The e-mail address is taken']],
  ['453', ['The session has ended']],
  ['Email', undefined],
  ['id_card', undefined],
])('the message for the field %p is %p', (code, message) => {
  expect(getErrorMessage(errors, code)).toEqual(message)
})

test('an answer without errors has no message', () => {
  expect(getErrorMessage(undefined, 'email')).toBeUndefined()
})

const unknown = 'Something went wrong. Please try again.'
test.each([
  [failure, messages],
  [JSON.stringify(failure), messages],
  ['Cannot access location', ['Cannot access location']],
  ['404', unknown],
  ['null', unknown],
  ['', unknown],
  [undefined, unknown],
  [{ payload: { errors: [{ code: 'name' }] } }, unknown],
])('%p says %p', (source, said) => {
  expect(getMessageError(source)).toEqual(said)
  expect(getMessageError(source, '\n')).toBe([said].flat().join('\n'))
})

test('the alert closes by a tap outside it unless it asks something', () => {
  const buttons = [{ text: 'Cancel' }, { text: 'Try again' }]
  showMessageError('Cannot access location')
  showMessageError(failure, buttons)
  expect(testDevice.calls).toEqual([
    ['alert', 'Sorry ...', 'Cannot access location', [{ text: 'Close' }], { cancelable: true }],
    ['alert', 'Sorry ...', messages.join(', '), buttons, { cancelable: false }],
  ])
})
