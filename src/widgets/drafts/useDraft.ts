import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useSelector, useStore } from 'react-redux'
import type { Action } from 'redux'
import type { Reply } from '@/api/reply'
import { service } from '@/navigation/service'
import { front } from '@/state/front'
import type { Callbacks } from '@/state/request'
import type { RootState } from '@/state/slices'
import { shownUpload } from '../media/useUpload'
import { type Draft, drafts } from './actions'

/**
 * What is written about one thing, and whether it is being sent: the same on every screen that is about this thing. Its
 * author may leave them, to change the app's language for example: it is there again until it has arrived.
 */
export function useDraft<Written extends object>(about: string, blank: Written) {
  const { dispatch, getState } = useStore<RootState>()
  const screen = useRoute().key
  const draft = useSelector((root: RootState) => root.drafts.all[about])
  // Answers come when the screen may be gone.
  const now = () => getState().drafts.all[about]
  const change = (next?: Partial<Draft>) => void dispatch(drafts.change({ about, next }))
  const isWatched = () => !!now()?.screens.includes(front.current() as string)
  const isBlank = (written?: object) => JSON.stringify({ ...blank, ...written }) === JSON.stringify(blank)

  useEffect(() => {
    change({ screens: [...(now()?.screens ?? []), screen] })
    return () => {
      change({ screens: now()?.screens.filter((each) => each !== screen) })
      // Later: a screen that begins anew, in another language for example, goes on with it at once.
      queueMicrotask(() => {
        const { screens, state, missing, written } = now() ?? {}
        if (screens?.length || state === 'sending') return
        if (state === 'arrived' || (!missing && isBlank(written))) change()
      })
    }
  }, [about])

  return {
    written: { ...blank, ...draft?.written },
    write: (fields: Partial<Written>) => change({ written: { ...now()?.written, ...fields } }),
    /** For answers: what is written by then. */
    latest: (): Written => ({ ...blank, ...now()?.written }),
    isBusy: !!draft?.state,
    progress: draft?.progress,
    missing: draft?.missing,
    change,
    /** Somebody looks at one of its screens. */
    isWatched,

    /**
     * Sends a request of the draft, one at a time. `end` gets the answer, or nothing if there was none, wherever people
     * are by then.
     */
    send<Data>(
      ask: (callbacks: Callbacks<Data>) => Action,
      end: (reply?: Reply<Data>) => void,
      hasFiles = true,
    ) {
      if (now()?.state) return
      const sending = {}
      const isOurs = () => now()?.sending === sending
      const { onStart, onDone, ...transfer } = shownUpload((progress) => isOurs() && change({ progress }))
      let answer: Reply<Data> | undefined
      dispatch(
        ask({
          ...transfer,
          // The error panel sends the same request again.
          onStart() {
            answer = undefined
            change({ state: 'sending', sending })
            if (hasFiles) onStart()
          },
          cb(reply) {
            answer = reply
          },
          onDone() {
            // Who has signed out meanwhile leaves none.
            if (!isOurs()) return
            onDone()
            change({ state: undefined })
            end(answer)
          },
        }),
      )
    },

    /** It has arrived: the thanks come where people are, who may have gone on meanwhile, and its screens close. */
    arrive(thank: (hasWaited: boolean) => void) {
      const screens = now()?.screens ?? []
      thank(isWatched())
      change(screens.length ? { state: 'arrived', missing: undefined } : undefined)
      service.close(...screens)
    },
  }
}
