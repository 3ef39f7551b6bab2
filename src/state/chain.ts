import type { Action, Middleware, UnknownAction } from 'redux'
import { now } from '@/platform/clock'

export interface Tools {
  dispatch: (action: Action) => void
  getState: () => any
  /** False once a newer action or one of `cancelTypes` has cancelled this run. */
  isCurrent: () => boolean
}

/** Handles the actions of some types: `check` runs before the reducers, `work` after them. */
export interface Unit {
  types: string | readonly string[] | RegExp
  /** A newer action cancels the `work` of an older one: what that still dispatches is ignored. */
  latest?: boolean
  /** Milliseconds to wait for a newer action. Only the last one of a burst reaches the reducers. */
  debounce?: number
  /** Milliseconds after an action in which further ones are dropped; a `replayed` one waits instead. */
  throttle?: number
  /** Actions that cancel all unfinished `work`, and drop an action that still waits. */
  cancelTypes?: readonly string[]
  /** Gets an action that has waited and goes no further: a newer or a cancelling one has come. */
  dropped?: (action: any) => void
  /** Returns the action to go on with, or nothing to drop it. One of another type is dispatched instead. */
  check?: (action: any, tools: Tools) => Action | undefined
  work?: (action: any, tools: Tools) => void | Promise<void>
}

interface Run {
  isCancelled?: true
}

interface Waiting {
  action: Action
  timer: ReturnType<typeof setTimeout>
}

const replays = new WeakSet<object>()

/**
 * Marks an action that must not get lost, such as a request that is sent again: `debounce` doesn't delay it,
 * and `throttle` delays it instead of dropping it.
 */
export function replayed<A extends object>(action: A) {
  replays.add(action)
  return action
}
export const isReplay = (action: object) => replays.has(action)

/** The middleware that passes each action through all units that handle its type, in the order of `units`. */
export function logicChain(units: readonly Unit[]): Middleware {
  const wanted = new Map<string, Unit[]>()
  const cancelled = new Map<string, Unit[]>()
  const runs = new Map(units.map((unit) => [unit, new Set<Run>()]))
  const timers = new Map<Unit, Waiting>()
  const lastTaken = new Map<Unit, number>()

  const cancel = (unit: Unit) => {
    for (const run of runs.get(unit)!) run.isCancelled = true
  }
  const drop = (unit: Unit) => {
    const waiting = timers.get(unit)
    if (!waiting) return
    timers.delete(unit)
    clearTimeout(waiting.timer)
    unit.dropped?.(waiting.action)
  }

  return ({ dispatch, getState }) =>
    (next) => {
      const tools: Tools = { dispatch, getState, isCurrent: () => true }

      function start(unit: Unit, action: Action) {
        const run: Run = {}
        const unfinished = runs.get(unit)!
        if (unit.latest) cancel(unit)
        unfinished.add(run)
        const isCurrent = () => !run.isCancelled
        const guarded: Tools = {
          getState,
          isCurrent,
          dispatch: (later) => void (run.isCancelled || dispatch(later)),
        }
        // An error in one unit must not stop the others: as a rejection it only reaches the crash reporter.
        void (async () => unit.work!(action, guarded))().finally(() => unfinished.delete(run))
      }

      /** Goes on with the action after a delay, from this unit on. A newer action replaces a waiting one. */
      function later(unit: Unit, action: Action, at: number, delay: number) {
        const goOn = () => {
          timers.delete(unit)
          pass(action, at, true)
        }
        drop(unit)
        timers.set(unit, { action, timer: setTimeout(goOn, delay) })
      }

      function pass(action: Action, from: number, hasWaited = false) {
        const matching = remembered(wanted, action.type, () =>
          units.filter((unit) => binds(unit, action.type)),
        )
        const working: Unit[] = []
        for (let i = from; i < matching.length; i++) {
          const unit = matching[i]!
          if (unit.throttle) {
            const rest = (lastTaken.get(unit) ?? -Infinity) + unit.throttle - now()
            if (rest > 0) {
              if (isReplay(action)) later(unit, action, i, rest)
              return
            }
            lastTaken.set(unit, now())
          }
          if (unit.debounce && !(hasWaited && i === from) && !isReplay(action)) {
            later(unit, action, i, unit.debounce)
            return
          }
          if (unit.check) {
            const checked = unit.check(action, tools)
            if (!checked) return
            if (checked.type !== action.type) return void dispatch(checked)
            action = checked
          }
          if (unit.work) working.push(unit)
        }
        next(action)
        for (const unit of working) start(unit, action)
      }

      return (action) => {
        const { type } = action as UnknownAction
        for (const unit of remembered(cancelled, type, () =>
          units.filter((u) => u.cancelTypes?.includes(type)),
        )) {
          cancel(unit)
          drop(unit)
        }
        pass(action as UnknownAction, 0)
        return action
      }
    }
}

const binds = ({ types }: Unit, type: string) =>
  typeof types === 'string'
    ? types === type
    : types instanceof RegExp
      ? types.test(type)
      : types.includes(type)

function remembered(found: Map<string, Unit[]>, type: string, find: () => Unit[]) {
  let units = found.get(type)
  if (!units) {
    units = find()
    found.set(type, units)
  }
  return units
}
