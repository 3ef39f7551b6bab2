import blobUtil from 'react-native-blob-util'
import type { Files } from './types'

export const files: Files = {
  async append(form, part, { path, name, type }) {
    form.append(part, { uri: path, name, type } as unknown as Blob)
  },
  async fetch(url, headers) {
    const answer = await blobUtil.config({ fileCache: true }).fetch('GET', url, headers)
    const { status } = answer.info()
    if (status === 200) return `file://${answer.path()}`
    answer.flush()
    throw new Error(`The file was answered with ${status}`)
  },
}
