// First of all it cleans the address, which the entries below take over.
import './links'

const listeners: (() => boolean)[] = []

/** The newest listener that has something to go back from takes the press; without one the browser leaves the app. */
export function listenBackKey(goBack: () => boolean) {
  listeners.push(goBack)
  return () => void listeners.splice(listeners.indexOf(goBack), 1)
}

// Screens are not in the browser's history: one entry of it stands for all of them, and comes back after each press.
const stay = () => history.pushState(null, '')
stay()
addEventListener('popstate', () => {
  // The browser's own dialogs, such as an alert, lie above everything.
  const dialog = [...document.querySelectorAll('dialog')].at(-1)
  if (dialog) {
    if (dialog.getAttribute('closedby') !== 'none') dialog.requestClose()
    stay()
  } else if (listeners.findLast((goBack) => goBack())) stay()
  else history.back()
})
