const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (files, options, ...rest) => {
  const { transform } = await getTransformOptions(files, options, ...rest)
  // Browsers run each module only when it is first used: the app's start need not wait for React.
  return { transform: { ...transform, inlineRequires: options.platform === 'web' } }
}

module.exports = config
