import { type Ref, useLayoutEffect, useRef, useState } from 'react'
import type { TextInputProps } from 'react-native'
import { type Field, useField } from './fields'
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
  /** The messages that the screen adds, mostly those of the server. */
  errorProps?: string[]
  onFocus?(): void
  initialValue?: string
  /**
   * With `onChangeUseForm`, the value that the form has. Without it, a fixed value that typing does not
   * change.
   */
  value?: string
  id?: string
  onChangeUseForm?(id: string, value: string): void
}

/** The state of a field that checks its text: the text, its messages, and whether it has the focus. */
export function useTextField({
  ref,
  refKey = '',
  id = refKey,
  textInputProps = {},
  ...props
}: TextFieldProps) {
  const { keyboardType, editable = true, didBlur } = textInputProps
  const rules = { ...props, keyboardType }
  const errorProps = props.errorProps ?? []

  const [state, setState] = useState({ value: props.initialValue || '', error: [] as string[], focus: false })
  // The current state, because the next event may come before React has drawn the last one.
  const latest = useRef(state)
  const keep = (change: Partial<typeof state>) => {
    latest.current = { ...latest.current, ...change }
    setState(latest.current)
  }

  const report = props.onChangeUseForm
  const fixed = report ? '' : props.value
  const held = report && (props.value ?? '')
  if (held !== undefined && held !== latest.current.value)
    latest.current = { ...latest.current, value: held, error: [] }

  const current = () => fixed || latest.current.value
  const type = (text: string) => {
    const value = tidy(fixed || text, rules)
    keep({ value, error: typingErrors(value, rules) })
    report?.(id, value)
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

  // `checkError` reports after the next drawing: by then the messages that the form has just cleared are gone
  // from `errorProps`.
  const asked = useRef<((record?: TextRecord) => void)[]>([])
  const answer = (known?: TextRecord) => {
    for (const report of asked.current.splice(0)) report(known)
  }
  useLayoutEffect(() => answer(record()))
  useLayoutEffect(() => () => answer(), [])

  const { input, field } = useField({
    ref,
    refKey,
    editable,
    checkError(report) {
      asked.current.push(report)
      type(current())
      finish()
      keep({ focus: false })
    },
  })

  const errors = [...latest.current.error, ...errorProps]
  return { input, field, value: current(), errors, hasFocus: state.focus, type, focus, leave }
}
