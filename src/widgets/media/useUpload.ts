import type { Transfer } from '@/api/doRequest'
import { Loading } from '../overlays/Loading'

/**
 * One progress bar for two steps: its first half shows how films are made smaller, if there are any, and the
 * rest how the files are sent.
 */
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

/** Callbacks for an upload: they cover the app and show the progress. */
export function uploadWithProgress(onGiveUp?: () => void) {
  const draw = (part = 0) => Loading.show({ part, onGiveUp })
  return { onStart: () => draw(), ...barOf(draw), onDone: Loading.hide }
}

export function cancellableUpload() {
  const running = new AbortController()
  return { signal: running.signal, ...uploadWithProgress(() => running.abort()) }
}
