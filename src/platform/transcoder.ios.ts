import blobUtil from 'react-native-blob-util'
import type { Transcode } from './types'

const { fs } = blobUtil
const toPath = (address: string) => decodeURI(address.replace(/^file:\/\//, ''))

/** No FFmpeg is published for iOS. Files go on as they are, which costs the sender time and nothing else. */
export const transcode: Transcode = async (args) => {
  const inputs = args.filter((_, index) => args[index - 1] === '-i')
  try {
    for (const input of inputs) {
      const output = args.find((arg) => arg.startsWith(`${input}-out.`))
      if (!output) continue
      await fs.unlink(toPath(output)).catch(() => undefined)
      await fs.cp(toPath(input), toPath(output))
    }
    return 0
  } catch {
    return 1
  }
}
