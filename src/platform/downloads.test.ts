// biome-ignore lint/correctness/useReactNativePlatformComponents: Android's permissions are the subject
import { PermissionsAndroid, Platform } from 'react-native'
// With ".ts", this is the phones' version. Without it, tests get the fake.
import { downloads } from './downloads.ts'

const mockDisk = new Map<string, string>()
const mockShared: string[] = []
let mockStatus = 200

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: {
      dirs: { DownloadDir: '/downloads' },
      exists: async (path: string) => mockDisk.has(path),
      unlink: async (path: string) => void mockDisk.delete(path),
      mv: async (from: string, to: string) => {
        mockDisk.set(to, mockDisk.get(from)!)
        mockDisk.delete(from)
      },
    },
    config: ({ path }: { path: string }) => ({
      fetch: async () => {
        mockDisk.set(path, 'bytes')
        return { info: () => ({ status: mockStatus }) }
      },
    }),
    MediaCollection: { copyToMediaStore: async ({ name }: { name: string }) => mockShared.push(name) },
  },
}))

test('a file stands under its name only when it has arrived whole', async () => {
  mockStatus = 500
  await expect(downloads.save('https://x/1', 'statistics.pdf')).rejects.toThrow('500')
  expect([mockDisk.size, mockShared]).toEqual([0, []])

  mockStatus = 200
  await downloads.save('https://x/1', 'statistics.pdf')
  expect(await downloads.exists('statistics.pdf')).toBe(true)
  expect([mockDisk.size, mockShared]).toEqual([1, ['statistics.pdf']])
})

test('a name from outside leads to no other folder', async () => {
  mockDisk.clear()
  for (const name of ['../databases/app.db', '..', 'a/../../b.pdf']) await downloads.save('https://x/1', name)
  for (const path of mockDisk.keys()) expect(path).toMatch(/^\/downloads\/[^/.][^/]*$/)
  expect(mockShared.slice(-3).join()).not.toContain('/')
})

test.each([
  [28, 'granted', true],
  [28, 'denied', false],
  [29, 'never_ask_again', true],
  [35, 'never_ask_again', true],
] as const)('Android API %i answering %s may save: %s', async (version, answer, isAllowed) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  const { WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS
  const answers = { [WRITE_EXTERNAL_STORAGE]: answer, [READ_EXTERNAL_STORAGE]: answer }
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockResolvedValue(answers as never)
  expect(await downloads.requestStoragePermission()).toBe(isAllowed)
})
