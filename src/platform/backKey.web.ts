// Comes first: it removes a link from the address, which the history entries below copy.
import './links'

const listeners: (() => boolean)[] = []

/** Asks the newest listener first. If none has anything to go back from, the browser leaves the app. */
export function listenBackKey(goBack: () => boolean) {
  listeners.push(goBack)
  return () => void listeners.splice(listeners.indexOf(goBack), 1)
}

// The browser's history has one entry for all screens. It is added again after each "back" within the app.
const stay = () => history.pushState(null, '')
stay()
addEventListener('popstate', () => {
  // An open `<dialog>`, such as an alert, lies above all screens and is closed first.
  const dialog = [...document.querySelectorAll('dialog')].at(-1)
  if (dialog) {
    if (dialog.getAttribute('closedby') !== 'none') dialog.requestClose()
    stay()
  } else if (listeners.findLast((goBack) => goBack())) stay()
  else history.back()
})
