/** What other features use; each slice has a folder of its own. */
export { liveMoment } from './livemoment/actions'
export { myContribution } from './mycontribution/actions'
export { myPhoto } from './myphoto/actions'
export { place } from './place/actions'
export { report } from './report/actions'
export { review } from './review/actions'
export { tips } from './tips/actions'
export { writereview } from './writereview/actions'
