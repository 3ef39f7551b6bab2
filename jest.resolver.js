// The preset's own resolver, and those of worklets and Reanimated, which make tests run their web versions.
const resolvers = [
  '@react-native/jest-preset/jest/resolver.js',
  'react-native-worklets/jest/resolver',
  'react-native-reanimated/jest/resolver',
].map(require)

module.exports = (request, options) => {
  const resolve = resolvers.reduce(
    (next, resolver) => (name, settings) => resolver(name, { ...settings, defaultResolver: next }),
    options.defaultResolver,
  )
  // This file of Gesture Handler calls native code; its web version does nothing.
  return resolve(request === './installUIRuntimeBindings' ? `${request}.web` : request, options)
}
