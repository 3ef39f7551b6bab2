import { answerWith } from '@sandbox/connect'
import { fireEvent, screen } from '@testing-library/react-native'
import { open, settled, startApp } from '@/app/testApp'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import HelpService from '.'

afterEach(() => jest.useRealTimers())

test('what is typed while a reply is on its way stays', async () => {
  await startApp({ HelpService }, { as: 'ayu' })
  await open(name.HELP_SERVICE, { service_id: 1, role: 'dovuzezez' })
  const field = () => screen.getByPlaceholderText(translator.t('reply'))
  const type = (text: string) => settled(() => void fireEvent.changeText(field(), text), 0)
  const send = () => void fireEvent.press(screen.getByText(translator.t('send')))
  await type('When?')
  await answerWith({ path: 'chat/create', delay: 500 })
  await settled(send, 100)
  await type('When? Soon?')
  await settled()
  expect(field().props.value).toBe(' Soon?')
  await settled(send)
  expect(field().props.value).toBe('')
})
