import { Toast } from './Toast'

/** In passing, for those who have gone on to something else. */
export const tellSuccess = (text?: string) =>
  Toast.show({ type: 'default', props: { type: 'success', icon: true, text } })
