// Sights, museums, markets and villages of the stand-in server.

import { at, box, glow, line, lit, oval, path, ridge, soft, times, within } from '../kit/core.mjs'
import { gunungan, puppet } from '../kit/craft.mjs'
import { bulbs, lantern } from '../kit/festive.mjs'
import {
  arches,
  clockTower,
  fort,
  longHall,
  pagodaHall,
  pendopo,
  poolGate,
  spireChurch,
  stoneTower,
  sultanPalace,
} from '../kit/heritage.mjs'
import { coneHouse, redLantern, riceBarn, sasakHouse, tongkonan, townHouse } from '../kit/homes.mjs'
import { grill } from '../kit/kitchen.mjs'
import { batakHouse, seaMosque } from '../kit/landmarks.mjs'
import { carousel, ferrisWheel, locomotive, oldtimer, submarine } from '../kit/machines.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  brick,
  cream,
  denim,
  green,
  ink,
  khaki,
  mist,
  red,
  sand,
  stone,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { batik } from '../kit/patterns.mjs'
import { person } from '../kit/people.mjs'
import { corners, many, open, photo, row } from '../kit/photos.mjs'
import { gate, jukung, shadow, stall } from '../kit/places.mjs'
import { lamp, room, steam, window } from '../kit/rooms.mjs'
import { bicycle } from '../kit/wheels.mjs'

/**
 * The shadow comes first so that the person covers it, and both share one origin, so x and y set
 * the spot on the ground and size scales the two together. The extra options are spread after the
 * mood, which lets a scene replace the laugh, as the gallery does with 'wonder' and 'calm'.
 */
const who = (x, y, size, more) => at({ x, y, size }, shadow(34), person({ mood: 'laugh', ...more }))
/**
 * The ground crests at top in the middle and falls 8 towards both ends, which lie 20 outside the
 * picture so that no edge shows. With w 900 and top 450 the points are -20 458, 450 450 and 920
 * 458, filled down to h.
 */
const lawn = (w, h, top, colour = green.soft) =>
  path(ridge(`-20 ${top + 8}, ${w / 2} ${top}, ${w + 20} ${top + 8}`, h), colour)
/**
 * The light kerb is painted over the upper 10 units of the slab, so the order matters: with top
 * 460 it covers 460 to 470 and the slab shows from there to h. Scenes call this after their
 * building, so that the slab also hides the building's foot.
 */
const pavement = (w, h, top) => [
  path(box(0, top, w, h - top), '#D8CBBB'),
  path(box(0, top, w, 10), stone.light),
]
/**
 * All trees share one foot line, and odd positions are 0.2 larger and one shade lighter, to break
 * up the row. For trees(470, 1.2, [60, 840]) the first is 1.2 in the deep green and the second 1.4
 * in the main green.
 */
const trees = (y, size, xs) =>
  xs.map((x, i) =>
    at(
      { x, y, size: size + (i % 2) * 0.2 },
      nature.tree({ colour: i % 2 ? green.main : green.deep, shade: i % 2 ? green.deep : green.dark }),
    ),
  )

/**
 * Like the other scenes, this returns nested arrays whose order is the painting order, from sky to
 * foreground. Backgrounds stretch with w and h, but the subjects use fixed coordinates centred on
 * x 450, so another width would mean moving them. The hall's middle part is drawn in the hall's
 * own units, where up is negative and -150 is the line it rises from. The paving marks are shifted
 * by 20 when i is odd, so they start at -20, 110, 200 and 330, with gaps of 60 and 20 in turn.
 */
const square = (w, h) => [
  open(w, 460, 'day', {
    sunAt: [120, 90, 32],
    clouds: [
      [640, 80, 1.1],
      [300, 110, 0.9],
    ],
  }),
  at(
    { x: 450, y: 462, size: 1.22 },
    longHall({
      roofShade: brick.deep,
      window: '#5E8C7A',
      middle: [
        lit('M-44 -150V-216H44V-150Z', white, mist, 5),
        path('M-54 -214L0 -252L54 -214Z', brick.main),
        lit(box(-14, -280, 28, 34, 3), white, mist, 3),
        path('M-20 -278Q0 -306 20 -278Z', '#5E8C7A'),
        path('M-16 -150V-184Q0 -204 16 -184V-150Z', '#5E8C7A'),
      ],
    }),
  ),
  pavement(w, h, 460),
  times(9, (i) => path(box(i * 110 - 20 + (i % 2) * 20, 520, 70, 5, 2), white, 0.5)),
  at(
    { x: 250, y: 566, size: 1.15 },
    shadow(80),
    bicycle({
      colour: '#8FD3C8',
      shade: '#6FB5AA',
      rider: {
        hat: 'straw',
        hatColours: { main: '#F9B9B0', deep: red.soft },
        hair: 'long',
        skin: 'light',
        top: { main: '#F9B9B0', deep: red.soft },
        below: denim,
      },
    }),
  ),
  at(
    { x: 590, y: 572, size: 1.15 },
    shadow(80),
    bicycle({
      colour: yellow.main,
      shade: yellow.deep,
      rider: { hat: 'cap', hatColours: yellow, skin: 'tan', top: blue, below: khaki },
    }),
  ),
]

/**
 * Flowers less than 130 from the middle are left out, which keeps 321 to 579 free. At y 520 the
 * widening path reaches from about 343 to 557, so a wider path needs a larger limit. The four
 * finial balls climb the pole in steps of 9, from -284 to -311, just below its end at -314.
 */
const whiteHall = (w, h) => [
  open(w, 460, 'morning', { sunAt: [760, 90, 32], clouds: [[240, 90, 1.2]] }),
  at(
    { x: 450, y: 452, size: 1.28 },
    longHall({
      window: '#8C5A4A',
      middle: [
        lit('M-50 -150V-226H50V-150Z', cream, sand.pale, 5),
        lit('M-62 -222L-24 -274H24L62 -222Z', brick.main, brick.deep, 6),
        line('M0 -274V-314', stone.dark, 4),
        times(4, (i) => path(oval(0, -284 - i * 9, 5), yellow.main)),
        arches(3, -30, 30, -160, { wide: 18, high: 46, colour: '#8C5A4A' }),
      ],
    }),
  ),
  lawn(w, h, 450),
  path('M400 452H500L640 620H260Z', '#E8DCC8'),
  trees(470, 1.2, [60, 840]),
  row(9, 60, 840, (x) =>
    Math.abs(x - 450) < 130 ? '' : at({ x, y: 520, size: 1.3 }, nature.flower({ colour: red.soft })),
  ),
  who(360, 572, 1, {
    hat: 'hijab',
    hatColours: yellow,
    top: blue,
    bottom: 'skirt',
    below: denim,
    pose: 'point',
  }),
  who(520, 576, 1, { hair: 'short', skin: 'tan', top: red, below: khaki, pose: 'hips' }),
]

/**
 * The forecourt is painted after the mosque and starts near 440, above the mosque's foot at 470,
 * so it hides the lowest part of the building. The pale inner pool shape has to follow the darker
 * outer one. The palms get leans of opposite sign depending on their side of 450. Note that the
 * peci takes its colours as a pair in an array, whereas the hijab takes an object with main and
 * deep.
 */
const mosque = (w, h) => [
  open(w, 470, ['#3FA9E0', '#A9DBF5', '#FFF3D6'], { sunAt: [130, 100, 34], clouds: [[680, 80, 1.1]] }),
  at({ x: 450, y: 470, size: 2.3 }, seaMosque({ dome: '#3E9C8F', domeShade: '#2D7F76' })),
  path(ridge('-20 446, 450 440, 920 446', h), '#EDE4D6'),
  times(5, (i) => path(box(0, 470 + i * 28, w, 3), '#D8CBBB')),
  path(soft('250 540, 450 520, 650 540, 620 580, 280 580'), '#8FD3EE'),
  path(soft('300 540, 450 528, 600 540, 560 556, 340 556'), '#C8ECF8', 0.8),
  [90, 810].map((x) => at({ x, y: 500, size: 1.1 }, nature.palm({ height: 200, lean: x > 450 ? -20 : 20 }))),
  who(190, 584, 0.95, {
    hat: 'peci',
    hatColours: [ink, ink],
    skin: 'tan',
    top: { main: white, deep: mist },
    bottom: 'sarong',
    below: green,
  }),
  who(716, 584, 0.95, {
    hat: 'hijab',
    hatColours: { main: cream, deep: sand.pale },
    top: { main: '#F9B9B0', deep: red.soft },
    bottom: 'skirt',
    below: denim,
    pose: 'wave',
  }),
]

