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

interface Job {
  files: NamedFile[]
  args: string[]
  outputs: string[]
}

const runInWorker = (job: Job, signal?: AbortSignal) =>
  new Promise<Answer>((resolve, reject) => {
    const end = (reason: string) => {
      worker?.terminate()
      worker = undefined
      reject(new Error(reason))
    }
    if (signal?.aborted) return end('Given up')
    signal?.addEventListener('abort', () => end('Given up'))
    worker ??= new Worker('/ffmpeg/worker.js')
    worker.onmessage = ({ data }) => resolve(data)
    worker.onerror = (event) => end(event.message)
    worker.postMessage(
      job,
      job.files.map(([, bytes]) => bytes.buffer),
    )
  })

const run: Transcode = async (args, signal) => {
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
  const job = {
    files,
    args: args.map((arg) => inner.get(arg) ?? arg),
    outputs: outputs.map((path) => inner.get(path)!),
  }
  const answer = await runInWorker(job, signal)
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
export const transcode: Transcode = (args, signal) => {
  const result = turn.then(() => run(args, signal))
  turn = result.catch(() => undefined)
  return result
}
