import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Reply } from '@/api/reply'
import type { Callbacks } from './request'

/**
 * A request whose answer a screen holds itself. The newest accepted one stays as `data`, whatever comes of a later try.
 * It counts as loading from the start, since a screen asks as soon as it is shown.
 */
export function useAnswer<Data>(
  ask: (callbacks: Callbacks<Data>) => Action,
  take?: (reply: Reply<Data>) => void,
) {
  const dispatch = useDispatch()
  const question = useRef(0)
  const [answer, setAnswer] = useState({
    data: undefined as Data | undefined,
    isLoading: true,
    isLoaded: false,
    hasFailed: false,
  })

  function load() {
    const mine = ++question.current
    const isNewest = () => mine === question.current
    let hasAnswer = false
    const begin = () => {
      if (isNewest()) setAnswer((now) => ({ ...now, isLoading: true, hasFailed: false }))
    }
    begin()
    dispatch(
      ask({
        // The error panel sends the same request again.
        onStart: begin,
        cb(reply) {
          if (!isNewest()) return
          hasAnswer = isAccepted(reply)
          if (hasAnswer) setAnswer((now) => ({ ...now, data: reply.data, isLoaded: true }))
          take?.(reply)
        },
        onDone() {
          if (isNewest()) setAnswer((now) => ({ ...now, isLoading: false, hasFailed: !hasAnswer }))
        },
      }),
    )
  }
  return { ...answer, load, retry: load }
}
