import blobUtil from 'react-native-blob-util'
import type { Files } from './types'

export const files: Files = {
  async append(form, part, { path, name, type }) {
    form.append(part, { uri: path, name, type } as unknown as Blob)
  },
  // What another app lends under an address of its own can't be looked up.
  isThere: async (path) => !/^(file:\/)?\//.test(path) || blobUtil.fs.exists(path.replace('file://', '')),
  async fetch(url, headers) {
    const answer = await blobUtil.config({ fileCache: true }).fetch('GET', url, headers)
    const { status } = answer.info()
    if (status === 200) return `file://${answer.path()}`
    answer.flush()
    throw new Error(`The file was answered with ${status}`)
  },
}
