// Maps and small marks. Those of outside services keep their own colours.

import { at, box, line, lit, oval, path, within } from '../kit/core.mjs'
import { townMap } from '../kit/map.mjs'
import { tree } from '../kit/nature.mjs'
import { blue, green, red, white } from '../kit/palette.mjs'
import { shadow } from '../kit/places.mjs'
import { pin } from '../kit/things.mjs'

const thumbnail = (w, h) => [
  townMap(w, h, {
    part: 0.62,
    parks: [box(-4, -4, 27, 26, 4), box(44, 42, 30, 30, 4)],
    water: ['M-6 58C14 54 18 44 14 34C10 24 30 14 34 -6', 9],
    roads: { lane: ['M46 -4V68'], street: ['M-4 30L68 22'], avenue: ['M-4 46C20 44 40 52 68 40'] },
  }),
  at({ x: 33, y: 46 }, at({ size: 0.9 }, shadow(8, 0.25)), at({ size: 0.76 }, pin())),
]

// A button covers the middle, so the pin stands beside it.
const pinnedAddress = (w, h) => [
  townMap(w, h, {
    parks: [box(116, -10, 92, 58, 8), box(262, 84, 110, 70, 8), box(-10, 104, 46, 50, 8)],
    water: ['M216 -10C212 30 250 44 262 66C276 90 240 120 246 156', 20],
    roads: {
      lane: ['M40 -10V154', 'M160 48V154', 'M320 -10L310 154', 'M100 112H240'],
      street: ['M104 -10L96 154', 'M-10 30L104 34', 'M262 32L360 22'],
      avenue: ['M-10 92C60 84 120 82 180 78C240 74 290 76 360 62'],
    },
  }),
  [
    [132, 32, 0.3],
    [186, 26, 0.34],
    [284, 124, 0.36],
    [334, 134, 0.3],
  ].map(([x, y, size]) => at({ x, y, size }, tree())),
  at(
    { x: 70, y: 70 },
    path(oval(0, 0, 26, 13), blue.main, 0.16),
    path(oval(0, 0, 14, 7), blue.main, 0.3),
    at({ size: 1.1 }, pin()),
  ),
]

const healthShield = () => [
  lit(
    'M12 1L21.5 4.5V11.5C21.5 17.5 17.5 21.5 12 23.5C6.5 21.5 2.5 17.5 2.5 11.5V4.5Z',
    green.main,
    green.deep,
    1,
  ),
  line('M12 7.8V16.2M7.8 12H16.2', white, 3.3),
]

/** Letters drawn with one pen, so that no font is needed: their width, then their lines on a baseline at 0. */
const letters = {
  G: [11, 'M9.4 -9.3A5.4 5.4 0 1 0 10.8 -5.2H6'],
  M: [11, 'M0 0V-10.8L5.2 -3.4L10.4 -10.8V0'],
  P: [6, 'M0 0V-10.8H3A3.1 3.1 0 0 1 3 -4.6H0'],
  D: [7.5, 'M0 0V-10.8H2.4A5.4 5.4 0 0 1 2.4 0Z'],
  F: [5.5, 'M0 0V-10.8H5.4M0 -5.4H4.6'],
  a: [7.6, 'M7.4 -7.4V0M7.4 -3.7A3.7 3.7 0 1 0 0 -3.7A3.7 3.7 0 1 0 7.4 -3.7'],
  b: [7.6, 'M0 -11.4V0M0 -3.7A3.7 3.7 0 1 0 7.4 -3.7A3.7 3.7 0 1 0 0 -3.7'],
  e: [7.4, 'M0.2 -3.9H7.2A3.6 3.7 0 1 0 6.3 -1'],
  g: [7.6, 'M7.4 -7.4V0A3.6 3.4 0 0 1 0.8 1.5M7.4 -3.7A3.7 3.7 0 1 0 0 -3.7A3.7 3.7 0 1 0 7.4 -3.7'],
  l: [0.4, 'M0 -11.4V0'],
  o: [7.4, 'M7.4 -3.7A3.7 3.7 0 1 0 0 -3.7A3.7 3.7 0 1 0 7.4 -3.7'],
  r: [3.6, 'M0 -7.4V0M0 -3.6A3.6 3.6 0 0 1 3.6 -7.3'],
  t: [4, 'M1.4 -10V-2A2 2 0 0 0 3.8 0M-0.8 -7.3H3.8'],
  ' ': [2, ''],
}

