import { applyMiddleware, combineReducers, createStore, type Reducer } from 'redux'
import { setLanguage } from '@/i18n'
import { logicChain } from '@/state/chain'
import { languageOf } from '@/state/headers'
import { persist, restorable } from '@/state/persistence'
import { launchUnit } from './launch'
import { slices } from './slices'

/** Several features may have operations on one slice: each action goes through their reducers in turn. */
const reducers: Record<string, Reducer> = {}
for (const { key, reducer } of slices) {
  const before = reducers[key]
  reducers[key] = before ? (state, action) => reducer(before(state, action), action) : reducer
}
const stored = Object.fromEntries(slices.map(({ key, stored }) => [key, stored]))

/** Builds the store, which takes actions at once; `persist` resolves when every slice has been restored. */
export function createAppStore() {
  const store = createStore(
    restorable(combineReducers(reducers)),
    applyMiddleware(logicChain([launchUnit, ...slices.flatMap(({ units }) => units)])),
  )
  store.subscribe(() => void setLanguage(languageOf(store.getState())))
  return { store, persist: persist(store, stored) }
}
