import { storedFile } from '@/api/storedFile'

const isAddress = (text: string) => text.includes('https://')

/** The URL of a video, given a storage key, a full URL, or a full URL that was treated as a storage key. */
export function addressOf(uri: string) {
  const address = isAddress(uri) ? uri : storedFile(uri)
  const key = address.slice(address.indexOf('=') + 1)
  return isAddress(key) ? address.replace(storedFile(''), '') : address
}
