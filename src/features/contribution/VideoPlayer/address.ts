import { storedFile } from '@/api/storedFile'

const isAddress = (text: string) => text.includes('https://')

/** Where a video lies: `uri` is a storage key, an address, or an address that was taken for a key. */
export function addressOf(uri: string) {
  const address = isAddress(uri) ? uri : storedFile(uri)
  const key = address.slice(address.indexOf('=') + 1)
  return isAddress(key) ? address.replace(storedFile(''), '') : address
}
