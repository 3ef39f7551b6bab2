import { AppConfig } from '@/api/AppConfig'
import { downloads } from '@/platform/downloads'
import { testDevice } from '@/platform/testing'
import { downloadAndOpenFile } from './downloadAndOpenFile'

const download = (options: { url: string; fileName: string; prefix?: string; type?: string }) =>
  new Promise<string>((resolve) => {
    downloadAndOpenFile({
      ...options,
      callback: () => resolve('opened'),
      callbackError: () => resolve('failed'),
    })
  })

beforeEach(() => testDevice.calls.splice(0))
afterEach(() => jest.restoreAllMocks())

test('a file of the server is downloaded once and opened each time', async () => {
  const file = { url: 'export/a b.pdf', fileName: 'Statistics-1.pdf', prefix: 'Kelvaro-' }
  expect(await download(file)).toBe('opened')
  expect(await download(file)).toBe('opened')
  expect(testDevice.calls).toEqual([
    ['download', `${AppConfig.API_HOST}/api/s3/get_file?file_key=export/a b.pdf`, 'Kelvaro-Statistics-1.pdf'],
    ['openFile', 'Kelvaro-Statistics-1.pdf'],
    ['openFile', 'Kelvaro-Statistics-1.pdf'],
  ])
})

test('a table comes from its own address', async () => {
  await download({ url: 'https://files.example/b.xlsx', fileName: 'b.xlsx', type: 'excel' })
  expect(testDevice.calls[0]).toEqual(['download', 'https://files.example/b.xlsx', 'b.xlsx'])
})

test('a file that no app can open is on the phone all the same', async () => {
  jest.spyOn(downloads, 'open').mockRejectedValue(new Error('no viewer'))
  expect(await download({ url: 'b', fileName: 'b.xlsx' })).toBe('opened')
  expect(testDevice.calls.at(-1)).toEqual(['alert', 'File downloaded successfully'])
})

test.each([
  ['a refused permission', () => jest.spyOn(downloads, 'requestStoragePermission').mockResolvedValue(false)],
  ['a failed download', () => jest.spyOn(downloads, 'save').mockRejectedValue(new Error('offline'))],
])('%s is said and reported', async (reason, happen) => {
  happen()
  expect(await download({ url: 'c', fileName: reason })).toBe('failed')
  expect(testDevice.calls.at(-1)).toEqual(['alert', 'Failed to download data'])
})
