/** In browsers the space key only presses buttons. Here it also presses elements with these roles. */
const controls = ['checkbox', 'radio', 'switch', 'tab']

function press(event: KeyboardEvent, target: HTMLElement) {
  if (!controls.includes(target.getAttribute('role') ?? '')) return
  event.preventDefault()
  target.click()
}

const reachable = ':is(button, [tabindex="0"]):not([aria-disabled=true], :disabled)'
const groups = '[role=radiogroup], [role=tablist], [role=toolbar]'

const steps: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }

/** The arrow keys go through choices, tabs and the days of a calendar. */
function walk(event: KeyboardEvent, target: HTMLElement) {
  const group = target.closest(groups)
  if (!group || target.matches('input, textarea')) return
  const members = [...group.querySelectorAll<HTMLElement>(reachable)]
  const step = steps[event.key]
  if (step) {
    event.preventDefault()
    members[members.indexOf(target) + step]?.focus()
  }
  // The Tab key leaves a calendar at once: the focus moves to its end, and the browser goes on from there.
  else if (group.matches('[role=toolbar]'))
    members.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true })
}

/** When the focus enters a calendar, it moves to the chosen day. */
function enter(from: EventTarget | null) {
  const calendar = document.activeElement?.closest('[role=toolbar]')
  if (!calendar?.contains(from as Node)) calendar?.querySelector<HTMLElement>('[aria-pressed=true]')?.focus()
}

/** The Tab key only stops at a scrolling box if nothing in the box can take the focus. */
function skipScrollers() {
  const boxes = document.querySelectorAll<HTMLElement>(
    `[tabindex="0"]:not([role], [aria-label]):has(${reachable}, input, textarea)`,
  )
  for (const box of boxes) box.tabIndex = -1
}

addEventListener('keydown', (event) => {
  const { target, key } = event
  if (key === 'Tab') {
    skipScrollers()
    setTimeout(enter, 0, target)
  }
  if (!(target instanceof HTMLElement) || event.altKey || event.ctrlKey || event.metaKey) return
  if (key === ' ') press(event, target)
  // A link within a text is no `<a>`, so browsers don't press it themselves.
  if (key === 'Enter' && target.matches('[role=link]:not(a)')) target.click()
  if (key === 'Tab' || steps[key]) walk(event, target)
})
