import blobUtil from 'react-native-blob-util'
import type { Files } from './types'

/** Numbers the fetched copies. Each run of the app starts at 0, and so overwrites those of the last run. */
let copies = 0

export const files: Files = {
  async append(form, part, { path, name, type }) {
    form.append(part, { uri: path, name, type } as unknown as Blob)
  },
  async fetch(url, headers) {
    const path = `${blobUtil.fs.dirs.CacheDir}/stored-${copies++}`
    const answer = await blobUtil.config({ path }).fetch('GET', url, headers)
    const { status } = answer.info()
    if (status === 200) return `file://${answer.path()}`
    answer.flush()
    throw new Error(`The file was answered with ${status}`)
  },
}
