// Comes first, so that errors in the imports below are reported.
import './crashReports'
// Makes `import()` work, with which the launch loads the Indonesian texts before `root` runs.
import 'expo'
import { begin } from './begin'

// The launch begins before `root`, so that the browser can run React while the launch waits.
begin().finally(() => require('./root'))
