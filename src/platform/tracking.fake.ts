export { tracking } from './tracking.web'