/**
 * The lanterns follow the cord exactly. Its curve starts and ends at y 60 with a control point at
 * 210, so it hangs to 135 in the middle, a sag of 75, and the formula is the same parabola: x 450
 * gives 135 and x 60 gives about 83. If the cord's ends or control point change, the 60, 75, 450
 * and 470 in the formula must follow.
 */
const redTemple = (w, h) => [
  open(w, 470, 'day', { sunAt: [770, 90, 32], clouds: [[180, 90, 1.2]] }),
  nature.hill('-20 440, 200 400, 460 430, 720 396, 920 430', 470, green.soft),
  trees(456, 1.5, [40, 130, 780, 870]),
  at({ x: 450, y: 474, size: 1.75 }, pagodaHall()),
  pavement(w, h, 470),
  line('M-20 60Q450 210 920 60', ink, 2),
  row(9, 60, 840, (x) => at({ x, y: 60 + 75 * (1 - ((x - 450) / 470) ** 2), size: 1.05 }, redLantern())),
  at({ x: 450, y: 560, size: 1.2 }, [
    lit('M-30 0L-24 -26H24L30 0Z', stone.main, stone.deep, 4),
    [-10, 0, 10].map((x) => line(`M${x} -26V-52`, red.main, 3)),
    steam({ size: 0.7 }),
  ]),
  who(300, 580, 1, { hair: 'bob', skin: 'light', top: yellow, below: denim, pose: 'wave' }),
]

/**
 * The distant blocks get taller by what is taken off their top, so they all end at 480 while their
 * tops cycle through 320, 280 and 240. That is below the pavement's edge at 460, which is painted
 * later and covers their feet.
 */
const cathedral = (w, h) => [
  open(w, 460, ['#5AB4E4', '#BFE4F6', '#FFEBC8'], { sunAt: [140, 100, 34], clouds: [[700, 100, 1.2]] }),
  row(6, 0, 900, (x, i) => path(box(x - 60, 320 - (i % 3) * 40, 100, 160 + (i % 3) * 40, 3), '#BCD6E2')),
  trees(460, 1.5, [80, 200, 700, 830]),
  at({ x: 450, y: 464, size: 1.36 }, spireChurch()),
  pavement(w, h, 460),
  who(260, 576, 1, { hair: 'swept', skin: 'warm', top: blue, below: khaki, pose: 'point' }),
  who(640, 578, 1, { hair: 'bun', skin: 'light', top: yellow, bottom: 'skirt', below: red, pose: 'wave' }),
]

/**
 * The sandy court rises to about 412 and is painted over the feet of the trees at 430, but before
 * the hall, which therefore stands in front of it at 452. Both people are placed at the upper edge
 * of the darker strip that begins at 560.
 */
const palace = (w, h) => [
  open(w, 430, 'morning', { sunAt: [150, 90, 32], clouds: [[640, 90, 1.1]] }),
  trees(430, 2, [60, 190, 710, 850]),
  path(ridge('-20 420, 450 412, 920 420', h), '#E9D3AE'),
  at({ x: 450, y: 452, size: 1.72 }, pendopo()),
  path(box(0, 560, w, 60), '#DDC08F'),
  who(230, 560, 1, {
    hat: 'udeng',
    hatColours: blue,
    skin: 'tan',
    top: denim,
    pattern: yellow.soft,
    bottom: 'sarong',
    below: wood,
    pose: 'offer',
  }),
  who(660, 564, 1, { hair: 'bun', skin: 'warm', top: red, bottom: 'sarong', below: blue, pose: 'wave' }),
]

/**
 * The reflection is a second gate, mirrored and flattened by the scale of 1.9 and -0.7: a point
 * 100 above the gate's base appears 70 below the waterline at 404. The horizontal 1.9 must equal
 * the size of the real gate, or the two no longer line up. The nested parts are flattened and
 * joined by hand because they go into a template string, where arrays would turn into text with
 * commas. It is painted after the water and before the lilies, so that it lies between them.
 */
const bathing = (w, _h) => [
  open(w, 380, 'day', { sunAt: [760, 84, 32], clouds: [[230, 90, 1.2]] }),
  many(
    [
      [70, 380, 1.2],
      [830, 380, 1.2, true],
    ],
    () => nature.palm({ height: 170, lean: 20 }),
  ),
  at({ x: 450, y: 380, size: 1.9 }, poolGate()),
  path(box(0, 376, w, 30), '#F0D9B4'),
  path('M90 400H810L900 620H0Z', '#7FD0DA'),
  path('M160 400H740L800 500H110Z', '#A9E6E6', 0.6),
  at({ x: 450, y: 404, fade: 0.2 }, `<g transform="scale(1.9 -0.7)">${poolGate().flat(9).join('')}</g>`),
  many(
    [
      [250, 470, 1],
      [450, 500, 1.2],
      [650, 470, 1],
    ],
    () => [
      lit('M-20 0C-24 -16 24 -16 20 0Z', cream, sand.pale, 3),
      line('M0 -12C-6 -34 -18 -36 -24 -26M0 -12C6 -34 18 -36 24 -26M0 -12V-40', white, 3),
    ],
  ),
  path('M0 620L90 400H64L-40 620Z', '#E3C79A'),
  path('M900 620L810 400H836L940 620Z', '#E3C79A'),
  who(150, 586, 0.95, {
    hair: 'long',
    skin: 'light',
    top: yellow,
    bottom: 'skirt',
    below: { main: cream, deep: sand.pale },
    pose: 'wave',
  }),
]

/**
 * The mist goes between the volcano and the near hill, which separates the two in depth. The steps
 * stay centred on 450 while they grow by 17 on both sides: the first runs from 318 to 582 and the
 * fourth from 267 to 633. On the two guardian stones a white band is laid first and four strips of
 * 5 are set 10 apart on it, so the white between them completes the stripes.
 */
const balineseGate = (w, h) => [
  open(w, 440, ['#3FA9E0', '#8CCFF2', '#FFF0D2'], {
    clouds: [
      [200, 110, 1.2],
      [740, 80, 1],
    ],
  }),
  at({ x: 450, y: 440, size: 2.2 }, nature.volcano({ colour: '#8FB9C6', shade: '#78A5B5' })),
  mistBand(380),
  nature.hill('-20 440, 240 420, 660 424, 920 440', h, green.soft),
  trees(446, 1.4, [40, 850]),
  at({ x: 450, y: 500, size: 2.9 }, gate({ gap: 62 })),
  path('M330 496H570L640 620H260Z', stone.light),
  times(4, (i) => path(box(318 - i * 17, 508 + i * 26, 264 + i * 34, 6, 2), stone.main)),
  [170, 730].map((x) =>
    at({ x, y: 540, size: 1.15 }, [
      lit(box(-20, -26, 40, 26, 3), stone.main, stone.deep, 4),
      lit(soft('-16 -26, -20 -50, -10 -70, 10 -70, 20 -50, 16 -26'), stone.main, stone.deep, 4),
      path(box(-20, -42, 40, 14, 3), white),
      times(4, (i) => path(box(-20 + i * 10, -42, 5, 14), i % 2 ? ink : '#6E5E52')),
    ]),
  ),
  who(450, 560, 0.92, {
    hat: 'udeng',
    hatColours: { main: white, deep: mist },
    skin: 'tan',
    top: { main: white, deep: mist },
    bottom: 'sarong',
    below: yellow,
    pose: 'cheer',
  }),
]
/**
 * Here y is the height of the two upper crests, not of the middle: 380 gives an upper edge that
 * wavers between 380 and 450 and a flat base at 470. The shape runs from -60 to 960, so its ends
 * stay outside a picture 900 wide. At 0.55 opacity the scenery painted before it still shows
 * through.
 */
function mistBand(y) {
  return path(
    soft(
      `-60 ${y + 70}, 120 ${y}, 330 ${y + 24}, 560 ${y}, 760 ${y + 26}, 960 ${y + 10}, 960 ${y + 90}, -60 ${y + 90}`,
    ),
    white,
    0.55,
  )
}

