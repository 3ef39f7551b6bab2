import { useSelector, useStore } from 'react-redux'
import type { Action } from 'redux'
import type { Reply } from '@/api/reply'
import type { RouteName } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { Callbacks } from '@/state/request'
import type { RootState } from '@/state/slices'
import { blockingUpload } from '../media/useUpload'
import { type Draft, drafts } from './actions'

/** What is written about one thing: the same on every screen that is about it, and there again until it has arrived. */
export function useDraft<Written extends object>(about: string, blank: Written) {
  const { dispatch, getState } = useStore<RootState>()
  const draft = useSelector((root: RootState) => root.drafts.all[about])
  const change = (next?: Partial<Draft>) => void dispatch(drafts.change({ about, next }))
  return {
    written: { ...blank, ...draft?.written },
    write: (fields: Partial<Written>) =>
      change({ written: { ...getState().drafts.all[about]?.written, ...fields } }),
    missing: draft?.missing,
    change,
    /** Sends a request of the draft, and covers the app until it has ended. `end` gets the answer, if there was one. */
    send<Data>(ask: (callbacks: Callbacks<Data>) => Action, end: (reply?: Reply<Data>) => void) {
      const { onStart, onDone, ...upload } = blockingUpload()
      let answer: Reply<Data> | undefined
      dispatch(
        ask({
          ...upload,
          // The error panel sends the same request again.
          onStart() {
            answer = undefined
            onStart()
          },
          cb(reply) {
            answer = reply
          },
          onDone() {
            onDone()
            end(answer)
          },
        }),
      )
    },
    /** It has arrived, and its screens close. */
    arrive(...screens: RouteName[]) {
      change()
      service.close(...screens)
    },
  }
}
