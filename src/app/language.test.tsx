import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { setLanguage, translator } from '@/i18n'
import { name } from '@/navigation/name'
import { container } from '@/navigation/service'
import { error } from '@/state/error'
import { main } from '@/state/main'
import { useDidMount } from '@/utilities/hooks'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { useForm } from '@/widgets/inputs/useForm'
import { ErrorProcessPanel } from './ErrorProcessPanel'
import { open, settled, startApp } from './testApp'

afterEach(() => jest.useRealTimers())

test('another language changes all texts and asks the server anew, but keeps what is filled in', async () => {
  const asked: string[] = []
  const NewHome = () => {
    useDidMount(() => asked.push(translator.locale))
    return <Text>Home</Text>
  }
  const GiveUsFeedback = () => {
    const { field } = useForm({ text: '' })
    return <InputTextNew {...field('text')} label={translator.t('language')} />
  }
  const store = await startApp({ NewHome, GiveUsFeedback })
  await open(name.HOME)
  await open(name.GIVE_US_FEEDBACK)
  await settled(() => void fireEvent.changeText(screen.getByLabelText('Language'), 'Long story'))
  const { key } = container.getCurrentRoute()!
  await settled(() => store.dispatch(main.set({ lang: 'id' })))
  expect(screen.getByLabelText('Bahasa').props.value).toBe('Long story')
  expect(asked).toEqual(['en', 'id'])
  expect(container.getCurrentRoute()!.key).toBe(key)
})

test('what has failed before the texts of the language were there is told in that language after all', async () => {
  const store = await startApp()
  await render(
    <Provider store={store}>
      <ErrorProcessPanel />
    </Provider>,
  )
  await settled(() => store.dispatch(main.set({ lang: 'en' })))
  await settled(() => store.dispatch(error.addErrorAction({ originAction: null, errMessage: '' })))
  screen.getByText('Connection Failed', { exact: false })
  // The store knows the language before its texts have arrived.
  await settled(() => void setLanguage('id'))
  screen.getByText('Maaf', { exact: false })
  expect(screen.queryByText('Connection Failed', { exact: false })).toBeNull()
})
