/** Draws the phone's screen with Skia, as Android does, from the places that the layout gives. */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { createCanvas, type Image, loadImage, type SKRSContext2D } from '@napi-rs/canvas'
import { type Frame, isDrawing, isField, isText } from './layout.ts'
import { fontOf, type Line, widthOf } from './letters.ts'
import { bundlePath } from './natives.ts'
import { size } from './size.ts'
import { inkOf, svgOf } from './svg.ts'
import type { Device, View } from './types.ts'
import { isHidden, type Views } from './views.ts'

type Props = View['props']
type Box = Pick<Frame, 'left' | 'top' | 'width' | 'height'>
const sharpness = 2

/** Finds the bundle's own pictures by the letters of their path: each system writes the rest differently. */
function assetsOf(device: Device) {
  const letters = (path: string) => path.replace(/\W|_/g, '').toLowerCase()
  const code = readFileSync(bundlePath(device.platform), 'utf8')
  const all = code.matchAll(/httpServerLocation:"\/?assets\/([^"]+)"[^}]*?hash:"(\w+)",name:"([^"]+)"/g)
  const files = new Map([...all].map(([, folder, hash, file]) => [letters(`${folder}/${file}`), hash!]))
  return (uri: string) => {
    const hash = files.get(
      letters(uri.replace(/^(file:\/\/\/app\/assets|asset:)\//, '').replace(/(@\dx)?\.\w+$/, '')),
    )
    return hash && readFileSync(join(import.meta.dirname, '../../dist/web/assets', hash))
  }
}

/** All pictures on the screen, also SVG drawings. */
async function imagesOf(views: Views, device: Device, server: string) {
  const images = new Map<number, Image>()
  const asset = assetsOf(device)
  async function bytesOf(view: View) {
    if (isDrawing(view)) return Buffer.from(svgOf(view, views.frameOf(view), sharpness))
    const source = [view.props.source].flat()[0]
    if (!source?.uri) return
    const file = device.files.get(source.uri.replace('file://', ''))
    if (file || !/^(https?:|\/)/.test(source.uri)) return file ?? asset(source.uri)
    const reply = await fetch(new URL(source.uri, server), { headers: { ...source.headers } })
    return reply.ok ? Buffer.from(await reply.arrayBuffer()) : undefined
  }
  const pictures = views.shown().filter((view) => /Image|^RNSVGSvg/.test(view.view))
  await Promise.all(
    pictures.map(async (view) => {
      const bytes = await bytesOf(view)
      const image = bytes && (await loadImage(bytes).catch(() => undefined))
      if (image) images.set(view.tag, image)
    }),
  )
  return images
}

const sides = ['Top', 'Right', 'Bottom', 'Left'] as const
const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'] as const

/** Adds the edge of a view with its round corners to the path, `inset` points further inside. */
function outline(at: SKRSContext2D, { left, top, width, height }: Box, props: Props, inset = 0) {
  const radii = corners.map((corner) => {
    const radius = props[`border${corner}Radius`] ?? props.borderRadius ?? 0
    return Math.max(0, Math.min(Number.parseFloat(radius), Math.min(width, height) / 2) - inset)
  })
  at.roundRect(
    left + inset,
    top + inset,
    Math.max(0, width - 2 * inset),
    Math.max(0, height - 2 * inset),
    radii,
  )
}

function shadowOf(props: Props, isIos: boolean) {
  const [shadow] = Array.from(props.boxShadow ?? []) as any[]
  if (shadow)
    return { color: shadow.color, blur: shadow.blurRadius, x: shadow.offsetX, y: shadow.offsetY, strength: 1 }
  const { shadowColor: color, shadowOpacity: strength, shadowRadius = 3, shadowOffset, elevation } = props
  if (isIos)
    return (
      strength && { color, blur: 2 * shadowRadius, x: shadowOffset?.width, y: shadowOffset?.height, strength }
    )
  // Android's light comes from above, so shadows fall downwards.
  return elevation && { color, blur: 2 * elevation, x: 0, y: elevation / 2, strength: 0.25 }
}

export async function draw(views: Views, device: Device, server: string) {
  const isIos = device.platform === 'ios'
  const images = await imagesOf(views, device, server)
  const { texts } = views.layout()
  const canvas = createCanvas(size.width * sharpness, size.height * sharpness)
  let at = canvas.getContext('2d')
  at.scale(sharpness, sharpness)
  at.fillStyle = '#fff'
  at.fillRect(0, 0, size.width, size.height)

  function ground(box: Frame, props: Props) {
    const color = inkOf(props.backgroundColor)
    const shadow = shadowOf(props, isIos)
    at.beginPath()
    outline(at, box, props)
    if (shadow && !/,0\)$|transparent/.test(color)) {
      at.save()
      at.globalAlpha *= shadow.strength
      at.shadowColor = inkOf(shadow.color, '#000')
      at.shadowBlur = shadow.blur * sharpness
      at.shadowOffsetX = (shadow.x ?? 0) * sharpness
      at.shadowOffsetY = (shadow.y ?? 0) * sharpness
      at.fillStyle = '#fff'
      at.fill()
      at.restore()
    }
    at.fillStyle = color
    at.fill()
    for (const { type, direction, colorStops } of Array.from(props.backgroundImage ?? []) as any[]) {
      if (type !== 'linear-gradient') continue
      const angle = ((direction?.type === 'angle' ? direction.value : 180) * Math.PI) / 180
      const [dx, dy] = [Math.sin(angle), -Math.cos(angle)]
      const half = (Math.abs(box.width * dx) + Math.abs(box.height * dy)) / 2
      const [x, y] = [box.left + box.width / 2, box.top + box.height / 2]
      const gradient = at.createLinearGradient(x - dx * half, y - dy * half, x + dx * half, y + dy * half)
      for (const [i, stop] of colorStops.entries()) {
        const offset =
          stop.position == null ? i / (colorStops.length - 1) : Number.parseFloat(stop.position) / 100
        gradient.addColorStop(Math.min(1, Math.max(0, offset)), inkOf(stop.color))
      }
      at.fillStyle = gradient
      at.fill()
    }
  }
  function border(box: Frame, props: Props) {
    const widths = sides.map((side) => props[`border${side}Width`] ?? props.borderWidth ?? 0)
    const color = (side: string) => inkOf(props[`border${side}Color`] ?? props.borderColor, '#000')
    const most = Math.max(...widths)
    if (!most) return
    // The line below runs all around: this hides it on the sides that have no border.
    const [up, right, down, left] = widths.map((width) => (width ? 0 : most)) as [
      number,
      number,
      number,
      number,
    ]
    at.save()
    at.beginPath()
    at.rect(box.left + left, box.top + up, box.width - left - right, box.height - up - down)
    at.clip()
    at.beginPath()
    outline(at, box, props)
    at.clip()
    at.lineWidth = 2 * most
    at.strokeStyle = color(sides[widths.indexOf(most)]!)
    at.setLineDash(props.borderStyle && props.borderStyle !== 'solid' ? [4, 3] : [])
    at.stroke()
    at.restore()
  }
  function image({ tag, props }: View, { left, top, width, height }: Frame) {
    const picture = images.get(tag)
    if (!picture) return
    const fit = props.contentFit ?? props.resizeMode ?? 'cover'
    const shares = [width / picture.width, height / picture.height] as const
    const share = fit === 'contain' ? Math.min(...shares) : fit === 'center' ? 1 : Math.max(...shares)
    const [w, h] = /fill|stretch/.test(fit)
      ? [width, height]
      : [picture.width * share, picture.height * share]
    at.drawImage(picture, left + (width - w) / 2, top + (height - h) / 2, w, h)
  }
  /** The part of a line that fits with dots at its end. */
  function cutOff(runs: Line['runs'], width: number) {
    const kept = runs.filter(({ x }) => x < width)
    const last = kept.pop()!
    const dotted = (letters: string) => ({ ...last, text: `${letters}…` })
    let letters = last.text.trimEnd()
    while (letters && last.x + widthOf(dotted(letters)) > width) letters = letters.slice(0, -1)
    return [...kept, dotted(letters)]
  }
  function text(view: View, box: Frame) {
    const { lines, left, top, width } = texts.get(view.tag)!
    const { numberOfLines: most, textAlign, placeholderTextColor, secureTextEntry, text = '' } = view.props
    const shown = lines.slice(0, most || undefined)
    const all = shown.reduce((sum, line) => sum + line.height, 0)
    // A field for a single line shows it in the middle of its height.
    let y = isField(view) && !view.props.multiline ? box.top + (box.height - all) / 2 : top
    for (const [i, line] of shown.entries()) {
      const free = { center: (width - line.width) / 2, right: width - line.width }[textAlign as string] ?? 0
      const isCut = i === shown.length - 1 && lines.length > shown.length
      for (const run of isCut ? cutOff(line.runs, width) : line.runs) {
        if (run.inner) {
          paint(run.inner.view)
          continue
        }
        at.font = fontOf(run.props)
        at.fillStyle = inkOf(isField(view) && !text ? placeholderTextColor : run.props.color, '#000')
        const letters = secureTextEntry && text ? '•'.repeat(text.length) : run.text
        at.fillText(letters, left + free + run.x, y + line.base)
        const line2 = run.props.textDecorationLine
        if (line2 && line2 !== 'none')
          at.fillRect(left + free + run.x, y + line.base + (line2 === 'underline' ? 2 : -4), widthOf(run), 1)
      }
      y += line.height
    }
  }
  /** Rough shapes for what the systems draw themselves, like switches and maps. */
  function system({ view, props }: View, { left, top, width, height }: Frame) {
    if (/Switch$/.test(view)) {
      const isOn = props.value || props.on
      at.beginPath()
      at.roundRect(left, top, width, height, height / 2)
      at.fillStyle = inkOf(
        isOn ? (props.onTintColor ?? props.trackColorForTrue) : props.tintColor,
        isOn ? '#34c759' : '#ddd',
      )
      at.fill()
      at.beginPath()
      at.arc(isOn ? left + width - height / 2 : left + height / 2, top + height / 2, height / 2 - 2, 0, 7)
      at.fillStyle = '#fff'
      at.fill()
    } else if (/ActivityIndicator|ProgressBar/.test(view)) {
      at.beginPath()
      at.arc(left + width / 2, top + height / 2, Math.min(width, height) / 2 - 2, 0, 5)
      at.lineWidth = 3
      at.strokeStyle = inkOf(props.color, '#999')
      at.stroke()
    } else if (/MapView|WebView|Video|Pdf|Picker/.test(view)) {
      at.fillStyle = '#cfe3f5'
      at.fillRect(left, top, width, height)
    }
  }

  function paint(view: View) {
    const { opacity = 1, needsOffscreenAlphaCompositing: isOne } = view.props
    if (opacity === 1) return paintParts(view)
    // iOS makes a view transparent as a whole, Android each child by itself, unless a prop asks for the
    // whole.
    if (!isIos && !isOne) {
      at.save()
      at.globalAlpha *= opacity
      paintParts(view)
      return at.restore()
    }
    const below = at
    const layer = createCanvas(canvas.width, canvas.height)
    at = layer.getContext('2d')
    at.setTransform(below.getTransform())
    paintParts(view)
    at = below
    at.save()
    at.resetTransform()
    at.globalAlpha *= opacity
    at.drawImage(layer, 0, 0)
    at.restore()
  }
  function paintParts(view: View) {
    const box = views.frameOf(view)
    const { props } = view
    at.save()
    turn(box, props)
    ground(box, props)
    border(box, props)
    if (isText(view) || /hidden|scroll/.test(props.overflow) || /Image|ScrollView$/.test(view.view)) {
      at.beginPath()
      outline(at, box, props)
      at.clip()
    }
    if (isText(view) || isField(view)) text(view, box)
    else if (isDrawing(view) || /Image/.test(view.view)) image(view, box)
    else system(view, box)
    if (!isText(view) && !isDrawing(view) && !isField(view))
      for (const child of view.children.toSorted((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0)))
        if (!isHidden(child)) paint(child)
    at.restore()
  }
  /** Scales and rotates a view around its middle. Its frame already includes how far it was moved. */
  function turn({ left, top, width, height }: Frame, { transform }: Props) {
    at.translate(left + width / 2, top + height / 2)
    for (const { scale = 1, scaleX = scale, scaleY = scale, rotate } of Array.from(
      transform ?? [],
    ) as any[]) {
      at.scale(scaleX, scaleY)
      if (rotate) at.rotate(Number.parseFloat(rotate) * (String(rotate).endsWith('deg') ? Math.PI / 180 : 1))
    }
    at.translate(-left - width / 2, -top - height / 2)
  }
  for (const view of views.tree()) if (!isHidden(view)) paint(view)
  return canvas.encode('png')
}
