import { afterScript } from './src/platform/afterScript'

afterScript(() => require('./src/app/start'))
