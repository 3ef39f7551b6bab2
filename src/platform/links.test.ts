import { Linking } from 'react-native'
// With ".ts", this is the phones' version. Without it, tests get the fake.
import { links } from './links.ts'

const settle = () => new Promise((resolve) => setTimeout(resolve))

test('reports the start link, resolves short links, and drops a link that a newer one overtook', async () => {
  process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN = 'https://go.kelvaro.example'
  jest.mocked(Linking.getInitialURL).mockResolvedValue('kelvaro://open?entity=dashboard')
  const answers: ((answer: { url: string }) => void)[] = []
  globalThis.fetch = jest.fn(() => new Promise((resolve) => answers.push(resolve as never)))
  const opened: string[] = []

  const stop = links.listen((url) => opened.push(url))
  await settle()
  const arrive = jest.mocked(Linking.addEventListener).mock.calls[0]![1]
  arrive({ url: 'https://go.kelvaro.example/a' })
  arrive({ url: 'https://go.kelvaro.example/b' })
  answers[1]?.({ url: 'https://kelvaro.example/?entity=b' })
  answers[0]?.({ url: 'https://kelvaro.example/?entity=a' })
  await settle()
  stop()

  expect(opened).toEqual(['kelvaro://open?entity=dashboard', 'https://kelvaro.example/?entity=b'])
})
