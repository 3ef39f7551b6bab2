/** What other features use; each slice has a folder of its own. */
export { home } from './home/actions'
export { suit } from './suit/actions'
