import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'
import { crashes } from '@/platform/crashes'
import { AppRoot } from './AppRoot'
import '@/platform/keys'

// Of libraries, and for them to mend.
LogBox.ignoreLogs(['new NativeEventEmitter', 'EventEmitter.removeListener'])

registerRootComponent(crashes.wrap(AppRoot))
