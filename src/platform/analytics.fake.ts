export { analytics } from './analytics.web'
