// Comes first, so that errors in the imports below are reported.
import './crashReports'
// Makes `import()` work, with which the launch loads the Indonesian texts before `root` runs.
import 'expo'
import { begin } from './begin'

// The launch begins first: while it waits for a timer and the server, the browser has time to run React.
begin().finally(() => require('./root'))
