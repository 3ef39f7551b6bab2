import { useRef } from 'react'
import { files } from '@/platform/files'
import { useDidMount } from '@/utilities/hooks'
import type { PickedMedia } from '@/utilities/media'

/** A draft may be older than the copies of its photos: those that are gone can't be shown or sent, and are taken out. */
export function useLostFiles(media: readonly PickedMedia[], onChange: (media: PickedMedia[]) => void) {
  const latest = useRef({ media, onChange })
  latest.current = { media, onChange }
  useDidMount(async () => {
    const answers = await Promise.all(media.map(async (each) => (await files.isThere(each.path)) || each))
    const lost = answers.filter((answer) => answer !== true)
    if (lost.length) latest.current.onChange(latest.current.media.filter((each) => !lost.includes(each)))
  })
}
