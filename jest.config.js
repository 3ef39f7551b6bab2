const preset = require('jest-expo/android/jest-preset')

module.exports = {
  ...preset,
  resolver: './jest.resolver.js',
  testEnvironmentOptions: { ...preset.testEnvironmentOptions, globalsCleanup: 'on' },
  setupFilesAfterEnv: ['./jest.setup.js'],
  // Rendering a screen takes long on a busy machine.
  testTimeout: 60_000,
  // Jest takes the slow exit of a large worker for a leak.
  workerGracefulExitTimeout: 10_000,
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.ts?(x)'],
  // Where a module has a fake (push.fake.ts), tests get it.
  moduleFileExtensions: ['fake.ts', 'fake.tsx', 'ts', 'tsx', 'js', 'jsx', 'json', 'node', 'mjs'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', '(.pnpm|@shopify|react-redux|posthog-react-native|@sentry|'),
  ),
}
