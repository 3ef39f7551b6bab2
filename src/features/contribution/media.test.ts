import { storedFile } from '@/api/storedFile'
import { pagesOf } from './ReviewImageList/pages'
import { addressOf } from './VideoPlayer/address'

const elsewhere = 'https://pictures.example/a.jpg'

test.each([
  ['a storage key', 'clip.mp4', storedFile('clip.mp4')],
  ['an address', elsewhere, elsewhere],
  ['an address taken for a key', storedFile(elsewhere), elsewhere],
  ['an address without encryption, which is none', 'http://a.example', storedFile('http://a.example')],
])('a video is found by %s', (_, uri, address) => expect(addressOf(uri)).toBe(address))

test.each([
  ['a picture', { file: 'a', thumbnail: 'small' }, 'a'],
  ['a picture under another name', { file: 'a', filename: 'b', link: 'c' }, 'c'],
  ['a video', { type: 2, file: 'a', thumbnail: 'still' }, 'still'],
  ['a video without a still picture', { type: 'video', file: 'a' }, 'a'],
])('the viewer shows %s', (_, file, url) =>
  expect(pagesOf([null, {}, file], (uri) => (uri ? { uri } : undefined))).toMatchObject([
    { url, videoUrl: 'a' },
  ]),
)
