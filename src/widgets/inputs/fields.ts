import { type Ref, type RefObject, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react'
import type { TextInputInstance, TextInputProps } from 'react-native'
import { afterReturnKey } from './press'

/** What a field provides to be part of a form. */
export interface Field {
  refKey: string
  /**
   * Runs the field's rules and calls `report`, at once or after the next drawing. A field that has left the
   * screen reports no error.
   */
  checkError(report: (record?: { haveError?: boolean }) => void): void
  textInputSetFocus?(): void
  /** The text field that takes the focus; an invisible one if there is nothing to type. */
  input?: RefObject<TextInputInstance | null>
  /** There is nothing to type, so the return key skips this field. */
  isChoice?: boolean
  /** The table in which the field is registered. */
  form?: FieldTable
}

/** The fields of a form that are on the screen, by their keys. */
type FieldTable = Record<string, Field | undefined>

const isPreceding = 2

/** The fields from top to bottom. The table has them in the order in which they appeared. */
export function inOrder(table: FieldTable) {
  const fields = Object.values(table).filter((field) => !!field)
  return fields.sort((one, other) => {
    const [node, otherNode] = [one.input?.current, other.input?.current]
    if (!otherNode || !node?.compareDocumentPosition) return 0
    return node.compareDocumentPosition(otherNode) & isPreceding ? 1 : -1
  })
}

/** Checks all fields at once. The first that fails takes the focus. */
export async function passes(table: FieldTable) {
  const fields = inOrder(table)
  const ask = (field: Field) =>
    new Promise<boolean>((report) => field.checkError((record) => report(!record?.haveError)))
  const answers = await Promise.all(fields.map(ask))
  const failed = fields.find((_, index) => !answers[index])
  if (failed) afterReturnKey(() => failed.textInputSetFocus?.())
  return !failed
}

/**
 * Returns the table of a form's fields, and the `ref` for each of them. Fields that leave the screen are
 * removed from the table.
 */
export function useFieldTable() {
  const [table] = useState<FieldTable>({})
  const ref = useCallback((field: Field | null) => {
    if (!field) return
    table[field.refKey] = field
    field.form = table
    return () => {
      if (table[field.refKey] === field) delete table[field.refKey]
    }
  }, [])
  return [table, ref] as const
}

interface Options extends Partial<Pick<Field, 'checkError' | 'isChoice'>> {
  ref?: Ref<Field>
  refKey?: string
  editable?: boolean
}

/** Makes an input a field of the form whose `ref` it gets. */
export function useField({ ref, refKey = '', editable = true, isChoice, ...options }: Options) {
  const input = useRef<TextInputInstance>(null)
  const check = useRef(options.checkError)
  check.current = options.checkError
  const field = useMemo<Field>(
    () => ({
      refKey,
      input,
      isChoice,
      checkError: (report) => (check.current && input.current ? check.current(report) : report()),
      textInputSetFocus: editable ? () => input.current?.focus() : undefined,
    }),
    [refKey, editable],
  )
  useImperativeHandle(ref, () => field, [field])
  return { input, field }
}

/** Moves the focus to the field below, or closes the keyboard after the last one. */
function goOn(field: Field) {
  const fields = inOrder(field.form ?? {})
  const below = fields.slice(fields.indexOf(field) + 1)
  const next = below.find((each) => each.textInputSetFocus && !each.isChoice)
  if (next) next.textInputSetFocus?.()
  else field.input?.current?.blur()
}

/** The return key goes to the next field, unless the screen handles it or it starts a new line. */
export function returnKey(field: Field, { multiline, onSubmitEditing }: TextInputProps): TextInputProps {
  if (multiline || onSubmitEditing) return {}
  return { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => goOn(field) }
}