/**
 * The smaller, darker side towers are painted first and the large, lighter one after them, so it
 * stands in front where they meet. The lawn follows and covers the last few units of the middle
 * tower, whose foot at 494 lies below the crest at 490. The sky is given as a list of colours
 * here, where other scenes pass a name such as 'day'.
 */
const towersOfStone = (w, h) => [
  open(w, 470, ['#6A5A9E', '#D98189', '#FFB987', '#FFE9B4'], {
    sunAt: [680, 330, 50],
    colour: '#FFD264',
    halo: '#FFEFC0',
  }),
  nature.hill('-20 440, 200 420, 460 436, 720 416, 920 440', 480, '#8F7A76'),
  at({ x: 240, y: 480, size: 0.98 }, stoneTower({ colour: '#A58B80', shade: '#836B66', light: '#C4AA9A' })),
  at({ x: 660, y: 480, size: 0.98 }, stoneTower({ colour: '#A58B80', shade: '#836B66', light: '#C4AA9A' })),
  at({ x: 450, y: 494, size: 1.34 }, stoneTower({ colour: '#B79B8C', shade: '#917871', light: '#D6BCA8' })),
  lawn(w, h, 490, '#8C9A55'),
  path('M420 492H480L560 620H340Z', '#D9BE94'),
  many(
    [
      [90, 530, 1.3],
      [810, 530, 1.4],
    ],
    () => nature.palm({ height: 190, lean: 16, colour: '#7A8A4E', shade: '#5F6F42' }),
  ),
  who(310, 584, 0.95, { hair: 'short', skin: 'tan', top: yellow, below: denim, pack: red, pose: 'point' }),
  who(590, 584, 0.95, {
    hat: 'hijab',
    hatColours: blue,
    top: red,
    bottom: 'skirt',
    below: denim,
    pose: 'wave',
  }),
]

/**
 * The lawn is painted after the palace and rises above its foot line of 456, so the building looks
 * set into the grass. Bushes less than 120 from the middle are skipped, leaving 330 to 570 open;
 * at their height of 510 the path is about 342 to 558 wide.
 */
const sultan = (w, h) => [
  open(w, 450, 'day', { sunAt: [140, 90, 32], clouds: [[660, 90, 1.2]] }),
  many(
    [
      [50, 450, 1.3],
      [860, 450, 1.3, true],
    ],
    () => nature.palm({ height: 190, lean: 18 }),
  ),
  at({ x: 450, y: 456, size: 1.6 }, sultanPalace()),
  lawn(w, h, 450, green.main),
  path('M396 452H504L660 620H240Z', '#F0E2C8'),
  row(8, 90, 810, (x) =>
    Math.abs(x - 450) < 120
      ? ''
      : at({ x, y: 510, size: 1.1 }, nature.bush({ colour: green.deep, shade: green.dark })),
  ),
  who(360, 580, 1, {
    hat: 'peci',
    hatColours: [yellow.main, yellow.deep],
    skin: 'warm',
    top: green,
    bottom: 'sarong',
    below: yellow,
    pose: 'offer',
  }),
  who(520, 582, 1, { hat: 'hijab', hatColours: yellow, top: green, bottom: 'sarong', below: yellow }),
]

/**
 * The callback of many receives the position in the list, so the first town house is sand coloured
 * and the second pale blue. The lawn's crest at 446 covers the feet of both at 452. The tower is
 * painted on top of that lawn, and the lighter path in front comes later still, with flowers along
 * it that cycle through three colours.
 */
const clock = (w, h) => [
  open(w, 460, 'morning', { sunAt: [170, 110, 36], clouds: [[640, 90, 1.2]] }),
  at({ x: 740, y: 440, size: 1.5 }, nature.volcano({ colour: '#8FB9C6', shade: '#78A5B5' })),
  nature.hill('-20 430, 200 400, 460 424, 720 410, 920 430', 470, '#8CB894'),
  many(
    [
      [120, 452, 1],
      [770, 452, 1],
    ],
    (i) =>
      townHouse(150, 90, i ? '#D6E8EF' : sand.pale, i ? '#BCD6E2' : sand.main, {
        roof: brick.main,
        windows: 3,
      }),
  ),
  lawn(w, h, 446),
  trees(470, 1.2, [230, 660]),
  at({ x: 450, y: 500, size: 1.36 }, clockTower()),
  path(ridge('-20 540, 450 526, 920 540', h), '#E8DCC8'),
  row(10, 40, 860, (x, i) =>
    at({ x, y: 532, size: 1.1 }, nature.flower({ colour: [red.soft, yellow.soft, white][i % 3] })),
  ),
  who(280, 586, 0.95, {
    hat: 'hijab',
    hatColours: red,
    top: yellow,
    bottom: 'skirt',
    below: denim,
    pose: 'wave',
  }),
  who(620, 586, 0.95, { hair: 'short', skin: 'tan', top: blue, below: khaki, pose: 'hips' }),
]

/**
 * The lines across the shaft narrow with its taper: the first spans -24 to 24 at y -70 and the
 * sixth -9 to 9 at -260, where the sides are about 26 and 12 from the middle. Changing the shaft's
 * outline means changing the step of 3. The base is painted after the shaft and closes its lower
 * end. Both flag halves are 20 high and start at x + 2, beside the middle of the pole.
 */
const obelisk = (w, h) => [
  open(w, 460, 'day', { sunAt: [720, 100, 34], clouds: [[220, 100, 1.2]] }),
  row(7, 0, 900, (x, i) =>
    path(box(x - 50, 330 - (i % 3) * 46, 84, 150 + (i % 3) * 46, 3), i % 2 ? '#A9CBDD' : '#B9D6E4'),
  ),
  trees(456, 1.6, [60, 190, 320, 580, 710, 840]),
  lawn(w, h, 450),
  at({ x: 450, y: 490, size: 1.3 }, [
    lit('M-30 -20L-8 -310L0 -330L8 -310L30 -20Z', white, mist, 8),
    times(6, (i) => line(`M${-24 + i * 3} ${-70 - i * 38}H${24 - i * 3}`, mist, 3)),
    lit(box(-60, -22, 120, 22, 3), white, mist, 5),
    path(box(-78, -4, 156, 10, 3), stone.light),
  ]),
  path('M390 500H510L640 620H260Z', '#F0E6D8'),
  [250, 650].map((x) => [
    line(`M${x} 540V400`, wood.deep, 5),
    path(`M${x + 2} 402h66v20h-66Z`, red.main),
    path(`M${x + 2} 422h66v20h-66Z`, white),
  ]),
  who(360, 584, 0.95, {
    hat: 'cap',
    hatColours: red,
    skin: 'warm',
    top: { main: white, deep: mist },
    below: red,
    pose: 'cheer',
  }),
]

/**
 * The sea begins at 300, above the end of the sky at 330, so no gap can open at the horizon. The
 * near hill is painted over the fort's surroundings, and the cannons stand on it. A cannon tapers
 * to the right in its own drawing, and the one at 690 is flipped so that both point to the middle.
 * The corners come last and lie over the whole scene.
 */
const seaFort = (w, h) => [
  open(w, 330, 'day', { sunAt: [760, 90, 32], clouds: [[230, 90, 1.2]] }),
  nature.sea(w, 300, h, { colours: ['#1C8FD0', '#4FC0DF', '#A5E6E6'], glints: 26 }),
  at({ x: 700, y: 320, size: 1.1 }, nature.volcano({ colour: '#7FA89A', shade: '#6B9488' })),
  nature.hill('-20 420, 200 390, 460 384, 720 400, 920 430', h, green.main),
  at({ x: 430, y: 444, size: 1.5 }, fort()),
  nature.hill('-20 450, 260 440, 620 452, 920 440', h, green.soft),
  [180, 690].map((x) =>
    at({ x, y: 520, size: 1.2, flip: x > 400 }, [
      lit(soft('-50 -34, 40 -30, 44 -18, -48 -12', { tension: 0.6 }), '#4A4650', '#35323B', 4),
      path(oval(-14, -8, 15), wood.deep),
      path(oval(-14, -8, 6), wood.light),
    ]),
  ),
  who(430, 566, 1, { hair: 'curly', skin: 'deep', top: yellow, below: denim, pack: red, pose: 'point' }),
  corners(w, h, { left: 2, right: 2 }),
]

// Museums

