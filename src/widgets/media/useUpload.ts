import { useRef, useState } from 'react'
import type { Transfer } from '@/api/doRequest'
import { Loading } from '../overlays/Loading'

/** One bar for both: its first half is for films that are made smaller, if there are any, the rest for sending. */
function barOf(show: (part: number) => void): Transfer {
  let begin = 0
  return {
    onPrepared(part) {
      begin = part && 0.5
      show(part * begin)
    },
    onProgress: (part) => show(begin + part * (1 - begin)),
  }
}

/** What the sender of files sees, and how he gives up: `upload()` goes into the request, `progress` to `UploadProgress`. */
export function useUpload() {
  const [part, setPart] = useState(0)
  const running = useRef<AbortController>(undefined)
  return {
    upload() {
      running.current = new AbortController()
      setPart(0)
      return { signal: running.current.signal, ...barOf(setPart) }
    },
    progress: { part, onGiveUp: () => running.current?.abort() },
  }
}

/** For files that nobody may walk away from: it covers the app. */
export function blockingUpload() {
  const running = new AbortController()
  const draw = (part = 0) => Loading.show({ part, onGiveUp: () => running.abort() })
  return { signal: running.signal, onStart: () => draw(), ...barOf(draw), onDone: Loading.hide }
}
