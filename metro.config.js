const { getDefaultConfig } = require('expo/metro-config')
const { fileBehind } = require('./indexes')

const config = getDefaultConfig(__dirname)
config.resolver.resolveRequest = (context, source, platform) => {
  // For this one part, which phones no longer have, the navigation would load all of React Native at the start.
  if (platform === 'web' && source === '../InteractionManager') return { type: 'empty' }
  return context.resolveRequest(context, fileBehind(source, context.originModulePath), platform)
}

module.exports = config
