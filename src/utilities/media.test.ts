import * as transcoder from '@/platform/transcoder'
import { appendMedia, compress } from './media'

const photo = { path: "/it's/a.b/one.JPG", mime: 'image/jpeg' }
const film = { path: '/two.mov', mime: 'video/quicktime' }
const transcode = jest.spyOn(transcoder, 'transcode')
const paths = () => transcode.mock.calls.map(([{ path }]) => path)

async function namesOf(media: Parameters<typeof appendMedia>[2], id?: number) {
  const form = new FormData()
  await appendMedia(form, 'file', media, id)
  return form.getAll('file').map((file) => (file as File).name)
}

beforeEach(() => transcode.mockClear())

test('each file is made smaller once, and all go out in their order under their own names', async () => {
  const parts: number[] = []
  const smaller = await compress([film, photo, film], { onPrepared: (part) => parts.push(part) })
  expect(paths()).toEqual([film.path, photo.path])
  expect(smaller.map(({ path }) => path)).toEqual([
    `/smaller${film.path}`,
    `/smaller${photo.path}`,
    `/smaller${film.path}`,
  ])
  expect(parts).toEqual([0.5, 1])
  expect(await namesOf(smaller, 7)).toEqual([
    expect.stringMatching(/^file_0\.7\.\d{13}\.mov$/),
    expect.stringMatching(/^file_1\.7\.\d{13}\.JPG$/),
    expect.stringMatching(/^file_2\.7\.\d{13}\.mov$/),
  ])
  expect(await namesOf([photo])).toEqual(['file_0.JPG'])
})

test('a film that became one of another kind says so in its name', async () => {
  transcode.mockResolvedValueOnce({ path: '/cache/9c.mp4', mime: 'video/mp4' })
  expect(await namesOf(await compress([film]))).toEqual(['file_0.mp4'])
})

test('one that cannot be read fails all, and who gives up begins no further one', async () => {
  transcode.mockRejectedValueOnce(new Error('Broken'))
  await expect(compress([film, photo])).rejects.toThrow()
  expect(paths()).toEqual([film.path])

  const running = new AbortController()
  const watch = { signal: running.signal, onPrepared: () => running.abort() }
  await expect(compress([film, photo], watch)).rejects.toThrow()
  expect(paths()).toEqual([film.path, film.path])
})
