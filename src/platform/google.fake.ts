export { google } from './google.web'
