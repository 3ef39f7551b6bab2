// The people behind the accounts and the businesses of the stand-in server.

import { at, box, line, lit, oval, path, ridge, times, within } from '../kit/core.mjs'
import { gong, woven } from '../kit/craft.mjs'
import { cup } from '../kit/kitchen.mjs'
import * as nature from '../kit/nature.mjs'
import { manta } from '../kit/ocean.mjs'
import { paraglider } from '../kit/outdoors.mjs'
import {
  blue,
  brick,
  cream,
  denim,
  green,
  hair,
  ink,
  ivory,
  linen,
  red,
  rose,
  sand,
  white,
  yellow,
} from '../kit/palette.mjs'
import { batik } from '../kit/patterns.mjs'
import { bust } from '../kit/people.mjs'
import { square } from '../kit/photos.mjs'
import { steam } from '../kit/rooms.mjs'

const grounds = [
  (w, h, tone) =>
    path(`M0 ${h}V${h * 0.62}C${w * 0.3} ${h * 0.4} ${w * 0.6} ${h * 0.75} ${w} ${h * 0.46}V${h}Z`, tone),
  (w, h, tone) => path(oval(w / 2, h * 0.5, w * 0.42), tone),
  (w, h, tone) => path(`M0 ${h}V${h * 0.3}L${w} ${h * 0.7}V${h}Z`, tone),
]

const portrait = (ground, tone, form, who) =>
  square((w, h) => [
    path(box(0, 0, w, h), ground),
    grounds[form](w, h, tone),
    at({ x: w / 2, y: h * 0.46, size: w / 190 }, bust(who)),
  ])

const emblem = (ground, tone, ...shapes) =>
  square((w, h) => [
    path(box(0, 0, w, h), ground),
    path(oval(w / 2, h / 2, 168), tone),
    within(oval(w / 2, h / 2, 168), shapes),
  ])

const middle = (x, y, size, ...shapes) => at({ x: 200 + x, y: 200 + y, size }, shapes)