const frame = (x, y, wide, high, view) =>
  at({ x, y }, [
    path(box(-10, -10, wide + 20, high + 20, 3), yellow.deep),
    path(box(-5, -5, wide + 10, high + 10, 2), yellow.soft),
    within(box(0, 0, wide, high), view),
  ])

/**
 * A framed view is drawn from its own 0, 0 and clipped to the given size, so the ridges may start
 * at -10 and run below the picture. The border adds 10 on all sides: a view of 190 by 150 takes up
 * 210 by 170. The lamps repeat the middles of the frames, 90 + 95 = 185, then 450 and 715, so
 * moving a frame means moving its lamp. The beams are painted over the pictures at 0.35 to tint
 * them.
 */
const gallery = (w, h) => [
  room(w, h, { wall: ['#F4EDE2', '#E6DBCB'], ground: ['#C99F73', '#A97E52'], floor: 450 }),
  frame(90, 120, 190, 150, [
    nature.sky(190, 100, 'dusk'),
    path(oval(95, 84, 26), '#FFDF7E'),
    path(ridge('-10 96, 60 80, 130 100, 200 84', 160), '#4A4078'),
  ]),
  frame(340, 90, 220, 210, [
    path(box(0, 0, 220, 210), blue.soft),
    at({ x: 110, y: 200, size: 1.2 }, nature.volcano({ colour: green.main, shade: green.deep })),
    path(oval(50, 50, 22), red.main),
    path(ridge('-10 170, 110 150, 230 174', 220), yellow.main),
  ]),
  frame(620, 120, 190, 150, [
    path(box(0, 0, 190, 150), cream),
    [
      [50, 60, 34, red.main],
      [110, 84, 44, blue.main],
      [150, 46, 24, yellow.main],
    ].map(([x, y, r, c]) => path(oval(x, y, r), c, 0.9)),
  ]),
  [185, 450, 715].map((x) => [
    path(`M${x - 8} 40h16l6 20h-28Z`, stone.dark),
    path(`M${x - 14} 60H${x + 14}L${x + 130} 330H${x - 130}Z`, '#FFF8E2', 0.35),
  ]),
  path(box(330, 500, 240, 18, 4), wood.light),
  [350, 534].map((x) => path(box(x, 516, 14, 34), wood.deep)),
  who(300, 560, 1.1, {
    hair: 'long',
    skin: 'warm',
    top: red,
    bottom: 'skirt',
    below: denim,
    pose: 'point',
    mood: 'wonder',
  }),
  who(640, 566, 1.1, { hair: 'short', skin: 'tan', top: green, below: khaki, pose: 'hips', mood: 'calm' }),
]

/**
 * The building is drawn around its own middle, with windows at -168 to -112 on the left and
 * mirrored on the right. The columns come after the grey recess, so that it reads as shade behind
 * them. The lawn's crest at 458 covers part of the lowest step, which would reach 452 + 15 = 467.
 * The statue's size is multiplied by that of its plinth, 0.9 x 0.52 = 0.468, and its y of -20
 * sinks it 2 into the plinth's top at -22.
 */
const museum = (w, h) => [
  open(w, 450, 'day', { sunAt: [140, 90, 32], clouds: [[700, 90, 1.2]] }),
  trees(450, 1.6, [50, 170, 730, 850]),
  at({ x: 450, y: 452, size: 1.5 }, [
    lit(box(-200, -130, 400, 130), white, mist, 7),
    arches(3, -168, -112, -30, { wide: 22, high: 56, colour: '#6F8FA6' }),
    arches(3, 112, 168, -30, { wide: 22, high: 56, colour: '#6F8FA6' }),
    lit('M-96 -128L0 -184L96 -128Z', white, mist, 6),
    path('M-62 -134L0 -170L62 -134Z', stone.light),
    path(box(-100, -132, 200, 12, 2), stone.light),
    path(box(-80, -120, 160, 120), '#8C9AA6', 0.45),
    row(6, -80, 80, (x) => lit(box(x - 7, -120, 14, 120), white, mist, 3)),
    path(box(-110, -8, 220, 10, 2), stone.light),
    path(box(-122, 0, 244, 10, 2), stone.main),
  ]),
  lawn(w, h, 458, green.soft),
  path('M330 466H570L680 620H220Z', '#F0E6D8'),
  at({ x: 450, y: 560, size: 0.9 }, [
    lit(box(-50, -22, 100, 22, 4), stone.main, stone.deep, 4),
    at({ y: -20, size: 0.52 }, stone3()),
  ]),
  who(250, 580, 1, { hair: 'bob', skin: 'light', top: yellow, below: denim, pose: 'wave' }),
  who(650, 580, 1, {
    hat: 'cap',
    hatColours: red,
    skin: 'tan',
    top: blue,
    bottom: 'shorts',
    below: khaki,
    pose: 'cheer',
  }),
]
/** A stone elephant, for the lawn of a museum. */
function stone3() {
  // Legs come first, and the body, whose lower edge lies between -44 and -50, covers their tops at
  // -60. The head then overlaps the front of the body. The trunk is a thick line in the head's
  // fill colour, painted last so that it seems to grow out of the head without a seam.
  return [
    [-60, -20, 24, 56].map((x) => lit(box(x - 14, -60, 28, 62, 6), '#8A8F94', '#6E7378', 3)),
    lit(
      soft('-90 -90, -70 -140, 0 -152, 60 -140, 84 -100, 70 -50, 0 -44, -74 -50', { tension: 0.9 }),
      '#9BA1A6',
      '#7A8086',
      9,
    ),
    lit(
      soft('60 -156, 104 -164, 130 -136, 124 -104, 92 -94, 62 -110', { tension: 0.9 }),
      '#9BA1A6',
      '#7A8086',
      6,
    ),
    line('M122 -112C140 -84 128 -52 148 -60', '#9BA1A6', 16),
  ]
}

/**
 * Wall, frame and screen are stacked rectangles, and the screen is 14 smaller on all sides, which
 * leaves the frame visible. The glow must come before the puppets, or it would wash over them
 * instead of shining from behind. The puppets stand 180 to either side of 450, and one is flipped
 * so that they face opposite ways. Heads and shoulders of the audience use the same index, so
 * their colour pairs repeat after three people.
 */
const puppets = (w, h) => [
  path(box(0, 0, w, h), '#3B2430'),
  path(box(70, 60, 760, 380, 10), '#7A4630'),
  path(box(84, 74, 732, 352, 4), '#FFE6B0'),
  glow(450, 200, 330, '#FFF8E2', 0.9),
  at({ x: 450, y: 424, size: 1.12 }, gunungan()),
  at({ x: 270, y: 420, size: 1.04, flip: true }, puppet()),
  at({ x: 630, y: 420, size: 1.04 }, puppet({ cloth: blue.main })),
  path(box(60, 436, 780, 26, 4), green.deep),
  row(9, 100, 800, (x, i) =>
    at({ x, y: 640, size: 1.15 }, [
      path(oval(0, -64, 24), ['#2E2527', '#51342B', '#3A2A2E'][i % 3]),
      path('M-44 0C-44 -34 -24 -42 0 -42C24 -42 44 -34 44 0Z', ['#5A3A4A', '#4A4268', '#3F5560'][i % 3]),
    ]),
  ),
]

/**
 * The track is layered as bed, sleepers and rail, and the engine's foot line of 502 falls inside
 * the rail, which covers 500 to 506. The smoke puffs rise and grow to the right while their
 * opacity drops by 0.15 a step, from 0.95 to 0.5. They are painted before the engine, so the
 * engine covers them where they meet. The single entry in many serves to place and scale the
 * station.
 */
