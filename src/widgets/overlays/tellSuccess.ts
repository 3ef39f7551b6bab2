import { Toast } from './Toast'

/** In passing. An end that people have waited for is a sheet: `SheetInfo`. */
export const tellSuccess = (text?: string) =>
  Toast.show({ type: 'default', props: { type: 'success', icon: true, text } })
