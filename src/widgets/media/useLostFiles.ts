import { useRef } from 'react'
import { files } from '@/platform/files'
import { useDidMount } from '@/utilities/hooks'
import type { PickedMedia } from '@/utilities/media'

/** A draft may be older than the copies of its files: tells which of them are gone, and can't be shown or sent. */
export function useLostPaths(paths: string[], onLost: (lost: string[]) => void) {
  const latest = useRef(onLost)
  latest.current = onLost
  useDidMount(async () => {
    const answers = await Promise.all(paths.map(async (path) => (await files.isThere(path)) || path))
    const lost = answers.filter((answer) => answer !== true)
    if (lost.length) latest.current(lost)
  })
}

/** Takes them out of the photos of a draft. */
export const useLostFiles = (media: readonly PickedMedia[], onChange: (media: PickedMedia[]) => void) =>
  useLostPaths(
    media.map(({ path }) => path),
    (lost) => onChange(media.filter(({ path }) => !lost.includes(path))),
  )
