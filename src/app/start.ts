import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'
import { AppConfig } from '@/api/AppConfig'
import { crashes } from '@/platform/crashes'
import { AppRoot } from './AppRoot'
import '@/platform/keys'

// Of libraries, and for them to mend.
LogBox.ignoreLogs(['new NativeEventEmitter', 'EventEmitter.removeListener'])

crashes.start({ address: AppConfig.CRASH_REPORT_ADDRESS, environment: AppConfig.ENVIRONMENT_NAME })
registerRootComponent(crashes.wrap(AppRoot))
