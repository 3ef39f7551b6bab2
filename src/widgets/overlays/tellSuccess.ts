import { Toast } from './Toast'

/** A short message that needs no answer. For the end of a longer flow use a sheet: `SheetInfo`. */
export const tellSuccess = (text?: string) =>
  Toast.show({ type: 'default', props: { type: 'success', icon: true, text } })
