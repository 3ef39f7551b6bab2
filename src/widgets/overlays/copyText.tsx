import { IcSuccessRounded } from '@/asset/icons/states'
import { type TextKey, translator } from '@/i18n'
import { system } from '@/platform/system'
import { Toast } from './Toast'

/** Confirms only after the text is in the clipboard: a browser may refuse to copy. */
export function copyText(text: string | number | undefined, said: TextKey = 'copied_successfully') {
  if (!text) return
  const { tCA } = translator
  const tell = () =>
    Toast.show({
      type: 'default',
      props: { type: 'success', text: tCA(said), icon: <IcSuccessRounded /> },
    })
  system.copy(String(text)).then(tell, () => {})
}
