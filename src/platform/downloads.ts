// biome-ignore lint/correctness/useReactNativePlatformComponents: only asked on Android, below
import { PermissionsAndroid, Platform } from 'react-native'
import blobUtil from 'react-native-blob-util'
import type { Downloads } from './types'

const { fs } = blobUtil
const isIos = Platform.OS === 'ios'
const folder = isIos ? fs.dirs.DocumentDir : fs.dirs.DownloadDir

/** The name may come from the server: "/" and ".." in it must not lead to another folder. */
const inFolder = (name: string) => name.replace(/[/\\]/g, '_').replace(/^\.+/, '_')
const pathOf = (name: string) => `${folder}/${inFolder(name)}`

const types: Record<string, string> = {
  pdf: 'application/pdf',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
}
const typeOf = (name: string) => types[name.slice(name.lastIndexOf('.') + 1)] ?? 'application/octet-stream'

export const downloads: Downloads = {
  async requestStoragePermission() {
    // Since Android 10 apps need no permission to add files to shared folders, and later versions refuse it.
    if (isIos || Number(Platform.Version) >= 29) return true
    const { WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS
    const answers = await PermissionsAndroid.requestMultiple([WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE])
    return Object.values(answers).every((answer) => answer === PermissionsAndroid.RESULTS.GRANTED)
  },
  exists: (name) => fs.exists(pathOf(name)),
  async save(url, name) {
    const path = pathOf(name)
    // A file gets its own name only when it is complete.
    const part = `${path}.part`
    try {
      const { status } = (await blobUtil.config({ path: part }).fetch('GET', url)).info()
      if (status !== 200) throw new Error(`The download was answered with ${status}`)
      if (!isIos) {
        const file = { name: inFolder(name), parentFolder: '', mimeType: typeOf(name) }
        await blobUtil.MediaCollection.copyToMediaStore(file, 'Download', part)
      }
      await fs.mv(part, path)
    } catch (error) {
      await fs.unlink(part).catch(() => undefined)
      throw error
    }
  },
  async open(name) {
    const path = pathOf(name)
    if (isIos) await blobUtil.ios.openDocument(path)
    else await blobUtil.android.actionViewIntent(path, typeOf(name))
  },
}