const trains = (w, h) => [
  open(w, 430, 'morning', { sunAt: [760, 90, 32], clouds: [[500, 90, 1]] }),
  nature.hill('-20 390, 200 340, 460 380, 720 336, 920 380', 470, '#8CB894'),
  many([[760, 440, 1.3]], () => [
    lit(box(-130, -120, 260, 120), sand.pale, sand.main, 6),
    path('M-150 -116L-110 -160H110L150 -116Z', brick.main),
    arches(4, -90, 90, 0, { wide: 34, high: 84, colour: wood.deep }),
  ]),
  path(ridge('-20 430, 450 424, 920 430', h), green.main),
  path(box(0, 498, w, 34), stone.main),
  row(16, 10, 890, (x) => path(box(x - 16, 506, 32, 12, 2), wood.deep)),
  path(box(0, 500, w, 6), stone.light),
  [
    [236, 150, 40, 26],
    [270, 112, 52, 32],
    [330, 74, 66, 38],
    [420, 42, 80, 42],
  ].map(([x, y, rx, ry], i) => path(oval(x, y, rx, ry), white, 0.95 - i * 0.15)),
  at({ x: 420, y: 502, size: 1.5 }, locomotive()),
  who(760, 584, 0.95, { hat: 'cap', hatColours: denim, skin: 'tan', top: denim, below: denim, pose: 'wave' }),
  who(120, 586, 0.8, {
    hair: 'bob',
    skin: 'light',
    top: yellow,
    bottom: 'shorts',
    below: red,
    pose: 'cheer',
  }),
]

/**
 * The row gives the middles of the windows, so half their width of 180 is taken off: a middle of
 * 450 makes a window from 360 to 540. The view has its own origin and must be as large as the
 * window to fill it. Lamps get no y and hang from the top edge by their drop. The oval stand is
 * painted before the middle car, which uses the default colours of oldtimer.
 */
const cars = (w, h) => [
  room(w, h, { wall: ['#DCE8F0', '#B9CEDC'], ground: ['#8C98A4', '#76828E'], floor: 420 }),
  row(3, 170, 730, (x) =>
    at(
      { x: x - 90, y: 90 },
      window(180, 130, {
        frame: white,
        view: [nature.sky(180, 130, 'day'), at({ x: 90, y: 70, size: 0.7 }, nature.cloud())],
      }),
    ),
  ),
  row(4, 120, 780, (x) => at({ x }, lamp({ drop: 40, size: 0.7, colour: red.main, shade: red.deep }))),
  at({ x: 240, y: 440, size: 0.95 }, oldtimer({ colour: '#6FBFB4', shade: '#539E94' })),
  at({ x: 680, y: 436, size: 0.9, flip: true }, oldtimer({ colour: yellow.main, shade: yellow.deep })),
  path(oval(450, 548, 290, 34), '#A9B5C0'),
  at({ x: 450, y: 548, size: 1.5 }, oldtimer()),
  who(790, 580, 1, { hair: 'short', skin: 'warm', top: blue, below: khaki, pose: 'point', mood: 'wonder' }),
]

/**
 * The blocks end at 460 whatever their height, behind a lawn that crests at 436. Heights cycle by
 * three and colours by two, so the same combination returns after six blocks. The path is painted
 * after the submarine and covers whatever reaches below its crest at 490. The second figure is
 * smaller, at 0.85, to read as a child.
 */
const sub = (w, h) => [
  open(w, 440, 'day', { sunAt: [130, 90, 32], clouds: [[650, 80, 1.1]] }),
  row(7, 0, 900, (x, i) =>
    path(box(x - 50, 300 - (i % 3) * 40, 86, 160 + (i % 3) * 40, 3), i % 2 ? '#A9CBDD' : '#B9D6E4'),
  ),
  trees(440, 1.3, [40, 860]),
  lawn(w, h, 436, green.main),
  at({ x: 450, y: 482, size: 1.38 }, submarine()),
  path(ridge('-20 500, 450 490, 920 500', h), '#D8CBBB'),
  who(240, 576, 1.05, {
    hat: 'cap',
    hatColours: { main: white, deep: mist },
    skin: 'tan',
    top: { main: white, deep: mist },
    below: denim,
    pose: 'wave',
  }),
  who(640, 580, 0.85, {
    hair: 'bob',
    skin: 'light',
    top: red,
    bottom: 'shorts',
    below: denim,
    pose: 'cheer',
  }),
]

// Markets

const cloths = (w, h) => [
  room(w, h, { wall: ['#E8D3B4', '#D3B78F'], ground: ['#B9A58F', '#A08C76'], floor: 430 }),
  line('M-10 70H910', wood.deep, 8),
  row(8, 70, 830, (x, i) => {
    // Pairs of cloth colour and pattern colour; the sixth to eighth cloths start the list again.
    // The second name must not become ink, because the fold further down uses the palette's ink,
    // which a local variable of that name would hide.
    const [colour, ink2] = [
      [blue.dark, white],
      [red.main, yellow.soft],
      [wood.dark, sand.main],
      [green.deep, cream],
      [yellow.main, red.dark],
    ][i % 5]
    // One outline serves both as the filled cloth and as the clip for pattern and fold, so the two
    // cannot drift apart. Odd cloths hang 34 lower: the hem's corners are at 290 or 324, and the
    // curve sags 8 further in the middle, to 298 or 332. The pattern is 100 wide against the
    // cloth's 96, so that it reaches past both edges.
    const d = `M${x - 48} 70H${x + 48}V${290 + (i % 2) * 34}Q${x} ${306 + (i % 2) * 34} ${x - 48} ${290 + (i % 2) * 34}Z`
    return [
      path(d, colour),
      within(
        d,
        batik(x - 50, 70, 100, 260, {
          colour: ink2,
          size: 22,
          motif: i % 2 ? 'parang' : 'kawung',
          fade: 0.6,
        }),
        path(box(x + 20, 70, 30, 270), ink, 0.14),
      ),
    ]
  }),
  lit(box(60, 430, 780, 90, 5), wood.light, wood.main, 7),
  path(box(50, 420, 800, 16, 4), sand.main),
  row(7, 120, 780, (x, i) =>
    times(3, (j) =>
      path(
        box(x - 38, 408 - j * 15, 76, 13, 4),
        [blue.main, red.soft, green.main, yellow.main, wood.main][(i + j) % 5],
      ),
    ),
  ),
  at(
    { x: 450, y: 610, size: 1.3 },
    person({ hair: 'long', skin: 'warm', top: yellow, below: denim, pose: 'point', mood: 'wonder' }),
  ),
]

/**
 * The keys are the kinds that heap accepts, so a name used by the fruit market or a trader has to
 * exist here, or the call throws. The piles are drawn upwards from about y 0, so that the basket
 * of heap can cover their lower edge.
 */
const fruits = {
  // The remainder by 5 picks the column and the whole part the row: five fruits at y -8 and four
  // at -21, both rows starting at x -34. For i = 7 that is column 2, row 1, so 0, -21. With a
  // radius of 9 and a step of 17 the neighbours overlap by 1, which closes the row.
  orange: () =>
    times(9, (i) => lit(oval(-34 + (i % 5) * 17, -8 - Math.floor(i / 5) * 13, 9), '#F29A3A', '#DD7F22', 2)),
  // The same split into five and four, with rounded triangles 16 wide set 18 apart. For i = 6 the
  // corners are -20 -15, -12 -33 and -4 -15. Here soft is given number pairs, while most scenes
  // hand it a string of points.
  salak: () =>
    times(9, (i) =>
      lit(
        soft([
          [-38 + (i % 5) * 18, -2 - Math.floor(i / 5) * 13],
          [-30 + (i % 5) * 18, -20 - Math.floor(i / 5) * 13],
          [-22 + (i % 5) * 18, -2 - Math.floor(i / 5) * 13],
        ]),
        '#8A5638',
        '#6C4029',
        2,
      ),
    ),
  // This uses the grid of the oranges, and the leaf's offsets repeat it: -38 is the fruit's middle
  // of -34 less half the leaf's width of 8. The leaf sits from -18 to -14, across the fruit's top
  // at -17, and must move whenever the fruit does.
  mangosteen: () =>
    times(9, (i) => [
      lit(oval(-34 + (i % 5) * 17, -8 - Math.floor(i / 5) * 13, 9), '#6B3A5E', '#522A48', 2),
      path(box(-38 + (i % 5) * 17, -18 - Math.floor(i / 5) * 13, 8, 4, 2), green.soft),
    ]),
  // A banana is a single curved stroke, and its width of 8 makes the body. The first runs from -36
  // -4 up to -18 -28, and the others follow 12 further right, with the two yellows alternating so
  // that they stay distinct where they touch.
  banana: () =>
    times(7, (i) =>
      line(
        `M${-36 + i * 12} -4Q${-30 + i * 12} -26 ${-18 + i * 12} -28`,
        i % 2 ? yellow.main : yellow.soft,
        8,
      ),
    ),
  // The fruits are 16 wide but 12 apart, so each later one covers 4 of the one before: the first
  // reaches -20 and the second starts at -24. The shared outline colour keeps the overlaps
  // readable, while even ones are orange and odd ones greenish.
  mango: () =>
    times(7, (i) =>
      lit(
        soft([
          [-36 + i * 12, -2],
          [-34 + i * 12, -22],
          [-20 + i * 12, -18],
          [-22 + i * 12, -2],
        ]),
        i % 2 ? '#B8C24A' : '#F2B84A',
        '#9CA638',
        2,
      ),
    ),
}
/**
 * The basket is painted after the fruit, so that its rim at y -8 hides the lower part of the pile
 * and the fruit seems to lie inside. The origin is near the rim, with the basket reaching 22 below
 * it, which matters when a heap is set on a table or in a boat.
 */
