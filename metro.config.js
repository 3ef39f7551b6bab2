const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
config.resolver.resolveRequest = (context, source, platform) => {
  // For this one part, which phones no longer have, the navigation would load all of React Native at the start.
  if (platform === 'web' && source === '../InteractionManager') return { type: 'empty' }
  return context.resolveRequest(context, source, platform)
}

const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (files, options, ...rest) => {
  const { transform } = await getTransformOptions(files, options, ...rest)
  // A browser runs each module when it is first used: the store comes without React and the navigation.
  return { transform: { ...transform, inlineRequires: options.platform === 'web' } }
}

module.exports = config
