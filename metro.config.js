const { getDefaultConfig } = require('expo/metro-config')
const { fileBehind } = require('./indexes')

const config = getDefaultConfig(__dirname)
config.resolver.resolveRequest = (context, source, platform) =>
  context.resolveRequest(context, fileBehind(source, context.originModulePath), platform)

module.exports = config
