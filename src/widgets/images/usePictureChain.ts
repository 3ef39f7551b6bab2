import { useEffect, useState } from 'react'
import { IcDefault3x } from '@/asset/images'
import { AppEvent } from '../events'
import { type PictureValue, useStoredFile } from './files'

/**
 * Returns the picture to show now, and the function to call when it fails: then the alternative shows, and
 * after that the default picture. A change of `restart` begins again with the first one, and so does pulling
 * the page down.
 */
export function usePictureChain(source: PictureValue, alternative: PictureValue, restart: PictureValue[]) {
  const file = useStoredFile()
  const round = JSON.stringify(restart)
  const [failed, setFailed] = useState({ round, file, count: 0 })
  // With a new session all pictures are tried again: the server may have refused them because of the old one.
  const count = failed.round === round && failed.file === file ? failed.count : 0
  useEffect(() => {
    if (count) return AppEvent.listen('PULLED_DOWN', () => setFailed((now) => ({ ...now, count: 0 })))
  }, [count])
  const sources = [...new Set([source, alternative].filter((value) => !!value)), IcDefault3x]
  return [file(sources[count] ?? IcDefault3x), () => setFailed({ round, file, count: count + 1 })] as const
}
