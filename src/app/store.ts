import { applyMiddleware, combineReducers, createStore } from 'redux'
import { setLanguage } from '@/i18n'
import { logicChain } from '@/state/chain'
import { languageOf } from '@/state/headers'
import { persist, restorable } from '@/state/persistence'
import { launchUnit } from './launch'
import { slices } from './slices'

const byKey = <T>(field: 'reducer' | 'stored') =>
  Object.fromEntries(slices.map((slice) => [slice.key, slice[field]])) as Record<string, T>

/** Builds the store, which takes actions at once; `persist` resolves when every slice has been restored. */
export function createAppStore() {
  const store = createStore(
    restorable(combineReducers(byKey('reducer'))),
    applyMiddleware(logicChain([launchUnit, ...slices.flatMap(({ units }) => units)])),
  )
  store.subscribe(() => void setLanguage(languageOf(store.getState())))
  return { store, persist: persist(store, byKey('stored')) }
}
