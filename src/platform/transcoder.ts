import { FFmpegKit } from '@wokcito/ffmpeg-kit-react-native'
import type { Transcode } from './types'

export const transcode: Transcode = async (args) => {
  const session = await FFmpegKit.executeWithArguments(args)
  return (await session.getReturnCode()).getValue()
}
