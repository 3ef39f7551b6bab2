import { useMemo, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted, type Reply } from '@/api/reply'
import type { Callbacks } from './request'

/**
 * A request whose answer a screen holds itself. The newest accepted one stays as `data`, whatever comes of a later try.
 * It counts as loading from the start, since a screen asks as soon as it is shown. Where the screen asks for different
 * things, `load` takes the question, and `question` is the one that `data` answers.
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
      // The error panel sends the same request again.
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
  // The same while nothing has come: what shows it needn't be drawn again with its screen.
  return useMemo(
    () => ({
      ...answer,
      /** Silent where something is there already that people can go on with. */
      load: (question: Question, isSilent?: boolean) => send(question, isSilent),
      retry: () => send(asked.current!),
      /** When the screen comes to the front: nobody has asked, so nobody is told that it failed. */
      refresh: () => send(asked.current!, true),
      /** For what has changed since: a like, a report. */
      setData: (change: (data: Data) => Data) =>
        setAnswer((now) => (now.data === undefined ? now : { ...now, data: change(now.data) })),
    }),
    [answer],
  )
}
