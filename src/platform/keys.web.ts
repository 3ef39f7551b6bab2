/** In browsers the space key presses buttons only; here also whatever else is drawn as a control. */
const controls = ['checkbox', 'radio', 'switch', 'tab']

addEventListener('keydown', (event) => {
  const { target } = event
  if (event.key !== ' ' || !(target instanceof HTMLElement)) return
  if (!controls.includes(target.getAttribute('role') ?? '')) return
  event.preventDefault()
  target.click()
})
