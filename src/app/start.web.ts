// The first: whatever else fails at the start shall be reported.
import './crashReports'
import { begin } from './begin'

// The launch takes its time, in which the browser can load React.
begin().finally(() => require('./root'))
