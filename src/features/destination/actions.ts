/** What other features use; each slice has a folder of its own. */
export { home, homeReducer } from './home/actions'
export { suit, suitReducer } from './suit/actions'
