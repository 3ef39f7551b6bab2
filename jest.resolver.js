// The preset has a resolver of its own; worklets and Reanimated add theirs, so that their web versions run here.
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
  // Gesture Handler's binding to worklets has a native and a web version.
  return resolve(request === './installUIRuntimeBindings' ? `${request}.web` : request, options)
}
