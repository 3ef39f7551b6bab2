import { applyMiddleware, createStore } from 'redux'
import { logicChain } from '../state/chain'
import { persist } from '../state/persistence'
import { logicList } from './logicList'
import { persisted, rootReducer } from './reducers'

/** Builds the store, which takes actions at once; `persist` resolves when every slice has been restored. */
export function createAppStore() {
  const store = createStore(rootReducer, applyMiddleware(logicChain(logicList)))
  return { store, persist: persist(store, persisted) }
}
