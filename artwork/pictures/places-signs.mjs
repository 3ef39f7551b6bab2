// Signs of the kinds of places, and of what a place offers.

import { at, box, line, lit, oval, path, ridge, times, within } from '../kit/core.mjs'
import { stiltHut } from '../kit/homes.mjs'
import * as nature from '../kit/nature.mjs'
import { blue, cream, green, mist, red, sand, stone, white, wood, yellow } from '../kit/palette.mjs'
import { sign } from '../kit/photos.mjs'
import { jukung, parasol, stall, stupa } from '../kit/places.mjs'
import { cross } from '../kit/things.mjs'

/**
 * Drawn around its own origin, from y -40 at the tip to 46 at the base and 30 to either side, so x
 * and y place the middle of the drop and size scales it about that point. At 252 with size 1.1 the
 * tip lands at 252 - 44 = 208. It has to stand above the export, whose entries call it while the
 * module loads.
 */
const drop = (x, y, size = 1) =>
  at(
    { x, y, size },
    lit(
      'M0 -40C18 -12 30 2 30 18C30 36 16 46 0 46C-16 46 -30 36 -30 18C-30 2 -18 -12 0 -40Z',
      blue.light,
      blue.main,
      6,
    ),
  )

/**
 * Keys are picture paths, and the values are built as soon as the module loads. Inside a sign,
 * later arguments paint over earlier ones: the beach sand comes after the parasol and hides its
 * foot, while the island lays water, then sand, then palm. Shapes are laid out around the point
 * 200, 200; the mountain is clipped to a circle of radius 180 there, which trims the ridge that
 * starts at -20. The waterfall streaks spread downwards, since each foot moves 0.12 of its
 * distance from 200: 166 ends at 161.92 and 234 at 238.08.
 */
export default {
  'categories/beach.webp': sign(
    at({ x: 200, y: 340, size: 2.9 }, parasol({ colours: [red.main, cream, red.deep] })),
    lit(oval(200, 350, 150, 26), yellow.soft, yellow.main, 6),
  ),
  'categories/island.webp': sign(
    lit(oval(200, 320, 170, 46), blue.light, blue.main, 8),
    path(oval(200, 300, 104, 26), '#FBE6C2'),
    at({ x: 190, y: 306, size: 1.9 }, nature.palm({ height: 110, lean: 14 })),
  ),
  'categories/mountain.webp': sign(
    within(
      oval(200, 200, 180),
      at({ x: 214, y: 330, size: 2.2 }, nature.volcano({ colour: blue.light, shade: blue.main, cap: white })),
      path(ridge('-20 320, 120 290, 260 316, 420 296', 400), green.main),
    ),
  ),
  'categories/waterfall.webp': sign(
    lit('M60 330V110Q64 80 100 80H300Q336 80 340 110V330Z', green.main, green.deep, 12),
    path('M140 80H260L276 330H124Z', '#CBEAF7'),
    [166, 200, 234].map((x) => line(`M${x} 92L${x + (x - 200) * 0.12} 320`, white, 14)),
    lit(oval(200, 336, 166, 34), blue.light, blue.main, 8),
  ),
  'categories/lake.webp': sign(
    lit(oval(200, 290, 180, 66), blue.light, blue.main, 10),
    at({ x: 196, y: 288, size: 2.1 }, jukung()),
  ),
  'categories/heritage.webp': sign(at({ x: 200, y: 344, size: 3.6 }, stupa())),
  'categories/museum.webp': sign(
    lit('M30 170L200 60L370 170Z', sand.pale, sand.main, 10),
    path('M110 158L200 100L290 158Z', blue.soft),
    lit(box(44, 168, 312, 26, 4), stone.light, stone.main, 5),
    [74, 150, 226, 302].map((x) => lit(box(x - 8, 194, 40, 122, 4), sand.pale, sand.main, 8)),
    lit(box(34, 314, 332, 34, 5), stone.light, stone.main, 6),
  ),
  'categories/market.webp': sign(at({ x: 200, y: 350, size: 2.8 }, stall())),
  'categories/family.webp': sign(
    line('M200 200L120 352M200 200L280 352', stone.main, 16),
    line(oval(200, 184, 128), blue.main, 14),
    times(4, (i) => at({ x: 200, y: 184, turn: i * 45 }, path(box(-4, -128, 8, 256), blue.soft))),
    times(8, (i) => {
      // Eight cabins sit 45 degrees apart on the rim, using the same centre 200, 184 and radius
      // 128 as the wheel and its bars, so those numbers must change together. As y grows
      // downwards, i = 2 gives the lowest cabin at 200, 312. Four bars are enough for eight spokes
      // because they span the full diameter of 256. Cabins i and i + 4 face each other and share a
      // colour.
      const a = (i * Math.PI) / 4
      return path(
        oval(200 + Math.cos(a) * 128, 184 + Math.sin(a) * 128, 26),
        [red.main, yellow.main, green.main, blue.light][i % 4],
      )
    }),
    path(oval(200, 184, 22), yellow.main),
  ),
  'categories/village.webp': sign(
    at({ x: 200, y: 330, size: 2.5 }, stiltHut({ deep: 26 })),
    at({ x: 350, y: 346, size: 2 }, nature.grass()),
  ),

  'amenities/hand-wash.webp': sign(
    lit('M60 120H210Q250 120 250 160V190H206V166H60Z', stone.light, stone.main, 7),
    lit(box(110, 70, 26, 54, 6), stone.light, stone.main, 4),
    lit(box(80, 56, 86, 24, 12), blue.light, blue.main, 4),
    drop(228, 252, 1.1),
    drop(170, 318, 0.7),
    drop(286, 322, 0.7),
  ),
  'amenities/toilet.webp': sign(
    lit(box(70, 60, 110, 130, 16), mist, '#BFD2DF', 8),
    lit('M60 190H340C340 260 300 300 250 306L256 350H110V300C80 280 60 240 60 190Z', mist, '#BFD2DF', 10),
    lit(box(50, 176, 300, 30, 15), blue.light, blue.main, 5),
    path(oval(125, 92, 14), blue.light),
  ),
  'amenities/bin.webp': sign(
    lit('M92 130H308L286 350H114Z', green.main, green.deep, 12),
    lit(box(72, 96, 256, 38, 12), green.deep, green.dark, 6),
    lit(box(160, 66, 80, 34, 12), green.deep, green.dark, 5),
    [154, 200, 246].map((x) => line(`M${x} 170V310`, white, 12, 0.8)),
  ),
  'amenities/first-aid.webp': sign(
    line('M140 120V84Q140 66 158 66H242Q260 66 260 84V120', wood.deep, 20),
    lit(box(50, 112, 300, 220, 28), red.main, red.deep, 10),
    path(oval(200, 222, 76), white),
    at({ x: 200, y: 222, size: 4.4, turn: 45 }, cross(red.main, 7)),
  ),
}
