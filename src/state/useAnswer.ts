import { useMemo, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Reply } from '@/api/reply'
import type { Callbacks } from './request'

/**
 * A request whose response belongs to one screen, not to a slice. `data` comes from the last accepted
 * response, also after a later request has failed. `isLoading` is true from the start, since a screen asks as
 * soon as it opens. If it asks for different things, `load` takes the question, and `question` is the one
 * that `data` answers.
 */
export function useAnswer<Data, Question = void>(
  ask: (callbacks: Callbacks<Data>, question: Question) => Action,
  take?: (reply: Reply<Data>) => void,
) {
  const dispatch = useDispatch()
  const functions = useRef({ ask, take })
  functions.current = { ask, take }
  const newest = useRef(0)
  const asked = useRef<Question>(undefined)
  const [answer, setAnswer] = useState({
    data: undefined as Data | undefined,
    question: undefined as Question | undefined,
    isLoading: true,
    isLoaded: false,
    hasFailed: false,
  })

  function send(question: Question, isSilent?: boolean) {
    asked.current = question
    const mine = ++newest.current
    const isNewest = () => mine === newest.current
    let hasAnswer = false
    const begin = () => {
      if (isNewest()) setAnswer((now) => ({ ...now, isLoading: true, hasFailed: false }))
    }
    begin()
    const callbacks: Callbacks<Data> = {
      isSilent,
      // Also runs when "Try Again" on the error panel sends the request again.
      onStart: begin,
      cb(reply) {
        if (!isNewest()) return
        hasAnswer = isAccepted(reply)
        if (hasAnswer) setAnswer((now) => ({ ...now, data: reply.data, question, isLoaded: true }))
        functions.current.take?.(reply)
      },
      onDone() {
        if (isNewest()) setAnswer((now) => ({ ...now, isLoading: false, hasFailed: !hasAnswer }))
      },
    }
    dispatch(functions.current.ask(callbacks, question))
  }
  // The same object until the answer changes: components that get it need not render with their screen.
  return useMemo(
    () => ({
      ...answer,
      /** `isSilent` keeps the error panel closed, for a screen that already has something to show. */
      load: (question: Question, isSilent?: boolean) => send(question, isSilent),
      retry: () => send(asked.current!),
      /** For a screen that comes back to the front. A failure isn't shown: the user has not asked for it. */
      refresh: () => send(asked.current!, true),
      /** For what the user changes in the data, such as a like. */
      setData: (change: (data: Data) => Data) =>
        setAnswer((now) => (now.data === undefined ? now : { ...now, data: change(now.data) })),
    }),
    [answer],
  )
}
