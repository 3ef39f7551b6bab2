import { digitsOf } from '@/utilities/money'
import type { EditorState } from '../experience/editor'

/** What is stored may be sold to adults alone, or only to groups: its price menu sees to that. */
function isPriced({ dataPrice, status }: EditorState) {
  const { reguler_price_adult, reguler_price_child, group_price = [], private_group_price = [] } = dataPrice
  const single = [reguler_price_adult, reguler_price_child].map(digitsOf)
  const tiers = [...group_price, ...private_group_price].map(({ price }) => digitsOf(price))
  return status ? [...single, ...tiers].some(Boolean) : single.every(Boolean)
}

/** Whether an experience can be handed in. */
export function isComplete(editor: EditorState, type: string) {
  const { dataLocation, dataBooking } = editor
  const hasSlots = dataBooking.listOpenDays?.some(({ slot }) => slot.length)
  return [
    editor.file.length >= 3,
    editor.name,
    dataLocation.address || dataLocation.formatted_address,
    editor.valueDuration,
    editor.language.length,
    editor.activity,
    hasSlots && dataBooking.limit_time,
    isPriced(editor),
    editor.fillDataTnC,
    type !== 'online' || editor.url_type,
    editor.selectedMood.length,
  ].every(Boolean)
}
