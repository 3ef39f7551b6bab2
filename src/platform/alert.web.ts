import { fonts } from '@/theme/fonts'
import { note } from './testing'
import type { Alert } from './types'

const look = `
  .alert { border: 0; border-radius: 14px; padding: 0; width: min(300px, 84vw); overflow: hidden;
    font: 14px/1.5 ${fonts.poppinsRegular}, sans-serif; color: #373737; text-align: center }
  .alert::backdrop { background: rgb(0 0 0 / 0.4) }
  .alert h2 { font: 16px/1.4 ${fonts.poppinsSemibold}, sans-serif; margin: 20px 20px 0 }
  .alert p { margin: 6px 20px 0; white-space: pre-line; overflow-wrap: anywhere }
  .alert div { display: flex; margin-top: 20px; border-top: 1px solid #e2e5e9 }
  .alert button { flex: 1; border: 0; background: none; padding: 13px 8px; font: 14px/1.5 ${fonts.poppinsSemibold}, sans-serif; color: #0080c9; cursor: pointer }
  .alert button + button { border-left: 1px solid #e2e5e9 }
  .alert button.cancel { color: #5b6570 }
  .alert button.destructive { color: #d92d20 }`

const add = <Tag extends keyof HTMLElementTagNameMap>(parent: HTMLElement, tag: Tag, text = '') => {
  const element = document.createElement(tag)
  element.textContent = text
  parent.append(element)
  return element
}

/** React Native's `Alert` does nothing in browsers. A `<dialog>` lies above everything, also above modals. */
export const alert: Alert = (title, message, buttons = [{ text: 'OK' }], options = {}) => {
  note('alert', title, message)
  const dialog = add(document.body, 'dialog')
  dialog.className = 'alert'
  dialog.role = 'alertdialog'
  add(dialog, 'style', look)
  dialog.ariaLabel = title
  add(dialog, 'h2', title)
  if (message) add(dialog, 'p', message)

  const row = add(dialog, 'div')
  for (const { text = 'OK', style = 'default', onPress } of buttons) {
    const button = add(row, 'button', text)
    button.className = style
    button.onclick = () => {
      dialog.close()
      onPress?.()
    }
  }

  dialog.setAttribute('closedby', options.cancelable ? 'any' : 'none')
  dialog.oncancel = () => options.onDismiss?.()
  dialog.onclose = () => dialog.remove()
  dialog.showModal()
}
