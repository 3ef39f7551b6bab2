// FFmpeg's binaries for iOS were withdrawn.
module.exports = { dependencies: { '@wokcito/ffmpeg-kit-react-native': { platforms: { ios: null } } } }