const heap = (kind) => [fruits[kind](), lit('M-50 0L-44 -8H44L50 0L42 22H-42Z', sand.main, sand.deep, 3)]

/**
 * The ground starts at 410 and covers the feet of the stalls at 420; the table and both rows of
 * baskets follow in front. The lists of stripes and kinds are read by position, so they need as
 * many entries as there are stalls or baskets. A seventh basket in the back row would ask heap for
 * a missing kind and throw.
 */
const fruitMarket = (w, _h) => [
  open(w, 440, 'morning', { sunAt: [760, 80, 30] }),
  path(box(0, 240, w, 200), '#8C6B58'),
  many(
    [
      [130, 420, 2.6],
      [450, 420, 2.6],
      [770, 420, 2.6],
    ],
    (i) =>
      stall({
        stripes: [
          [red.main, cream],
          [blue.main, cream],
          [green.main, cream],
        ][i],
      }),
  ),
  path(box(0, 410, w, 190), '#C9B9A6'),
  path(box(30, 430, 840, 70, 6), wood.main),
  row(6, 100, 800, (x, i) =>
    at({ x, y: 436, size: 1.3 }, heap(['orange', 'mangosteen', 'banana', 'salak', 'mango', 'orange'][i])),
  ),
  row(5, 140, 760, (x, i) =>
    at({ x, y: 520, size: 1.35 }, heap(['mango', 'orange', 'salak', 'banana', 'mangosteen'][i])),
  ),
  at(
    { x: 300, y: 640, size: 1.2 },
    person({
      hat: 'hijab',
      hatColours: { main: '#F9B9B0', deep: red.soft },
      top: blue,
      below: denim,
      pose: 'offer',
      mood: 'laugh',
    }),
  ),
]

/**
 * The sky and stars are drawn directly here, without the open helper that the daytime scenes use
 * for sky, sun and clouds. The warm glow comes before the stalls, so it lights them from behind.
 * The ground at 460 covers their feet at 470 and the ends of the dark blocks at 490. Steam is a
 * separate layer after the grill, placed 120 higher.
 */
const nightFood = (w, _h) => [
  nature.sky(w, 470, ['#14204A', '#2B3A7C', '#7A5A96']),
  nature.stars(w, 160, 40, 9),
  row(8, 0, 900, (x, i) =>
    path(box(x - 50, 230 - (i % 3) * 40, 96, 260 + (i % 3) * 40, 3), i % 2 ? '#27316B' : '#2F3A78'),
  ),
  row(8, 0, 900, (x, i) =>
    times(5, (j) =>
      path(
        box(x - 34 + (j % 3) * 26, 210 + Math.floor(j / 3) * 34 - (i % 3) * 30, 12, 16, 2),
        '#FFD58A',
        0.7,
      ),
    ),
  ),
  bulbs(900, { drop: 90 }),
  glow(450, 420, 400, '#FFB45E', 0.5),
  many(
    [
      [190, 470, 2.3],
      [690, 470, 2.3],
    ],
    (i) => stall({ stripes: i ? [yellow.main, red.main] : [red.main, cream] }),
  ),
  path(box(0, 460, w, 140), '#5A4B66'),
  at({ x: 440, y: 520, size: 1.25 }, grill()),
  at({ x: 440, y: 400, size: 1.4 }, steam({ size: 1.3 })),
  who(250, 586, 1.05, { hair: 'bob', skin: 'light', top: yellow, below: denim, pose: 'wave' }),
  who(620, 586, 1.05, {
    hat: 'peci',
    hatColours: [ink, ink],
    skin: 'tan',
    top: green,
    below: khaki,
    pose: 'offer',
  }),
]

/**
 * The two walls mirror each other around 450 and close in from 250 and 650 at the top to 330 and
 * 570 at the bottom. Depth comes from the cords: with growing j they hang lower, span less and
 * carry smaller lanterns, from 1.25 down to 0.59, and the last has three instead of five. The
 * lantern height approximates the cord with straight slopes; for j = 3 both meet at 284 in the
 * middle, so the two formulas should be changed together.
 */
const alley = (w, _h) => [
  nature.sky(w, 440, ['#5A4684', '#B9637F', '#F4A07C']),
  path('M-20 -20H250L330 600H-20Z', '#C9705A'),
  path('M920 -20H650L570 600H920Z', '#A85548'),
  path('M250 -20L330 600H300L210 -20Z', '#8A4038'),
  path('M650 -20L570 600H600L690 -20Z', '#8A4038'),
  path('M330 430H570L640 620H260Z', '#B9A0A0'),
  many(
    [
      [110, 300, 1.5],
      [790, 300, 1.5],
    ],
    () => [
      path(box(-60, -70, 120, 100, 4), '#5F1F28'),
      times(5, (i) => path(box(-54 + i * 23, -64, 16, 88, 2), yellow.soft, 0.75)),
      path('M-76 -68C-60 -74 -52 -86 -46 -96H46C52 -86 60 -74 76 -68Z', '#47704A'),
    ],
  ),
  times(4, (j) => [
    line(`M${150 + j * 36} ${60 + j * 66}Q450 ${130 + j * 60} ${750 - j * 36} ${60 + j * 66}`, ink, 2),
    row(5 - (j > 2 ? 2 : 0), 220 + j * 46, 680 - j * 46, (x) =>
      at({ x, y: 92 + j * 64 - Math.abs(x - 450) * 0.06, size: 1.25 - j * 0.22 }, redLantern()),
    ),
  ]),
  glow(450, 260, 300, '#FFC766', 0.35),
  at({ x: 200, y: 560, size: 1.2 }, [
    lit(box(-60, -54, 120, 54, 4), wood.light, wood.main, 5),
    [-30, 10].map((x) => [
      lit(box(x - 18, -82, 44, 28, 4), sand.main, sand.deep, 3),
      line(`M${x - 18} -68h44`, sand.deep, 2),
    ]),
    steam({ size: 0.9 }),
  ]),
  who(430, 580, 1.1, { hair: 'bun', skin: 'light', top: red, bottom: 'skirt', below: denim, pose: 'wave' }),
  who(650, 586, 1.1, { hair: 'short', skin: 'warm', top: blue, below: khaki, pose: 'hips' }),
]

/**
 * The boat is painted last, so that its hull hides the lower part of the trader and of the basket.
 * Sizes multiply: at 1.6 a person of 0.62 is drawn at 0.992. The options in face are spread last
 * and can therefore replace the hat, mood or pose as well as add clothes and skin.
 */
const trader = (x, y, size, hull, kind, face) =>
  at({ x, y, size }, [
    path(oval(0, 10, 80, 8), '#0B5F80', 0.25),
    at(
      { x: -34, y: -6, size: 0.62 },
      person({ stance: 'bench', hat: 'caping', hatColours: sand, mood: 'laugh', pose: 'offer', ...face }),
    ),
    at({ x: 22, y: -14, size: 0.62 }, heap(kind)),
    jukung({ sail: false, hull, trim: yellow.main }),
  ])

/**
 * Boats lower in the picture are larger, from 1.05 at y 340 to 1.6 at 540, and the far ones are
 * painted first, so a near boat covers a far one. The water begins at 256, slightly above the end
 * of the sky at 260, and hides the feet of the trees at 268.
 */
