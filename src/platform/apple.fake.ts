export { apple } from './apple.web'
