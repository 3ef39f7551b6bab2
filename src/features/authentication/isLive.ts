import { AppConfig } from '../../api/AppConfig'

/** "0" asks for a code that comes back with the answer instead of going to the phone. */
export const isLive = () => (AppConfig.OTP_ALERT ? '0' : '1')
