import blobUtil from 'react-native-blob-util'
import type { Files } from './types'

/** Each run of the app numbers its copies anew, and so writes over those of the last one. */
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
