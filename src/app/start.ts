// Comes first, so that errors in the imports below are reported.
import './crashReports'
import './root'
