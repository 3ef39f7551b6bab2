import { AppState } from 'react-native'
import type { Action, Reducer, Store } from 'redux'
import { storage } from '@/platform/storage'

/** Which fields of a slice survive a restart: all, or those on the whitelist, but none on the blacklist. */
export interface PersistConfig {
  whitelist?: readonly string[]
  blacklist?: readonly string[]
  /** For fields that are stored only in part: functions that give this part. */
  parts?: { [field: string]: (value: any) => unknown }
}

export const only = (...whitelist: string[]): PersistConfig => ({ whitelist })
export const allBut = (...blacklist: string[]): PersistConfig => ({ blacklist })
export const nothing = only()
export const everything: PersistConfig = {}

type Slice = Record<string, unknown>
type State = Record<string, Slice>
type Configs = Record<string, PersistConfig>

const version = 0
const recordKey = (slice: string) => `slice:${slice}`
const RESTORE = 'RESTORE'

/**
 * Never stored: `message` and `dataOTP` can contain codes and tokens, and a request that was running when the app
 * was closed would seem to run for ever.
 */
const isNeverStored = (field: string) => ['message', 'dataOTP'].includes(field) || field.startsWith('status')

const isStored = (field: string, { whitelist, blacklist }: PersistConfig) =>
  !isNeverStored(field) && (whitelist?.includes(field) ?? true) && !blacklist?.includes(field)

const storedFields = (slice: Slice, config: PersistConfig) =>
  Object.entries(slice).filter(([field]) => isStored(field, config))

const storedPart = (slice: Slice, config: PersistConfig) =>
  Object.fromEntries(
    storedFields(slice, config).map(([field, value]) => [field, config.parts?.[field]?.(value) ?? value]),
  )

function keep(slices: string[], state: State, configs: Configs) {
  const texts = slices.map((slice) => [
    recordKey(slice),
    JSON.stringify({ version, state: storedPart(state[slice]!, configs[slice]!) }),
  ])
  // If the storage is full or broken, the app goes on. Only its next start doesn't find these changes.
  void storage.write(Object.fromEntries(texts)).catch(() => {})
}

/** The stored fields of a slice: none if its record can't be read, so that it keeps its initial state. */
async function read(slice: string, config: PersistConfig): Promise<Slice> {
  try {
    const { state } = JSON.parse((await storage.read(recordKey(slice))) ?? '{"state":{}}')
    return Object.fromEntries(Object.entries(state).filter(([field]) => isStored(field, config)))
  } catch {
    return {}
  }
}

/** Adds the action RESTORE to the root reducer, which puts the stored fields into their slices. */
export const restorable =
  (reducer: Reducer<any, any>): Reducer<any, any> =>
  (state, action: Action & { payload?: State }) => {
    if (action.type !== RESTORE) return reducer(state, action)
    const restored = Object.entries(action.payload!).map(([slice, fields]) => [
      slice,
      { ...state[slice], ...fields },
    ])
    return { ...state, ...Object.fromEntries(restored) }
  }

/** Restores each slice from its own record, then writes those that change. Resolves once all are restored. */
export async function persist(store: Store<any>, configs: Configs) {
  const slices = Object.keys(configs)
  const restored = await Promise.all(slices.map(async (slice) => [slice, await read(slice, configs[slice]!)]))
  store.dispatch({ type: RESTORE, payload: Object.fromEntries(restored) } as Action)

  let written: State = store.getState()
  let isWaiting = false
  const write = () => {
    isWaiting = false
    const state: State = store.getState()
    const changed = slices.filter((slice) => differs(state[slice]!, written[slice]!, configs[slice]!))
    written = state
    if (changed.length) keep(changed, state, configs)
  }
  store.subscribe(() => {
    if (isWaiting || store.getState() === written) return
    isWaiting = true
    setTimeout(write, 50)
  })
  // Written at once when the user leaves the app, which may be closed before the 50 ms are over.
  AppState.addEventListener('change', write)
}

const differs = (now: Slice, before: Slice, config: PersistConfig) =>
  now !== before && storedFields(now, config).some(([field, value]) => before[field] !== value)
