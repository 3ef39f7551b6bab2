import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'
import { AppConfig } from './src/api/AppConfig'
import { AppRoot } from './src/app/AppRoot'
import { crashes } from './src/platform/crashes'
import './src/platform/keys'

// Of libraries, and for them to mend.
LogBox.ignoreLogs(['new NativeEventEmitter', 'EventEmitter.removeListener'])

crashes.start({ address: AppConfig.CRASH_REPORT_ADDRESS, environment: AppConfig.ENVIRONMENT_NAME })
registerRootComponent(crashes.wrap(AppRoot))
