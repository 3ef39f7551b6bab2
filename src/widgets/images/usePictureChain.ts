import { useState } from 'react'
import { IcDefault3x } from '@/asset/images'
import { type PictureValue, useStoredFile } from './files'

/**
 * The picture to show now, and what to call when it fails: then the alternative follows, then the default picture.
 * A change of `restart` begins again.
 */
export function usePictureChain(source: PictureValue, alternative: PictureValue, restart: PictureValue[]) {
  const file = useStoredFile()
  const round = JSON.stringify(restart)
  const [failed, setFailed] = useState({ round, file, count: 0 })
  // What the server refused under an old session it may give under the new one.
  const count = failed.round === round && failed.file === file ? failed.count : 0
  const sources = [...new Set([source, alternative].filter((value) => !!value)), IcDefault3x]
  return [file(sources[count] ?? IcDefault3x), () => setFailed({ round, file, count: count + 1 })] as const
}
