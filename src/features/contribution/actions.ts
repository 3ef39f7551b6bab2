/** What other features use; each slice has a folder of its own. */
export { report, reportReducer, reportUnits } from './report/actions'
export { review, reviewReducer, reviewUnits } from './review/actions'
