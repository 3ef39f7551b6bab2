import { type Ref, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react'
import type { TextInputInstance, TextInputProps } from 'react-native'
import type { Field } from './fields'
import { afterPress } from './press'
import { type FieldRules, finalErrors, tidy, typingErrors } from './rules'

interface TextRecord {
  value: string
  rawValue: string
  error: string[]
  focus: boolean
  haveError: boolean
}

export interface TextFieldProps extends Omit<FieldRules, 'keyboardType'> {
  ref?: Ref<Field>
  refKey?: string
  textInputProps?: TextInputProps & { didBlur?(record: TextRecord): void }
  /** The screen's own messages, as a rule the server's. */
  errorProps?: string[]
  onFocus?(): void
  initialValue?: string
  /** Holds over whatever is typed. */
  value?: string
}

/** What a validated field knows: its text, its own messages, and whether it has the focus. */
export function useTextField({ ref, refKey = '', textInputProps = {}, ...props }: TextFieldProps) {
  const { keyboardType, editable = true, didBlur } = textInputProps
  const rules = { ...props, keyboardType }
  const errorProps = props.errorProps ?? []
  const input = useRef<TextInputInstance>(null)

  const [state, setState] = useState({ value: props.initialValue || '', error: [] as string[], focus: false })
  // The next event may come before the last one is drawn.
  const latest = useRef(state)
  const keep = (change: Partial<typeof state>) => {
    latest.current = { ...latest.current, ...change }
    setState(latest.current)
  }

  const current = () => props.value || latest.current.value
  const type = (text: string) => {
    const value = tidy(props.value || text, rules)
    keep({ value, error: typingErrors(value, rules) })
  }
  const finish = () => {
    if (!latest.current.error.length) keep({ error: finalErrors(current(), rules) })
  }
  const record = (): TextRecord => {
    const { error, focus } = latest.current
    const haveError = error.length + errorProps.length > 0
    return { value: current(), rawValue: current(), error, focus, haveError }
  }
  const focus = () => {
    keep({ focus: true })
    props.onFocus?.()
  }
  const leave = () => {
    keep({ focus: false })
    afterPress(finish)
    didBlur?.(record())
  }

  // The form hears once the field is drawn: by then the messages that the screen has just taken back are gone.
  const asked = useRef<((record?: TextRecord) => void)[]>([])
  const answer = (known?: TextRecord) => {
    for (const report of asked.current.splice(0)) report(known)
  }
  useLayoutEffect(() => answer(record()))
  useLayoutEffect(() => () => answer(), [])

  const check = useRef(finish)
  check.current = () => {
    type(current())
    finish()
    keep({ focus: false })
  }
  const field = useMemo<Field>(
    () => ({
      refKey,
      input,
      checkError: (report) => {
        if (!input.current) return report()
        asked.current.push(report)
        check.current()
      },
      textInputSetFocus: editable ? () => input.current?.focus() : undefined,
    }),
    [refKey, editable],
  )
  useImperativeHandle(ref, () => field, [field])

  const errors = [...state.error, ...errorProps]
  return { input, field, value: current(), errors, hasFocus: state.focus, type, focus, leave }
}
