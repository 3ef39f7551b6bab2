import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'
import { crashes } from '@/platform/crashes'
import { AppRoot } from './AppRoot'
import '@/platform/keys'

// Warnings from inside libraries, which only they can fix.
LogBox.ignoreLogs(['new NativeEventEmitter', 'EventEmitter.removeListener'])

registerRootComponent(crashes.wrap(AppRoot))
