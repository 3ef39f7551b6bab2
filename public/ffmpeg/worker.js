/* One FFmpeg run a message: { files: [[name, bytes]], args, outputs } is answered with { code, files, log }. */
const address = (name) => String(new URL(`../generated/${name}`, location.href))
importScripts(address('ffmpeg-core.js'))

const settings = btoa(JSON.stringify({ wasmURL: address('ffmpeg-core.wasm') }))
const starting = createFFmpegCore({ mainScriptUrlOrBlob: `${address('ffmpeg-core.js')}#${settings}` })

const remove = (core, name) => {
  try {
    core.FS.unlink(name)
  } catch {
    // It was never made.
  }
}

self.onmessage = async ({ data: { files, args, outputs } }) => {
  const log = []
  try {
    const core = await starting
    core.setLogger(({ message }) => log.push(message))
    core.setTimeout(-1)
    for (const [name, bytes] of files) core.FS.writeFile(name, bytes)
    core.exec(...args)
    const code = core.ret
    core.reset()
    const made = code === 0 ? outputs.map((name) => [name, core.FS.readFile(name)]) : []
    for (const name of [...files.map(([name]) => name), ...outputs]) remove(core, name)
    postMessage({ code, files: made, log })
  } catch (error) {
    postMessage({ code: 1, files: [], log: [...log, String(error)] })
  }
}
