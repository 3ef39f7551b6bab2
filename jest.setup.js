jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }))
require('@shopify/flash-list/jestSetup')

// These take over a second to load in each test file: only tests that render something (.tsx) get them.
if (expect.getState().testPath.endsWith('.tsx')) {
  require('react-native-gesture-handler/jestSetup')
  const { configureReanimatedLogger, ReanimatedLogLevel, setUpTests } = require('react-native-reanimated')

  // The bottom sheet passes dependency lists that Reanimated warns about.
  configureReanimatedLogger({ level: ReanimatedLogLevel.error })
  setUpTests()
}
