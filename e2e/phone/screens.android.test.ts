import { everyScreen } from './screens.ts'

everyScreen('android')
