import { join } from 'node:path'
import { BufferSource, Input, MP4 } from 'mediabunny'
import type { Page } from 'playwright-core'

/** Makes a film like a phone's, upright and in full size: 2 seconds of noise, encoded by the browser. */
export async function recordFilm(page: Page) {
  const studio = await page.context().newPage()
  // Browsers offer their codecs only to pages with a secure address, as those of this machine are.
  await studio.route('**/studio', (route) => route.fulfill({ body: '' }))
  await studio.goto(new URL('/studio', page.url()).href)
  await studio.addScriptTag({
    path: join(import.meta.dirname, '../node_modules/mediabunny/dist/bundles/mediabunny.cjs'),
  })
  const bytes = await studio.evaluate(async () => {
    const codecs = (window as any).Mediabunny as typeof import('mediabunny')
    const canvas = new OffscreenCanvas(1080, 1920)
    const target = new codecs.BufferTarget()
    const output = new codecs.Output({ format: new codecs.Mp4OutputFormat(), target })
    const picture = new codecs.CanvasSource(canvas, { codec: 'avc', bitrate: 8e6 })
    output.addVideoTrack(picture, { frameRate: 30 })
    await output.start()
    const pen = canvas.getContext('2d')!
    for (let frame = 0; frame < 60; frame++) {
      for (let i = 0; i < 100; i++) {
        pen.fillStyle = `hsl(${i * 37 + frame * 3} 70% 50%)`
        pen.fillRect((i * 97 + frame * 5) % 1080, (i * 211 + frame * 9) % 1920, 90, 90)
      }
      await picture.add(frame / 30, 1 / 30)
    }
    await output.finalize()
    return [...new Uint8Array(target.buffer!)]
  })
  await studio.close()
  return { name: 'beach.mp4', mimeType: 'video/mp4', buffer: Buffer.from(bytes) }
}

export async function sizeOf(film: File) {
  const input = new Input({ formats: [MP4], source: new BufferSource(await film.arrayBuffer()) })
  const track = (await input.getPrimaryVideoTrack())!
  return [await track.getDisplayWidth(), await track.getDisplayHeight()]
}
