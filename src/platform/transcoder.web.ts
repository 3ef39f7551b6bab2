import { read, write } from './files.web'
import type { Transcode } from './types'

type NamedFile = [name: string, bytes: Uint8Array<ArrayBuffer>]

interface Answer {
  code: number
  files: NamedFile[]
  log: string[]
}

const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  webm: 'video/webm',
}
const extensionOf = (path: string) => path.slice(path.lastIndexOf('.') + 1)

let worker: Worker | undefined

const runInWorker = (job: { files: NamedFile[]; args: string[]; outputs: string[] }) =>
  new Promise<Answer>((resolve, reject) => {
    worker ??= new Worker('/ffmpeg/worker.js')
    worker.onmessage = ({ data }) => resolve(data)
    worker.onerror = (event) => {
      worker = undefined
      reject(new Error(event.message))
    }
    worker.postMessage(
      job,
      job.files.map(([, bytes]) => bytes.buffer),
    )
  })

const run: Transcode = async (args) => {
  const inputs = args.filter((_, index) => args[index - 1] === '-i')
  const outputs = args.filter((arg) => inputs.some((path) => arg.startsWith(`${path}-out.`)))
  // FFmpeg has a file system of its own, with short names.
  const inner = new Map([...inputs, ...outputs].map((path, index) => [path, `${index}.${extensionOf(path)}`]))

  const files = await Promise.all(
    inputs.map(async (path): Promise<NamedFile> => {
      const file = await read(path)
      return [inner.get(path)!, new Uint8Array(await file.arrayBuffer())]
    }),
  )
  const answer = await runInWorker({
    files,
    args: args.map((arg) => inner.get(arg) ?? arg),
    outputs: outputs.map((path) => inner.get(path)!),
  })
  if (answer.code !== 0) console.warn('FFmpeg', answer.code, answer.log.slice(-5).join('\n'))
  const made = new Map(answer.files)
  for (const path of outputs) {
    const bytes = made.get(inner.get(path)!)
    if (bytes) write(path, new Blob([bytes], { type: types[extensionOf(path).toLowerCase()] }))
  }
  return answer.code
}

let turn: Promise<unknown> = Promise.resolve()

/** One run at a time: they share the worker. */
export const transcode: Transcode = (args) => {
  const result = turn.then(() => run(args))
  turn = result.catch(() => undefined)
  return result
}
