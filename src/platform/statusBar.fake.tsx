export { StatusBarGround, statusBar } from './statusBar.web'
