import { AppConfig } from '@/api/AppConfig'
import { crashes } from '@/platform/crashes'

crashes.start({ address: AppConfig.CRASH_REPORT_ADDRESS, environment: AppConfig.ENVIRONMENT_NAME })