const floating = (w, h) => [
  open(w, 260, ['#F6A97E', '#FFD6A0', '#FFF0CC'], { sunAt: [450, 190, 44], colour: '#FFC23A' }),
  row(9, 0, 900, (x, i) =>
    at({ x, y: 268, size: 1.4 + (i % 3) * 0.3 }, nature.tree({ colour: '#8FA36A', shade: '#75895A' })),
  ),
  nature.sea(w, 256, h, { colours: ['#FFE0B0', '#8FC3B8', '#5FA39C'], glint: '#FFF3D6', glints: 28 }),
  trader(250, 350, 1.1, green.deep, 'banana', { top: red }),
  trader(620, 340, 1.05, wood.light, 'orange', { top: blue, skin: 'tan' }),
  trader(430, 460, 1.55, red.main, 'mango', { top: yellow, skin: 'tan' }),
  trader(150, 540, 1.6, wood.light, 'mangosteen', { top: green, skin: 'deep' }),
  trader(730, 530, 1.6, blue.main, 'salak', { top: red }),
]

/**
 * The ground crests at 448 and covers the foot of the wheel at 470, while the glow is painted over
 * the wheel to make it seem lit. The lights belong to the car's own drawing and move and scale
 * with it. Those on the roof follow a shallow slope, from -122 in the middle to -112.4 at x -60,
 * and both strings alternate two colours, starting with opposite ones.
 */
const plaza = (w, h) => [
  nature.sky(w, 470, ['#14204A', '#33508C', '#8A5A83']),
  nature.stars(w, 240, 60, 4),
  nature.hill('-20 420, 200 380, 460 416, 720 376, 920 410', 480, '#2B3566'),
  at({ x: 640, y: 470, size: 1.02 }, ferrisWheel({ r: 160, colour: '#FFE3A0', shade: '#C98A7A' })),
  glow(640, 270, 240, '#FFC766', 0.3),
  path(ridge('-20 456, 450 448, 920 456', h), '#3A4A4E'),
  at({ x: 250, y: 500, size: 2 }, [nature.tree({ colour: '#5E7F5C', shade: '#4A6A50' })]),
  bulbs(500, { drop: 70 }),
  many(
    [
      [170, 220, 1],
      [330, 170, 0.8],
      [440, 260, 0.7],
    ],
    () => lantern(),
  ),
  path(ridge('-20 520, 450 508, 920 520', h), '#55606A'),
  at({ x: 470, y: 560, size: 0.72 }, [
    shadow(130, 0.3),
    oldtimer({ colour: '#FF8FB0', shade: '#D96A90' }),
    row(12, -130, 130, (x, i) => path(oval(x, -34, 5), i % 2 ? '#FFE9A8' : '#8FE0FF')),
    row(7, -60, 70, (x, i) => path(oval(x, -122 + Math.abs(x) * 0.16, 4.5), i % 2 ? '#8FE0FF' : '#FFE9A8')),
  ]),
  who(200, 584, 0.98, { hair: 'long', skin: 'warm', top: yellow, below: denim, pose: 'cheer' }),
  who(760, 586, 0.98, {
    hat: 'hijab',
    hatColours: blue,
    top: red,
    bottom: 'skirt',
    below: denim,
    pose: 'wave',
  }),
]

/**
 * The track is the same path drawn twice, 16 wide in white and 7 in red, which leaves 4.5 of white
 * on both sides; the two strings must stay identical. The supports take their tops from a list
 * read by position, chosen to end just under the track, such as 190 below the peak at 180. The
 * ground comes later and hides their feet at 460. The three cars are turned by -22, 0 and 16 to
 * follow the bend over that peak.
 */
const funfair = (w, h) => [
  open(w, 460, 'day', { sunAt: [120, 80, 30], clouds: [[470, 70, 1]] }),
  line(
    'M-20 430C60 430 90 180 190 180C290 180 280 400 360 400C420 400 430 290 490 290C550 290 560 430 640 430',
    white,
    16,
  ),
  line(
    'M-20 430C60 430 90 180 190 180C290 180 280 400 360 400C420 400 430 290 490 290C550 290 560 430 640 430',
    red.main,
    7,
  ),
  [60, 130, 190, 250, 310, 430, 490, 550].map((x, i) =>
    line(`M${x} 460V${[390, 230, 190, 230, 360, 350, 300, 350][i]}`, mist, 7),
  ),
  [
    [150, 186, -22],
    [182, 176, 0],
    [214, 182, 16],
  ].map(([x, y, turn], i) =>
    at({ x, y, turn }, [
      lit(box(-16, -22, 32, 18, 5), [yellow.main, blue.main, green.main][i], '#3B2A2A', 2),
      path(oval(0, -28, 8), '#DFA274'),
      line('M-6 -28L-12 -42M6 -28L12 -42', '#DFA274', 4),
    ]),
  ),
  at({ x: 690, y: 470, size: 1.05 }, ferrisWheel()),
  path(ridge('-20 456, 450 448, 920 456', h), green.soft),
  path(ridge('-20 520, 450 510, 920 520', h), '#F0DDBB'),
  at({ x: 330, y: 534, size: 1.15 }, shadow(100), carousel()),
  who(540, 584, 0.95, { hair: 'short', skin: 'tan', top: blue, below: khaki, pose: 'wave' }),
  who(610, 586, 0.72, { hair: 'bob', skin: 'warm', top: red, bottom: 'shorts', below: denim, pose: 'cheer' }),
]

// Villages

const sasak = (w, h) => [
  open(w, 380, 'day', { sunAt: [150, 90, 32], clouds: [[650, 90, 1.2]] }),
  nature.hill('-20 340, 200 270, 460 330, 720 260, 920 310', h, '#A9B565'),
  nature.hill('-20 390, 260 360, 560 384, 920 356', h, '#C9A36B'),
  many(
    [
      [180, 420, 1.05],
      [400, 400, 0.9],
      [620, 404, 0.95],
      [800, 424, 1.1],
    ],
    (i) => (i % 2 ? riceBarn() : sasakHouse()),
  ),
  path(ridge('-20 450, 300 436, 620 452, 920 436', h), '#DDB987'),
  many(
    [
      [170, 560, 1.5],
      [730, 556, 1.7],
    ],
    (i) => [shadow(80), i ? riceBarn() : sasakHouse()],
  ),
  at({ x: 440, y: 576, size: 1.1 }, [
    shadow(70),
    at(
      { x: -10 },
      person({
        stance: 'ground',
        hair: 'bun',
        skin: 'tan',
        top: red,
        bottom: 'sarong',
        below: denim,
        pose: 'rest',
        mood: 'laugh',
      }),
    ),
    line('M-60 -40H80M-60 -8H80', wood.deep, 5),
    path(box(-54, -38, 128, 28), red.soft),
    times(8, (i) => path(box(-50 + i * 16, -38, 6, 28), [yellow.main, blue.main, white][i % 3])),
  ]),
]

/**
 * Distance is built in layers: far hills, mist, nearer hills, small houses, then the green with
 * the larger houses on it. The mist has to come between the two hill lines, since it would
 * otherwise veil the near one too. Only the near houses get a shadow and their own thatch colours;
 * the far ones use the defaults of coneHouse.
 */
const cones = (w, h) => [
  open(w, 330, 'morning', { sunAt: [720, 90, 32], clouds: [[220, 100, 1]] }),
  nature.hill('-20 290, 160 170, 330 230, 520 140, 720 220, 920 160', h, '#8FB9A6'),
  mistBand(230),
  nature.hill('-20 340, 200 290, 460 324, 720 286, 920 330', h, '#7FA47C'),
  many(
    [
      [170, 420, 0.8],
      [340, 390, 0.72],
      [560, 390, 0.72],
      [740, 420, 0.8],
    ],
    () => coneHouse(),
  ),
  path(ridge('-20 420, 450 396, 920 420', h), green.soft),
  many(
    [
      [110, 540, 1.15],
      [450, 470, 0.95],
      [800, 540, 1.15],
    ],
    () => [shadow(110), coneHouse({ colour: '#A8906A', shade: '#857050' })],
  ),
  who(330, 572, 0.95, {
    hair: 'curly',
    skin: 'deep',
    top: yellow,
    bottom: 'sarong',
    below: denim,
    pose: 'wave',
  }),
  who(590, 576, 0.75, {
    hair: 'short',
    skin: 'deep',
    top: red,
    bottom: 'shorts',
    below: blue,
    pose: 'cheer',
  }),
]