export default {
  'people/ayu.webp': portrait(yellow.pale, yellow.soft, 1, {
    hair: 'long',
    skin: 'warm',
    top: blue,
    mood: 'laugh',
  }),
  'people/bima.webp': portrait(blue.pale, blue.soft, 0, {
    hair: 'swept',
    skin: 'tan',
    top: denim,
    collar: blue.soft,
  }),
  'people/citra.webp': portrait(green.pale, green.soft, 2, { hat: 'hijab', hatColours: rose, top: ivory }),
  'people/dewa.webp': portrait(red.pale, '#F2B3A6', 0, {
    hat: 'udeng',
    hatColours: [brick.main, brick.dark],
    skin: 'tan',
    mood: 'laugh',
    top: linen,
  }),
  'people/sari.webp': portrait(sand.pale, sand.main, 1, {
    hat: 'hijab',
    hatColours: green,
    glasses: true,
    top: yellow,
    mood: 'laugh',
  }),
  'people/wayan.webp': portrait(blue.mist, blue.pale, 2, {
    hat: 'udeng',
    hatColours: [blue.main, blue.dark],
    skin: 'deep',
    hairColour: hair.grey,
    beard: true,
    top: linen,
  }),
  'people/lukas.webp': portrait(yellow.pale, yellow.soft, 2, {
    hair: 'curly',
    skin: 'tan',
    beard: true,
    top: red,
    mood: 'smile',
  }),
  'people/mei.webp': portrait(red.pale, '#F2B3A6', 1, {
    hair: 'bob',
    skin: 'light',
    top: green,
    mood: 'laugh',
  }),
  'people/yosef.webp': portrait(green.pale, green.soft, 0, {
    hair: 'curly',
    skin: 'deep',
    top: yellow,
    mood: 'laugh',
  }),
  'people/rahma.webp': portrait(blue.pale, blue.soft, 2, {
    hair: 'bun',
    hairColour: hair.grey,
    skin: 'warm',
    glasses: true,
    top: red,
    pattern: red.soft,
  }),
  'people/tono.webp': portrait(sand.pale, sand.main, 0, {
    hat: 'peci',
    hatColours: [ink, ink],
    skin: 'warm',
    top: blue,
    pattern: blue.soft,
  }),
  'people/nina.webp': portrait(green.pale, green.soft, 1, {
    hat: 'cap',
    hatColours: yellow,
    hair: 'long',
    hairColour: hair.brown,
    skin: 'light',
    top: rose,
  }),

  'organisers/ombak-surf.webp': emblem(
    blue.main,
    '#FFE3A6',
    path(oval(262, 128, 40), yellow.main),
    path(
      'M20 300C60 290 90 230 128 190C170 146 250 140 286 190C262 176 232 182 224 208C216 240 250 262 380 266V400H20Z',
      blue.light,
    ),
    path(
      'M20 340C70 330 96 270 134 226C170 186 232 164 286 190C250 150 176 146 132 196C96 238 70 300 20 310Z',
      white,
    ),
    path('M20 330C120 300 200 340 380 306V400H20Z', blue.dark),
  ),
  'organisers/canting-batik.webp': emblem(
    brick.dark,
    cream,
    batik(20, 20, 380, 380, { colour: sand.main, size: 60, fade: 0.7 }),
    middle(
      0,
      0,
      1,
      path(oval(0, 0, 104), blue.dark),
      times(8, (i) =>
        at(
          { turn: i * 45 },
          path('M0 -12C-30 -40 -26 -78 0 -96C26 -78 30 -40 0 -12Z', i % 2 ? brick.light : cream),
        ),
      ),
      path(oval(0, 0, 20), yellow.main),
    ),
  ),
  'organisers/dapur-nusantara.webp': emblem(
    red.main,
    yellow.pale,
    middle(
      0,
      112,
      1,
      lit('M-104 -114H104C104 -40 70 0 0 0C-70 0 -104 -40 -104 -114Z', red.main, red.deep, 12),
      lit(box(-120, -132, 240, 26, 13), brick.light, brick.main, 6),
    ),
    [-1, 1].map((side) => middle(side * 124, 10, 1, path(oval(0, 0, 18, 12), red.deep))),
    middle(0, -36, 1.7, steam({ colour: brick.main })),
  ),
  'organisers/kopi-lereng.webp': emblem(
    green.dark,
    green.pale,
    middle(0, -2, 1.2, nature.volcano({ colour: green.main, shade: green.deep })),
    middle(-8, 96, 2.1, cup({ foam: cream })),
  ),
  'organisers/jejak-gunung.webp': emblem(
    '#3D4F95',
    '#FFC68C',
    path(oval(280, 130, 36), '#FFF3CF'),
    path(box(20, 318, 360, 80), '#46366C'),
    middle(0, 120, 1.95, nature.volcano({ colour: '#5A4684', shade: '#46366C', cap: '#FFF3CF' })),
    line('M150 380C230 344 150 312 200 284C232 266 198 252 206 226', '#FFE3A6', 13, 1, '2 24'),
  ),
  'organisers/laut-biru.webp': emblem(
    blue.night,
    blue.light,
    path('M32 40H160L330 380H120Z', white, 0.12),
    middle(6, 4, 1, at({ turn: -62 }, manta())),
  ),
  'organisers/sanggar-gamelan.webp': emblem(red.dark, '#F2B3A6', middle(0, 120, 0.98, gong())),
  'organisers/rimba-hijau.webp': emblem(
    green.night,
    green.soft,
    middle(0, 96, 2.1, nature.leaves({ n: 5, spread: 150, colours: [green.deep, green.dark, green.night] })),
    path(ridge('20 300, 200 284, 380 300', 400), green.night),
  ),
  'organisers/tangan-bambu.webp': emblem(
    sand.dark,
    yellow.pale,
    middle(0, 88, 2.1, woven({ tall: 64 }), line('M-34 -66C-30 -118 30 -118 34 -66', sand.dark, 8)),
  ),
  'organisers/langit-terbang.webp': emblem(
    blue.dark,
    blue.pale,
    middle(-70, 110, 1, nature.cloud()),
    middle(96, 128, 1.2, nature.cloud()),
    middle(0, 74, 0.84, paraglider({ pilot: { top: green } })),
  ),
}
