import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import type { Reply } from '../api/reply'
import type { Callbacks } from './feature'

/**
 * A request whose answer a screen holds itself. Only the answer to the newest one reaches `take`. It counts as loading
 * from the start, since a screen asks as soon as it is shown.
 */
export function useAnswer<Data>(
  ask: (callbacks: Callbacks<Data>) => Action,
  take: (reply: Reply<Data>) => void,
) {
  const dispatch = useDispatch()
  const question = useRef(0)
  const [isLoading, setLoading] = useState(true)

  function load() {
    const mine = ++question.current
    const isNewest = () => mine === question.current
    dispatch(
      ask({
        onStart: () => setLoading(true),
        cb: (reply) => {
          if (isNewest()) take(reply)
        },
        onDone: () => {
          if (isNewest()) setLoading(false)
        },
      }),
    )
  }
  return { isLoading, load }
}
