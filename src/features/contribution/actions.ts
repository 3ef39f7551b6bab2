/** What other features use; each slice has a folder of its own. */
export { report } from './report/actions'
export { review } from './review/actions'
export { writereview } from './writereview/actions'
