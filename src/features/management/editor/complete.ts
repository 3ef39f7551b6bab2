import { digitsOf } from '@/utilities/money'
import { firstMissing } from '@/widgets/inputs/missing'
import type { EditorState } from '../experience/editor'

/** What is stored may be sold to adults alone, or only to groups: its price menu sees to that. */
function isPriced({ dataPrice, status }: EditorState) {
  const { reguler_price_adult, reguler_price_child, group_price = [], private_group_price = [] } = dataPrice
  const single = [reguler_price_adult, reguler_price_child].map(digitsOf)
  const tiers = [...group_price, ...private_group_price].map(({ price }) => digitsOf(price))
  return status ? [...single, ...tiers].some(Boolean) : single.every(Boolean)
}

/** What an experience needs before it can be handed in, and does not have: the first, as it is called in the form. */
export function findMissing(editor: EditorState, type: string) {
  const { dataLocation, dataBooking } = editor
  const hasSlots = dataBooking.listOpenDays?.some(({ slot }) => slot.length)
  return firstMissing([
    ['add_min_3_photo_or_video', editor.file.length >= 3],
    ['activity_name', editor.name],
    ['enter_location', dataLocation.address || dataLocation.formatted_address],
    ['set_duration', editor.valueDuration],
    ['select_language', editor.language.length],
    ['label_what_to_do', editor.activity],
    ['add_booking_slot', hasSlots && dataBooking.limit_time],
    ['manage_price', isPriced(editor)],
    ['manage_tnc', editor.fillDataTnC],
    ['label_create_url', type !== 'online' || editor.url_type],
    ['label_fit_for_mood', editor.selectedMood.length],
  ])
}
