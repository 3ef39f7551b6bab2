// The first: whatever else fails at the start shall be reported.
import './crashReports'
import './root'
