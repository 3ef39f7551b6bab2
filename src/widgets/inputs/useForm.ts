import { useCallback, useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Reply } from '@/api/reply'
import { error } from '@/state/error'
import { type Field, inOrder, passes, useFieldTable } from './fields'
import { useFilledIn } from './filledIn'
import { useSending } from './useSending'

type Refused = Pick<Reply, 'code' | 'error'>

/**
 * The state of a form: its values, the messages under its fields, and whether it is being sent. The keys are
 * those by which the server names a refused field. A refusal leaves the values as they are. A touch on any
 * field clears all messages; with `remindsOfMissing`, each stays until its own field is changed.
 */
export function useForm<Form extends object>(initial: Form, { remindsOfMissing = false } = {}) {
  type Key = keyof Form & string
  const dispatch = useDispatch()
  const { isBusy, sending, unlessBusy } = useSending()
  const [table, ref] = useFieldTable()
  const fillIn = useFilledIn()
  const [form, setAll] = useState(initial)
  const [messages, setMessages] = useState<{ [key in Key]?: string[] }>({})
  // The current values, because the next event may come before React has drawn the last one.
  const latest = useRef(initial)
  const told = useRef<string>(undefined)
  const next = useRef<Field>(undefined)
  // The field takes the focus once its message is drawn, so that the screen scrolls far enough to show both.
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

  /**
   * Shows messages under fields, and removes those that are empty. The first field with a message takes the
   * focus.
   */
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
    /** The props that make an input a field of this form. */
    field: <Id extends Key>(id: Id) => ({
      id,
      refKey: id,
      ref,
      value: form[id],
      onChangeUseForm: setForm,
      errorProps: messages[id],
      onFocus() {
        // A field that got the focus because of its message keeps the message.
        if (told.current !== id && !remindsOfMissing) clear()
        told.current = undefined
      },
    }),
    /**
     * Calls `send` with the values if all fields pass their rules. Otherwise the first that fails takes the
     * focus.
     */
    submit: (send: (form: Form) => unknown) =>
      unlessBusy(async () => {
        clear()
        if (await passes(table)) unlessBusy(() => send(latest.current))
      }),
    tell,
    /**
     * Shows the server's messages under the fields that they name. If they name none, the error panel shows
     * the message, unless the screen `hasTold` it in its own way.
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
