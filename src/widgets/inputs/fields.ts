import { type RefObject, useCallback, useState } from 'react'
import type { TextInputInstance } from 'react-native'

interface FieldRecord {
  value: unknown
  /** What the form gets. */
  rawValue: unknown
  haveError?: boolean
}

/** What a field offers to take part in a form. */
export interface Field {
  refKey: string
  /** Runs the field's rules, and reports at once or when it is drawn again: nothing, if it has left the screen. */
  checkError(report: (record?: FieldRecord) => void): void
  textInputSetFocus?(): void
  input?: RefObject<TextInputInstance | null>
  /** Where the field is registered. */
  form?: RefInput
}

/** The fields of a screen by their keys. */
export type RefInput = Record<string, Field | null | undefined>

const isPreceding = 2

/** From top to bottom: a field may have been registered later than those below it. */
function inOrder(refInput: RefInput) {
  const fields = Object.values(refInput).filter((field) => !!field)
  return fields.sort((one, other) => {
    const [node, otherNode] = [one.input?.current, other.input?.current]
    if (!otherNode || !node?.compareDocumentPosition) return 0
    return node.compareDocumentPosition(otherNode) & isPreceding ? 1 : -1
  })
}

/**
 * Checks all fields at once, and then hands back their values, or focuses the first one that fails.
 * Both callbacks run after this call has returned.
 */
export function getRefData<Values extends object = Record<string, string>>(
  refInput: RefInput,
  onSuccess: (values: Values, records: Record<keyof Values, FieldRecord>) => void,
  onFailure?: (refKey: string) => void,
) {
  const fields = inOrder(refInput)
  const ask = (field: Field) => new Promise<FieldRecord | undefined>((report) => field.checkError(report))
  Promise.all(fields.map(ask)).then((answers) => {
    const failed = fields.find((_, index) => answers[index]?.haveError)
    if (failed) {
      failed.textInputSetFocus?.()
      onFailure?.(failed.refKey)
      return
    }
    const values: Record<string, unknown> = {}
    const records: Record<string, FieldRecord> = {}
    fields.forEach(({ refKey }, index) => {
      const answer = answers[index]
      if (!answer) return
      values[refKey] = answer.rawValue
      records[refKey] = { value: answer.value, rawValue: answer.rawValue }
    })
    onSuccess(values as Values, records as Record<keyof Values, FieldRecord>)
  })
}

/** The table of a screen's fields, and what each of them gets as its `ref`. Fields that leave the screen drop out. */
export function useRefInput() {
  const [refInput] = useState<RefInput>({})
  const _setRefInput = useCallback((field: Field | null) => {
    if (!field) return
    refInput[field.refKey] = field
    field.form = refInput
    return () => {
      if (refInput[field.refKey] === field) delete refInput[field.refKey]
    }
  }, [])
  return [refInput, _setRefInput] as const
}

/** Moves the focus to the field below, or closes the keyboard after the last one. */
export function goOn(field: Field) {
  const fields = inOrder(field.form ?? {})
  const next = fields.slice(fields.indexOf(field) + 1).find((each) => each.textInputSetFocus)
  if (next) next.textInputSetFocus?.()
  else field.input?.current?.blur()
}
