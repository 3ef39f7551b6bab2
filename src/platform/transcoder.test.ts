// With ".ts", this is the phones' version. Without it, tests get the fake.
import { transcode } from './transcoder.ts'

let mockTell: (part: number) => void

jest.mock('react-native-compressor', () => ({
  createVideoThumbnail: async () => ({ width: 1080, height: 1920 }),
  Video: {
    compress(_path: string, _options: object, onProgress: typeof mockTell) {
      mockTell = onProgress
      onProgress(0.9)
      return new Promise(() => {})
    },
    cancelCompression() {},
  },
}))

test('a film that is given up has ended, whatever the phone still tells of it', async () => {
  const running = new AbortController()
  const onProgress = jest.fn(() => running.abort())
  const film = transcode(
    { path: '/film.mp4', mime: 'video/mp4' },
    { maxHeight: 720, signal: running.signal, onProgress },
  )
  await expect(film).rejects.toThrow('Given up')
  mockTell(1)
  expect(onProgress).toHaveBeenCalledTimes(1)
})
