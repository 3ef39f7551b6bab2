import type { Action, Middleware, UnknownAction } from 'redux'
import { now } from '@/platform/clock'

export interface Tools {
  dispatch: (action: Action) => void
  getState: () => any
  /** False once a newer action or a cancelling one has silenced this run. */
  isCurrent: () => boolean
}

/** Handles an action between its dispatch and the reducers (`check`), and after them (`work`). */
export interface Unit {
  types: string | readonly string[] | RegExp
  /** A newer action silences the run of an older one. */
  latest?: boolean
  /** Only the last action of a burst goes on; the earlier ones reach nobody. */
  debounce?: number
  /** After an action went on, further ones within this time reach nobody; one that goes out again waits its turn. */
  throttle?: number
  /** Actions that silence every unfinished run, and drop what has not gone on yet. */
  cancelTypes?: readonly string[]
  dropped?: (action: any) => void
  /** The action that goes on, or nothing to stop it here; one of another type starts anew instead. */
  check?: (action: any, tools: Tools) => Action | undefined
  work?: (action: any, tools: Tools) => void | Promise<void>
}

interface Run {
  silent?: true
}

interface Waiting {
  action: Action
  timer: ReturnType<typeof setTimeout>
}

const replays = new WeakSet<object>()

/** Marks an action that goes out again, after a renewal of the session or with "Try Again": no burst holds it back. */
export function replayed<A extends object>(action: A) {
  replays.add(action)
  return action
}
export const isReplay = (action: object) => replays.has(action)

/** One middleware for all units, in their order. An action that no unit wants costs one map look-up. */
export function logicChain(units: readonly Unit[]): Middleware {
  const wanted = new Map<string, Unit[]>()
  const cancelled = new Map<string, Unit[]>()
  const runs = new Map(units.map((unit) => [unit, new Set<Run>()]))
  const timers = new Map<Unit, Waiting>()
  const lastTaken = new Map<Unit, number>()

  const silence = (unit: Unit) => {
    for (const run of runs.get(unit)!) run.silent = true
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
        if (unit.latest) silence(unit)
        unfinished.add(run)
        const isCurrent = () => !run.silent
        const guarded: Tools = {
          getState,
          isCurrent,
          dispatch: (later) => void (run.silent || dispatch(later)),
        }
        // A unit that throws must not deafen the others; its rejection reaches the crash reporter.
        void (async () => unit.work!(action, guarded))().finally(() => unfinished.delete(run))
      }

      /** The action goes on from the unit that held it back; of several that wait there, only the last. */
      function later(unit: Unit, action: Action, at: number, delay: number) {
        const goOn = () => {
          timers.delete(unit)
          pass(action, at, true)
        }
        clearTimeout(timers.get(unit)?.timer)
        timers.set(unit, { action, timer: setTimeout(goOn, delay) })
      }

      function pass(action: Action, from: number, rested = false) {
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
          if (unit.debounce && !(rested && i === from) && !isReplay(action)) {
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
          silence(unit)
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
