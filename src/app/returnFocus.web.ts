import { container } from '@/navigation/service'

const depth = () => container.getRootState()?.routes.length ?? 0

const canSee = (each: HTMLElement) =>
  each.checkVisibility({ visibilityProperty: true }) && !each.closest('[inert], [aria-hidden=true]')

const seen = (selector: string, within: ParentNode = document) =>
  [...within.querySelectorAll<HTMLElement>(selector)].filter(canSee)

/** Where the keyboard stops; what only scrolls has no role. */
const stops = ':is(button:not(:disabled), input, textarea, [role][tabindex="0"]):not([tabindex="-1"])'

const isLost = () => document.activeElement === document.body

/** Also what is no stop of the keyboard: the next key leads to what stands below. */
function begin(at?: HTMLElement) {
  if (at && at.tabIndex < 0) Object.assign(at, { tabIndex: -1 }).style.outline = 'none'
  at?.focus({ preventScroll: true })
}

/**
 * One after more than a header's buttons and a screen's tabs names only a part: who began there would miss what stands
 * before it.
 */
const findHeading = () =>
  seen(`h1, ${stops}`)
    .slice(0, 7)
    .filter((each) => !each.matches('[role=tab]'))
    .slice(0, 5)
    .find((each) => each.matches('h1'))

function middle(each: HTMLElement) {
  const { top, bottom } = each.getBoundingClientRect()
  return Math.round((top + bottom) / 2)
}

/** Without a heading, the first words tell what a screen is about; a payment's stand in its frame. */
function findWords() {
  const words = seen('[dir=auto]').find((each) => each.textContent && !each.closest(':disabled'))
  if (!words) return seen('iframe')[0]
  const stop = words.closest<HTMLElement>('button, [role][tabindex="0"]')
  if (!stop) return words
  // One that has only an icon may begin the row.
  const all = seen(stops)
  const before = all[all.indexOf(stop) - 1]
  const isBeside =
    before && !before.textContent && before.matches('button') && middle(before) === middle(stop)
  return isBeside ? before : stop
}

/** Where the keyboard goes on if the place where it is goes away, and the screen stays. */
function goOnFrom(place: HTMLElement) {
  const dialog = place.closest('[role=dialog]')
  const before = seen(stops)
  before.length = Math.max(0, before.indexOf(place))
  return () => {
    // It waits for an answer, perhaps.
    if (place.isConnected && canSee(place)) return place.focus()
    // Another question in the same place: it is read from its beginning.
    if (dialog?.isConnected) return begin(seen('h1', dialog)[0])
    const now = seen(stops)
    // The screen was drawn anew, as in another language.
    const same = now[before.length]
    if (same?.textContent === place.textContent) return same.focus()
    const last = before.findLast((each) => now.includes(each))
    // What has come instead stands there now.
    if (last) (now[now.indexOf(last) + 1] ?? last).focus()
    else begin(findHeading())
  }
}

/**
 * Who goes back with the keyboard goes on from the button that had opened the screen. A new screen begins at its
 * heading: a screen reader says it, and the next key leads to what stands below.
 */
export function returnFocus() {
  /** The last place of the keyboard on each screen; before it, for one in a dialog, the place that had led there. */
  const trail: HTMLElement[][] = []
  let route: string | undefined
  let waiting: ReturnType<typeof setInterval>
  let isByKeys = false

  /** Looks for a while: what was asked for may still be on its way. */
  function follow(look: (ticks: number) => void) {
    let ticks = 0
    clearInterval(waiting)
    waiting = setInterval(() => (++ticks > 100 ? clearInterval(waiting) : look(ticks)), 100)
  }

  /** An answer may take away what has the focus. */
  function hold() {
    let held: Element | null = null
    let goOn = () => {}
    const look = () => {
      // A dialog that has just closed gives the focus back itself, if it is let.
      if (isLost()) setTimeout(() => isLost() && goOn(), 20)
      else if (document.activeElement !== held) {
        held = document.activeElement
        goOn = goOnFrom(held as HTMLElement)
      }
    }
    follow(look)
    look()
  }

  function place(opener: HTMLElement | undefined, ticks = 0) {
    if (!isLost()) return
    opener?.focus({ preventScroll: true })
    if (isLost()) begin(findHeading())
    if (isLost() && ticks > 15) begin(findWords())
    if (isLost()) return
    clearInterval(waiting)
    if (!isByKeys) return
    // What was filled in meanwhile may have moved it out of sight.
    if (document.activeElement === opener) opener?.scrollIntoView({ block: 'nearest' })
    hold()
  }

  function notice({ type, key, target }: { type: string; key?: string; target: EventTarget | null }) {
    clearInterval(waiting)
    isByKeys = type === 'keydown'
    // Who has sent a field's text has left it.
    if ([' ', 'Enter', 'Escape'].includes(key ?? '') && !(target as Element).matches('input, textarea'))
      hold()
  }
  addEventListener('keydown', notice, { capture: true })
  addEventListener('pointerdown', notice, { capture: true })
  addEventListener('focusin', ({ target }) => {
    const now = target as HTMLElement
    const before = now.closest('[role=dialog], [role=alertdialog]') && trail[depth()]?.[0]
    trail[depth()] = before ? [before, now] : [now]
  })
  container.addListener('state', () => {
    const isBack = depth() < trail.length - 1
    trail.length = depth() + 1
    if (route === container.getCurrentRoute()?.key) return
    route = container.getCurrentRoute()?.key
    // A field would bring up the keyboard of a phone.
    const last = trail.at(-1)?.findLast(({ isConnected }) => isConnected)
    const opener = isBack && !last?.matches('input, textarea') ? last : undefined
    // The screen may still be on its way, and what it loads may cover it for a while.
    follow((ticks) => place(opener, ticks))
    setTimeout(place, 0, opener)
  })
}