/**
 * Houses at odd positions get a brick roof, and the others pass no options, so batakHouse falls
 * back on its own colours. The stone seats are arranged in an arc around the table at 445: 330 and
 * 560 lie 115 from it, 400 and 490 lie 45, with the inner pair 24 lower. A backrest overlaps its
 * seat by 2, so that no gap shows between them.
 */
const batak = (w, h) => [
  open(w, 320, ['#3FA9E0', '#A9DBF5', '#FFF3D6'], {
    clouds: [
      [180, 90, 1.1],
      [650, 110, 1],
    ],
  }),
  nature.hill('-20 300, 180 200, 380 260, 560 190, 760 250, 920 200', h, '#7FA89A'),
  path(ridge('-20 390, 450 376, 920 390', h), green.main),
  many(
    [
      [150, 420, 0.9],
      [390, 410, 0.84],
      [620, 412, 0.84],
      [840, 424, 0.9],
    ],
    (i) => batakHouse(i % 2 ? { roof: brick.deep, shade: brick.dark } : {}),
  ),
  path(ridge('-20 470, 450 440, 920 470', h), green.soft),
  [
    [330, 520],
    [400, 544],
    [490, 544],
    [560, 520],
  ].map(([x, y]) => [
    lit(box(x - 22, y - 18, 44, 20, 5), stone.main, stone.deep, 4),
    lit(box(x - 20, y - 46, 40, 30, 6), stone.light, stone.main, 4),
  ]),
  lit(oval(445, 520, 44, 14), stone.main, stone.deep, 4),
  at({ x: 760, y: 590, size: 1.5 }, nature.tree()),
  who(200, 584, 1, {
    hair: 'bun',
    skin: 'warm',
    top: { main: '#3A3033', deep: '#2A2225' },
    bottom: 'sarong',
    below: red,
    pose: 'wave',
  }),
]

/**
 * The three houses at the back are small and muted, and the large one at 1.25 in default colours
 * follows them, so that it stands out in front. The horned animal is built in the same way as the
 * stone elephant: legs first, then a body that covers their tops, then the head, with the horns
 * last.
 */
const toraja = (w, h) => [
  open(w, 360, 'day', { sunAt: [140, 84, 30], clouds: [[640, 80, 1.1]] }),
  nature.hill('-20 320, 180 250, 400 300, 640 240, 920 300', h, '#86B597'),
  row(9, 0, 900, (x, i) =>
    at({ x, y: 372, size: 1.2 + (i % 3) * 0.2 }, nature.tree({ colour: green.deep, shade: green.dark })),
  ),
  path(ridge('-20 400, 450 390, 920 400', h), '#D9BE94'),
  many(
    [
      [200, 450, 0.86],
      [470, 440, 0.8],
      [730, 450, 0.86],
    ],
    () => tongkonan({ roof: '#8C5A40', shade: '#6C4334' }),
  ),
  at({ x: 470, y: 566, size: 1.25 }, [shadow(120), tongkonan()]),
  at({ x: 180, y: 590, size: 0.95 }, [
    shadow(60),
    [-40, -20, 22, 40].map((x) => path(box(x - 6, -34, 12, 36, 3), '#4A4650')),
    lit(soft('-60 -60, -30 -80, 30 -78, 56 -64, 50 -30, -50 -28'), '#5E5863', '#48434D', 6),
    lit(soft('46 -76, 78 -74, 86 -54, 66 -44, 46 -54'), '#5E5863', '#48434D', 4),
    line('M56 -76C50 -104 30 -108 20 -100M70 -76C80 -102 100 -104 108 -94', stone.light, 6),
  ]),
  who(770, 584, 1, { hair: 'short', skin: 'tan', top: red, bottom: 'sarong', below: yellow, pose: 'wave' }),
]

/**
 * Nearer rows hold fewer and larger houses: nine of 92 by 58 at the back, six of 116 by 70 in
 * front, painted from back to front. The posts of the bridge use the parabola of its deck, which
 * rises 34 from 520 to 486 in the middle, and go up another 34 to meet the rail at 452. Deck, rail
 * and posts must therefore change together.
 */
const rainbow = (w, h) => {
  // Entries must be written as six hex digits, because the houses append two more for opacity. The
  // first colour also paints the bridge's rail, and the posts run through the list in order.
  const paint = ['#F28F7C', '#FFD264', '#7FCBB8', '#6FB4E8', '#C79AD8', '#F7B267', '#9CCB6F']
  return [
    open(w, 240, 'day', {
      clouds: [
        [170, 80, 1.1],
        [700, 70, 1],
      ],
    }),
    nature.hill('-20 210, 200 170, 460 190, 720 160, 920 200', h, green.deep),
    times(4, (j) =>
      row(9 - j, 30 + j * 14, 870 - j * 14, (x, i) => {
        // Steps of 3 through seven colours visit all of them before one repeats: the back row
        // starts 0, 3, 6, 2, 5, 1, 4. The shift of 2 per row lets each row start with another
        // colour. A list whose length is a multiple of 3 would repeat much sooner.
        const colour = paint[(i * 3 + j * 2) % paint.length]
        // Odd houses stand 8 lower, so that the rows look uneven: j = 2 and i = 3 give 290 + 124 +
        // 8 = 422. The shade is the wall colour with CC added, which in hex notation means an
        // opacity of 204 / 255 = 0.8. The roof takes its own path through the colours, moving one
        // per house and three per row.
        return at(
          { x, y: 290 + j * 62 + (i % 2) * 8 },
          townHouse(92 + j * 8, 58 + j * 4, colour, `${colour}CC`, {
            roof: paint[(i + j * 3 + 3) % paint.length],
          }),
          path(box(46 + j * 4, -58, 0, 0), colour),
        )
      }),
    ),
    path(ridge('-20 500, 240 488, 560 506, 920 490', h), '#8FCBD8'),
    path(ridge('-20 540, 300 524, 620 546, 920 528', h), '#6FB5C6'),
    line('M-20 520Q450 452 920 520', white, 12),
    line('M-20 486Q450 418 920 486', paint[0], 6),
    row(15, 20, 880, (x, i) =>
      line(`M${x} ${520 - 34 * (1 - ((x - 450) / 470) ** 2) * 1}v-34`, paint[i % paint.length], 5),
    ),
    who(400, 492, 0.8, { hair: 'bob', skin: 'warm', top: yellow, below: denim, pose: 'cheer' }),
    who(500, 492, 0.8, { hair: 'short', skin: 'tan', top: red, below: khaki, pose: 'wave' }),
  ]
}

/**
 * The scenes are handed to photo as functions, not as finished drawings, so w and h are not set
 * here. The object has to stay below them, because it reads their constants while the module
 * loads. A key is the picture's path and need not resemble the function's name, as with bathing
 * and the water palace, so a function can be renamed freely while a changed key changes the path.
 */
export default {
  'places/colonial-square.webp': photo(square),
  'places/white-hall.webp': photo(whiteHall),
  'places/great-mosque.webp': photo(mosque),
  'places/red-temple.webp': photo(redTemple),
  'places/spire-church.webp': photo(cathedral),
  'places/palace-hall.webp': photo(palace),
  'places/water-palace.webp': photo(bathing),
  'places/split-gate.webp': photo(balineseGate),
  'places/stone-towers.webp': photo(towersOfStone),
  'places/yellow-palace.webp': photo(sultan),
  'places/clock-tower.webp': photo(clock),
  'places/white-obelisk.webp': photo(obelisk),
  'places/island-fort.webp': photo(seaFort),
  'places/gallery-hall.webp': photo(gallery),
  'places/museum-front.webp': photo(museum),
  'places/puppet-museum.webp': photo(puppets),
  'places/train-museum.webp': photo(trains),
  'places/car-museum.webp': photo(cars),
  'places/submarine.webp': photo(sub),
  'places/cloth-market.webp': photo(cloths),
  'places/fruit-market.webp': photo(fruitMarket),
  'places/night-market.webp': photo(nightFood),
  'places/lantern-alley.webp': photo(alley),
  'places/floating-market.webp': photo(floating),
  'places/lit-square.webp': photo(plaza),
  'places/theme-park.webp': photo(funfair),
  'places/thatched-village.webp': photo(sasak),
  'places/cone-houses.webp': photo(cones),
  'places/batak-village.webp': photo(batak),
  'places/toraja-village.webp': photo(toraja),
  'places/rainbow-village.webp': photo(rainbow),
}
