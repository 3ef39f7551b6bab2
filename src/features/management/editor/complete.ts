import { digitsOf } from '@/utilities/money'
import type { EditorState } from '../experience/editor'

/** Whether an experience has all that it needs before it can be handed in. */
export function isComplete(editor: EditorState, type: string) {
  const { dataLocation, dataBooking, dataPrice } = editor
  return [
    editor.file.length >= 3,
    editor.name,
    dataLocation.address || dataLocation.formatted_address,
    editor.valueDuration,
    editor.language.length,
    editor.activity,
    dataBooking.listOpenDays?.some(({ slot }) => slot.length),
    dataBooking.limit_time,
    digitsOf(dataPrice.reguler_price_adult),
    digitsOf(dataPrice.reguler_price_child),
    editor.fillDataTnC,
    type !== 'online' || editor.url_type,
    editor.selectedMood.length,
  ].every(Boolean)
}
