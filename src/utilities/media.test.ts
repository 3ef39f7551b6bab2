import { testDevice } from '@/platform/testing'
import { appendMedia, compress } from './media'

const photo = { path: "/it's/a.b/one.JPG", mime: 'image/jpeg' }
const video = { path: '/two.mp4', mime: 'video/mp4' }
const scale = "scale='bitand(oh*dar,65534)':'min(720,ih)'"

test('all are shrunk in one run, the same file only once, and go out in their order', async () => {
  const shrunk = await compress([video, photo, video])
  const [, args] = testDevice.calls.at(-1)!
  expect(args).toEqual([
    ...['-hide_banner', '-y', '-i', '/two.mp4', '-i', "/it's/a.b/one.JPG"],
    ...['-map', '0', '-vf', scale, '-preset', 'fast', '-crf', '28', '/two.mp4-out.mp4'],
    ...['-map', '1', '-vf', scale, "/it's/a.b/one.JPG-out.JPG"],
  ])
  const form = new FormData()
  await appendMedia(form, 'media', shrunk, 7)
  await appendMedia(form, 'file', [photo])
  const names = [...form.getAll('media'), ...form.getAll('file')].map((file) => (file as File).name)
  expect(names).toEqual([
    expect.stringMatching(/^file_0\.7\.\d{13}\.mp4$/),
    expect.stringMatching(/^file_1\.7\.\d{13}\.JPG$/),
    expect.stringMatching(/^file_2\.7\.\d{13}\.mp4$/),
    'file_0.JPG',
  ])
})
