import { IcSuccessRounded } from '../../asset/icons'
import { translator } from '../../i18n'
import { system } from '../../platform/system'
import { Toast } from './Toast'

/** Says so only once it is in the clipboard: a browser may refuse. */
export function copyText(text: string | number | undefined) {
  if (!text) return
  const { tCA } = translator
  const tell = () =>
    Toast.show({
      type: 'default',
      props: { type: 'success', text: tCA('copied_successfully'), icon: <IcSuccessRounded /> },
    })
  system.copy(String(text)).then(tell, () => {})
}
