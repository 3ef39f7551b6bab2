import { useCallback, useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Reply } from '@/api/reply'
import { error } from '@/state/error'
import { type Field, inOrder, passes, useFieldTable } from './fields'
import { useFilledIn } from './filledIn'
import { useSending } from './useSending'

type Refused = Pick<Reply, 'code' | 'error'>

/**
 * A form: what is typed, the messages under its fields, and whether it is being sent. Its keys are those of the server,
 * whose refusals name them. What was typed stays until the screen closes, whatever the server says.
 *
 * Touching any field clears all messages, unless the form `remindsOfMissing` ones: then each stays until its own
 * field is changed.
 */
export function useForm<Form extends object>(initial: Form, { remindsOfMissing = false } = {}) {
  type Key = keyof Form & string
  const dispatch = useDispatch()
  const { isBusy, sending, unlessBusy } = useSending()
  const [table, ref] = useFieldTable()
  const fillIn = useFilledIn()
  const [form, setAll] = useState(initial)
  const [messages, setMessages] = useState<{ [key in Key]?: string[] }>({})
  // The next event may come before the last one is drawn.
  const latest = useRef(initial)
  const told = useRef<string>(undefined)
  const next = useRef<Field>(undefined)
  // Only once its message is there does the field scroll so far that both can be seen.
  useEffect(() => {
    next.current?.textInputSetFocus?.()
    next.current = undefined
  }, [messages])

  const setForm = useCallback(<Id extends Key>(id: Id, value: Form[Id]) => {
    if (Object.is(latest.current[id], value)) return
    fillIn()
    latest.current = { ...latest.current, [id]: value }
    setAll(latest.current)
    setMessages((all) => (all[id] ? { ...all, [id]: undefined } : all))
  }, [])

  const clear = () => setMessages({})

  /** Puts messages under fields, or takes them away where they are empty; the first of them takes the focus. */
  function tell(given: { [key in Key]?: string }, withFocus = true) {
    const said = Object.entries(given).map(([key, message]) => [key, message ? [message] : undefined])
    setMessages((all) => ({ ...all, ...Object.fromEntries(said) }))
    const first = withFocus && inOrder(table).find(({ refKey }) => given[refKey as Key])
    if (!first) return
    told.current = first.refKey
    next.current = first
  }

  return {
    form,
    setForm,
    isBusy,
    /** Goes into every request that the form sends. */
    sending,
    /** What an input needs to be one of the form's. */
    field: <Id extends Key>(id: Id) => ({
      id,
      refKey: id,
      ref,
      value: form[id],
      onChangeUseForm: setForm,
      errorProps: messages[id],
      onFocus() {
        // The one that has just got the focus with its message keeps it.
        if (told.current !== id && !remindsOfMissing) clear()
        told.current = undefined
      },
    }),
    /** Hands over what is typed when every field passes; else the first that fails takes the focus. */
    submit: (send: (form: Form) => unknown) =>
      unlessBusy(async () => {
        clear()
        if (await passes(table)) unlessBusy(() => send(latest.current))
      }),
    tell,
    /**
     * Puts what the server says under the fields that it names. What names none of them goes to the error panel, unless
     * the screen `hasTold` it in its own way.
     */
    refuse(reply: Refused, hasTold = false) {
      const errors = reply.error?.errors ?? []
      const named = errors.filter(({ code }) => table[code]).reverse()
      tell(
        Object.fromEntries(named.map(({ code, message }) => [code, message])) as { [key in Key]?: string },
        !hasTold,
      )
      if (!named.length && !hasTold)
        dispatch(
          error.addErrorAction({
            originAction: null,
            errMessage: reply.error?.message ?? '',
            errCode: reply.code,
          }),
        )
    },
  }
}
