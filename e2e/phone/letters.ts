/** Sets letters as phones do: how wide a text is, and where its lines end. */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { createCanvas, GlobalFonts } from '@napi-rs/canvas'
import { fonts } from '../../src/theme/fonts.ts'
import { size } from './size.ts'
import type { View } from './types.ts'

const src = join(import.meta.dirname, '../../src')
const files = readFileSync(join(src, 'theme/fontFiles.ts'), 'utf8')
for (const [, key, file] of files.matchAll(/\[fonts\.(\w+)\]: require\('@(.+)'\)/g))
  GlobalFonts.registerFromPath(join(src, file!), fonts[key as keyof typeof fonts])

export interface Run {
  text: string
  props: Record<string, any>
  /** A view that stands in the line like a letter. */
  inner?: { view: View; width: number; height: number }
}
export interface Line {
  runs: (Run & { x: number })[]
  width: number
  height: number
  /** From the top of the line to its baseline. */
  base: number
  /** Ends inside a word that is longer than the line. */
  isTorn: boolean
}

/** People can enlarge all letters in the phone's settings; the height of lines grows with them. */
const enlarged = ({ allowFontScaling, maxFontSizeMultiplier: most }: Run['props']) =>
  allowFontScaling === false ? 1 : Math.min(most || size.fontScale, size.fontScale)

export const fontOf = (props: Run['props']) =>
  `${(props.fontSize ?? 14) * enlarged(props)}px "${props.fontFamily ?? 'Roboto'}", sans-serif`

const ink = createCanvas(1, 1).getContext('2d')
const measured = new Map<string, { width: number; ascent: number; descent: number }>()
function measure({ text, props, inner }: Run) {
  if (inner) return { width: inner.width, ascent: inner.height, descent: 0 }
  const font = fontOf(props)
  const key = `${font} ${text}`
  let found = measured.get(key)
  if (!found) {
    ink.font = font
    const { width, fontBoundingBoxAscent: ascent, fontBoundingBoxDescent: descent } = ink.measureText(text)
    found = { width, ascent, descent }
    measured.set(key, found)
  }
  return found
}
export const widthOf = (run: Run) => measure(run).width + (run.props.letterSpacing ?? 0) * run.text.length
const widthOfAll = (runs: Run[]) => runs.reduce((sum, run) => sum + widthOf(run), 0)
/** Spaces where a line is broken take no room, those at the end of the text do. */
const trimmed = (runs: Run[]) => [
  ...runs.slice(0, -1),
  ...runs.slice(-1).map((run) => ({ ...run, text: run.text.trimEnd() })),
]

function lineOf(runs: Run[], props: Run['props'], isTorn = false): Line {
  const all = (runs.length ? runs : [{ text: '', props }]).map((run) => ({ ...measure(run), ...run }))
  const ascent = Math.max(...all.map((run) => run.ascent))
  const natural = ascent + Math.max(...all.map((run) => run.descent))
  const height = Math.max(...all.map((run) => (run.props.lineHeight ?? 0) * enlarged(run.props))) || natural
  let x = 0
  const placed = runs.map((run) => {
    const at = { ...run, x }
    x += widthOf(run)
    return at
  })
  return {
    runs: placed,
    width: widthOfAll(trimmed(runs)),
    height,
    base: (height - natural) / 2 + ascent,
    isTorn,
  }
}

/** Splits a text where its lines may end: after a space or a hyphen. One word can have several looks. */
function* wordsOf(runs: Run[]): Generator<Run[]> {
  let word: Run[] = []
  for (const run of runs)
    for (const part of run.text.split(/(?<=[\s-])(?=\S)|(?<=\n)/)) {
      if (part) word.push({ ...run, text: part })
      if (!/[\s-]$/.test(part)) continue
      yield word
      word = []
    }
  if (word.length) yield word
}

/** The lines of a text that may be as wide as `room`. */
export function linesOf(runs: Run[], room = Number.POSITIVE_INFINITY): Line[] {
  const lines: Line[] = []
  const { props } = runs.at(-1)!
  let line: Run[] = []
  const end = (isTorn = false) => {
    lines.push(lineOf(line, props, isTorn))
    line = []
  }
  // Phones round positions to whole pixels, so a text may be a little wider than its room.
  const fits = (more: Run[]) => widthOfAll(trimmed([...line, ...more])) <= room + 0.4
  for (const word of wordsOf(runs)) {
    if (line.length && !fits(word)) end()
    if (fits(word)) line.push(...word)
    else
      for (const { text, props } of word)
        for (const letter of text) {
          if (line.length && !fits([{ text: letter, props }])) end(true)
          line.push({ text: letter, props })
        }
    if (word.at(-1)!.text.endsWith('\n')) end()
  }
  if (line.length || !lines.length || runs.at(-1)!.text.endsWith('\n')) end()
  const last = lines.at(-1)!
  last.width = widthOfAll(last.runs)
  return lines
}
