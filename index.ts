import { registerRootComponent } from 'expo'
import { AppConfig } from './src/api/AppConfig'
import { AppRoot } from './src/app/AppRoot'
import { crashes } from './src/platform/crashes'
import './src/platform/keys'

crashes.start({ address: AppConfig.CRASH_REPORT_ADDRESS, environment: AppConfig.ENVIRONMENT_NAME })
registerRootComponent(crashes.wrap(AppRoot))
