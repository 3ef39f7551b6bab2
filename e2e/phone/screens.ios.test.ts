import { everyScreen } from './screens.ts'

everyScreen('ios')
