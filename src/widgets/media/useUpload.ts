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

/** Goes into a request with files: it covers the app, shows how far it is, and lets people give it up. */
export function blockingUpload() {
  const running = new AbortController()
  const draw = (part = 0) => Loading.show({ part, onGiveUp: () => running.abort() })
  return { signal: running.signal, onStart: () => draw(), ...barOf(draw), onDone: Loading.hide }
}
