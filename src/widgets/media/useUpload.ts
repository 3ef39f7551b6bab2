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

/** Goes into a request with files that has to come to its end: it covers the app and shows how far it is. */
export function heldUpload(onGiveUp?: () => void) {
  const draw = (part = 0) => Loading.show({ part, onGiveUp })
  return { onStart: () => draw(), ...barOf(draw), onDone: Loading.hide }
}

/** The same for one that people can give up. */
export function blockingUpload() {
  const running = new AbortController()
  return { signal: running.signal, ...heldUpload(() => running.abort()) }
}
