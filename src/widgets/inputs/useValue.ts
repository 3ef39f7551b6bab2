import { useState } from 'react'
import type { TextInputProps } from 'react-native'
import { type Amount, wholeNumber } from './amounts'
import { useFilledIn } from './filledIn'

export interface ValueProps<Value> extends Pick<TextInputProps, 'keyboardType'> {
  /** While this is empty, the field shows what was typed last. */
  value?: Amount
  onChangeText?(value: Value): void
  id?: string
  /** Like `onChangeText`, for the `setForm` of `useForm`. */
  onChangeUseForm?(id: string, value: Value): void
  textFormatter?(value: Amount): string
  /** Returns `undefined` for a text that the field refuses: it then keeps the old value. */
  onChangeTextFormatter?(typed: string): Value | undefined
}

const isEmpty = (value: Amount) =>
  value === undefined || value === null || value === '' || Number.isNaN(value)

/** The value of a field: the screen's `value`, or else what was typed last. */
export function useValue<Value extends string | number>(props: ValueProps<Value>) {
  const { value, textFormatter = String } = props
  const fillIn = useFilledIn()
  const [local, setLocal] = useState<Amount>('')
  const [given, setGiven] = useState(value)
  if (!Object.is(value, given)) {
    setGiven(value)
    // The screen has emptied the field, for example after sending a message: the old text must not show
    // again.
    if (!isEmpty(given) && isEmpty(value)) setLocal('')
  }
  const change = (typed: string) => {
    fillIn()
    const plain = props.keyboardType === 'number-pad' ? wholeNumber : String
    const next = (props.onChangeTextFormatter ?? plain)(typed) as Value | undefined
    if (next === undefined) return
    setLocal(next)
    props.onChangeText?.(next)
    props.onChangeUseForm?.(props.id ?? '', next)
  }
  const current = [value, local].find((each) => !isEmpty(each)) ?? ''
  return { value: current, local, text: textFormatter(current), change }
}