const write = (text, colour, pen, gap = 3) => {
  let x = 0
  return [...text].map((letter) => {
    const [width, way] = letters[letter]
    const drawn = way ? at({ x }, line(way, colour, pen)) : ''
    x += width + gap
    return drawn
  })
}

const pdf = () => [
  path('M2 2a2 2 0 0 1 2 -2H10L14 4V14a2 2 0 0 1 -2 2H4a-2 -2 0 0 1 -2 -2Z', red.pale),
  path('M10 0L14 4H11a-1 -1 0 0 1 -1 -1Z', red.soft),
  path(box(0, 6, 16, 8, 1.8), red.main),
  at({ x: 2.6, y: 12.3, size: 0.42 }, write('PDF', white, 2.8, 3.6)),
]

const googleMeet = () => [
  within('M6 2.5H18.5Q21 2.5 21 5V19Q21 21.5 18.5 21.5H2.5Q0 21.5 0 19V8.5Z', [
    path(box(0, 0, 24, 24), '#00AC47'),
    path(box(0, 0, 24, 8.5), '#FFBA00'),
    path(box(0, 8.5, 6, 7.5), '#2684FC'),
    path(box(0, 16, 6, 8), '#0066DA'),
    path(box(0, 0, 6, 8.5), '#E94235'),
  ]),
  path(box(6, 8.5, 9, 7.5), white),
  path('M15 12L25 4.2Q27 3 27 5V19Q27 21 25 19.8Z', '#00AC47'),
  path('M15 12L21 7.2V16.8Z', '#00832D'),
  at({ x: 34, y: 16.6, size: 0.89 }, write('Google Meet', '#5F6368', 1.8, 2.7)),
]

const apple = () => [
  path(
    'M11.2 7.4C9.8 7.4 8.4 6.2 6.4 6.2C3.6 6.2 1.2 8.6 1.2 13C1.2 18.2 4.6 23.4 7.2 23.4C8.8 23.4 9.6 22.5 11.3 22.5C13 22.5 13.7 23.4 15.3 23.4C17.6 23.4 19.6 20.2 20.4 17.6C18.4 16.8 17.1 15 17.1 12.7C17.1 10.6 18.2 8.9 19.9 7.9C18.8 6.7 17.4 6.2 15.9 6.2C13.9 6.2 12.6 7.4 11.2 7.4Z',
    white,
  ),
  path('M15.6 0.4C15.7 2.9 13.6 5.3 11.2 5.2C11 2.8 13.2 0.5 15.6 0.4Z', white),
]

const grab = () => [
  path(box(0, 0, 32, 32, 8), '#00B14F'),
  at({ x: 4.4, y: 19.6, size: 0.57 }, write('Grab', white, 4.4, 4), write('Grab', '#00B14F', 1.1, 4)),
]

const gojek = () => [
  line('M11.4 26.2A11.6 11.6 0 1 1 20.6 26.2', '#00AA13', 6),
  path(oval(16, 15.6, 5.4), '#00AA13'),
]

export default {
  'maps.png': [64, 64, thumbnail],
  'maps_pin.png': [350, 144, pinnedAddress],
  'shield.png': [24, 24, healthShield],
  'filetype_pdf.png': [16, 16, pdf],
  'google_meet.png': [124, 24, googleMeet],
  'apple_icon.png': [22, 24, apple],
  'grab_icon.png': [32, 32, grab],
  'gojek_icon.png': [32, 32, gojek],
}
