const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
config.resolver.resolveRequest = (context, source, platform) => {
  // For this one part, which phones no longer have, the navigation would load all of React Native at the start.
  if (platform === 'web' && source === '../InteractionManager') return { type: 'empty' }
  return context.resolveRequest(context, source, platform)
}

module.exports = config
