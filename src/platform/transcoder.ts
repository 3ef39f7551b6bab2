import { FFmpegKit } from '@wokcito/ffmpeg-kit-react-native'
import type { Transcode } from './types'

export const transcode: Transcode = async (args, signal) => {
  const stop = () => void FFmpegKit.cancel()
  signal?.addEventListener('abort', stop)
  const session = await FFmpegKit.executeWithArguments(args)
  signal?.removeEventListener('abort', stop)
  return (await session.getReturnCode()).getValue()
}
