import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { service } from '@/navigation/service'
import { SearchNotFoundPanel } from './SearchNotFoundPanel'

const navigate = jest.spyOn(service, 'navigate').mockImplementation(() => {})

test.each([
  ['asks a guest to sign in', false, [], [{ type: 'AUTH_SET', payload: { modalVisible: true } }]],
  ['takes a member to the form', true, [['add_place']], []],
])('the button for a missing place %s', async (_, isLogin, routes, actions) => {
  navigate.mockClear()
  const store = createStore(() => ({ authentication: { isLogin } }))
  const dispatch = jest.spyOn(store, 'dispatch')
  await render(
    <Provider store={store}>
      <SearchNotFoundPanel />
    </Provider>,
  )
  screen.getByText('No adventure available')
  await fireEvent.press(screen.getByRole('button', { name: 'Add Place' }))
  expect(navigate.mock.calls).toEqual(routes)
  expect(dispatch.mock.calls.flat()).toEqual(actions)
})
