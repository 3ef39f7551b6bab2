// The first: whatever else fails at the start shall be reported.
import './crashReports'
// Sets up the loader of code parts: the launch fetches the Indonesian texts before `root` runs.
import 'expo'
import { begin } from './begin'

// The launch takes its time, in which the browser can load React.
begin().finally(() => require('./root'))
