/** What other features use; each slice has a folder of its own. */
export { detailDestination } from './detail/actions'
export { destination } from './filter/actions'
export { home } from './home/actions'
export { suit } from './suit/actions'
