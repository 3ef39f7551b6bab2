// Mountains, forests, lakes and reefs of the stand-in server.

import { at, box, glow, line, lit, oval, path, ridge, soft, times } from '../kit/core.mjs'
import { knoll, scree } from '../kit/land.mjs'
import * as nature from '../kit/nature.mjs'
import { bubbles, coral, fish, manta, rays, swimmer, turtle } from '../kit/ocean.mjs'
import { campfire, tent } from '../kit/outdoors.mjs'
import {
  blue,
  cream,
  denim,
  green,
  ink,
  khaki,
  mist,
  red,
  rose,
  sand,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { person } from '../kit/people.mjs'
import { corners, many, open, photo, row } from '../kit/photos.mjs'
import { jukung, shadow } from '../kit/places.mjs'
import { hornbill, orangutan } from '../kit/wild.mjs'

/**
 * The spread comes last, so a caller's value replaces a default whole. Passing top: blue and pack:
 * yellow still leaves the denim below and the laughing mood, and the cave hiker swaps the mood for
 * 'wonder'. An explicit undefined would also wipe a default.
 */
const hiker = (more) => person({ pack: red, top: yellow, below: denim, mood: 'laugh', ...more })
/**
 * y is the level of the crest, not the foot. Between x 90 and 900 the edge rolls from y to y + 28,
 * and the bank ends at y + 200, so mistBank(370) has its crest at 370 to 398 and its foot at 570.
 * The ends run past both sides of the picture so that no rounded corner shows. Whatever is drawn
 * next has to cover the foot if it would fall in view.
 */
const mistBank = (y, fade = 0.9) =>
  path(
    soft(
      `-60 ${y + 200}, -40 ${y + 20}, 90 ${y}, 200 ${y + 24}, 330 ${y + 2}, 470 ${y + 26}, 610 ${y + 4}, 760 ${y + 28}, 900 ${y + 6}, 980 ${y + 40}, 980 ${y + 200}`,
    ),
    white,
    fade,
  )

/**
 * Entries paint in list order, here from far to near. The mist banks come after both volcanoes to
 * veil their feet, and the lower bank is the denser one, 0.8 against 0.55. The scree then hides
 * the foot of the mist. The hikers stand at y 474 and 480, just below the scree's edge at their x,
 * so a change to that edge means moving them too.
 */
const sunrise = (w, h) => [
  open(w, 460, ['#5A4684', '#D98189', '#FFB987', '#FFE9B4'], {
    sunAt: [450, 290, 56],
    colour: '#FFD264',
    halo: '#FFEFC0',
  }),
  at({ x: 170, y: 420, size: 1.8 }, nature.volcano({ colour: '#A77A93', shade: '#93698A' })),
  at({ x: 720, y: 430, size: 2.2 }, nature.volcano({ colour: '#8F6A8C', shade: '#7A5A80' })),
  mistBank(370, 0.55),
  mistBank(410, 0.8),
  scree('-20 540, 120 500, 260 470, 390 462, 520 480, 700 540, 920 590', h, '#5E4A5C', '#4A3A4C', { n: 16 }),
  at({ x: 340, y: 474, size: 0.95 }, hiker({ pose: 'cheer', hair: 'bob', skin: 'warm' })),
  at(
    { x: 440, y: 480, size: 0.98 },
    hiker({ pose: 'point', hat: 'cap', hatColours: blue, skin: 'tan', top: blue, pack: yellow }),
  ),
]

/**
 * The four puffs grow as they climb to the right and thin out by 0.14 a step: 0.95, 0.81, 0.67,
 * 0.53. They come before the volcano so that the cone overlaps the lowest one. Tree heights and
 * sizes cycle on i % 3 and i % 2, which makes the row look uneven yet gives the same picture on
 * each run.
 */
const smoking = (w, h) => [
  open(w, 420, ['#2B93D1', '#8CCFF2', '#E4F4FB'], { sunAt: [150, 100, 34] }),
  [
    [470, 120, 44, 30],
    [512, 84, 60, 38],
    [572, 46, 78, 44],
    [660, 14, 96, 46],
  ].map(([x, y, rx, ry], i) => path(oval(x, y, rx, ry), white, 0.95 - i * 0.14)),
  at({ x: 450, y: 470, size: 3 }, nature.volcano({ colour: '#7F93A8', shade: '#687D94', cap: '#A9B7C4' })),
  mistBank(330, 0.5),
  nature.hill('-20 430, 180 400, 420 436, 660 404, 920 430', h, '#8CAF84'),
  nature.hill('-20 490, 220 462, 500 496, 760 462, 920 484', h, green.main),
  row(11, 20, 880, (x, i) =>
    at(
      { x, y: 492 + (i % 3) * 8, size: 0.62 + (i % 2) * 0.16 },
      nature.tree({ colour: green.deep, shade: green.dark }),
    ),
  ),
  path(ridge('-20 560, 240 540, 560 566, 920 540', h), '#A59A86'),
  at({ x: 300, y: 560, size: 1.3 }, jeep()),
  corners(w, h, { left: 0, right: 1.8 }),
]
/**
 * Drawn around its own origin at ground level, so the caller places and scales it with a single
 * at(). The wheels are centred at y -18 with radius 21 and so dip 3 units below the origin, into
 * the flat shadow.
 */
function jeep() {
  // The passengers and the windscreen bar come before the body, whose side then hides the lower
  // part of the riders. The wheels follow the body so that they sit in front of it. Moving the
  // riders later in the list would put them outside the car.
  return [
    path(oval(0, 2, 110, 8), ink, 0.2),
    at(
      { x: -18, y: -26, size: 0.5 },
      person({
        stance: 'bench',
        hat: 'cap',
        hatColours: red,
        skin: 'tan',
        top: blue,
        pose: 'wave',
        mood: 'laugh',
      }),
    ),
    at(
      { x: 24, y: -26, size: 0.5 },
      person({ stance: 'bench', hair: 'long', skin: 'light', top: yellow, pose: 'cheer', mood: 'laugh' }),
    ),
    line('M-44 -56L-30 -92', green.night, 5),
    lit('M-104 -20V-46Q-100 -56 -86 -58L-48 -60L-40 -44H96V-20Z', green.deep, green.dark, 6),
    path(oval(-98, -40, 6), yellow.soft),
    [-62, 58].map((x) => [path(oval(x, -18, 21), ink), path(oval(x, -18, 10), mist)]),
  ]
}

/**
 * Hills and mist alternate, and the mist thickens from 0.7 to 0.85 to 0.95 towards the viewer,
 * which gives the drop its depth. The green cap traces the top edge of the rock 2 units higher
 * (420 becomes 418, 408 becomes 406), so the two paths have to be edited together or a gap opens
 * between stone and grass.
 */
const lookout = (w, h) => [
  open(w, 460, ['#3FA9E0', '#A9DBF5', '#FFF3D6'], { sunAt: [640, 150, 40] }),
  nature.hill('-20 300, 140 240, 300 286, 470 220, 640 280, 800 230, 920 260', 460, '#9CC3CF'),
  mistBank(300, 0.7),
  nature.hill('-20 380, 200 340, 420 388, 640 346, 920 380', 470, '#86B597'),
  mistBank(390, 0.85),
  mistBank(450, 0.95),
  lit(
    'M-20 640V420C60 404 130 400 210 408C290 412 380 420 430 440C400 460 350 462 330 486C340 530 270 560 260 640Z',
    '#8F8578',
    '#6E655C',
    12,
  ),
  path(
    'M-20 440V418C60 402 130 398 210 406C290 410 380 418 430 438C360 434 290 436 210 430C120 424 60 428 -20 440Z',
    green.main,
  ),
  at({ x: 300, y: 420, size: 1.05 }, hiker({ hair: 'long', skin: 'warm', pose: 'cheer' })),
  at({ x: 90, y: 414, size: 1.5 }, nature.tree({ colour: green.deep, shade: green.dark })),
  corners(w, h, { left: 0, right: 1.9 }),
]

/**
 * There is no open() here: a dark box fills the picture and the sky is only a pale hole cut into
 * it by painting. Two beams, the wider one fainter, overlap to make a bright core. The walls come
 * after the beams and trim their sides, and the floor comes before the pale oval at 450, 524,
 * where the hiker stands. Moving the light means moving beams, oval and hiker together.
 */
const cave = (w, h) => [
  path(box(0, 0, w, h), '#3B3440'),
  path(soft('330 -20, 600 -20, 660 60, 600 130, 470 150, 340 120, 290 50'), '#BFE6F0'),
  at({ x: 360, y: 20, size: 1.4, turn: 200 }, nature.leaves({ n: 5 })),
  at(
    { x: 600, y: 30, size: 1.5, turn: 170 },
    nature.leaves({ n: 5, colours: [green.deep, green.dark, green.night] }),
  ),
  path('M350 110L250 620H620L560 110Z', '#FFF3CF', 0.28),
  path('M400 120L350 620H560L520 120Z', '#FFF8E2', 0.4),
  path('M-20 -20H300C260 80 300 140 250 220C200 300 240 420 180 500C150 560 60 560 -20 560Z', '#574C58'),
  path('M920 -20H660C690 60 640 140 700 230C760 320 700 420 760 500C800 560 860 560 920 560Z', '#4A404C'),
  [
    [60, 130, 0],
    [130, 90, 0],
    [210, 60, 0],
    [720, 80, 0],
    [800, 120, 0],
    [860, 70, 0],
  ].map(([x, long]) => path(`M${x - 16} -10H${x + 16}L${x} ${long}Z`, '#6B5F6C')),
  nature.hill('-20 500, 180 480, 420 510, 680 486, 920 500', h, '#5A5A50'),
  path(oval(450, 524, 180, 26), '#C9C48F'),
  row(8, 60, 860, (x, i) =>
    at(
      { x, y: 560 + (i % 2) * 30, size: 1.1 + (i % 3) * 0.3 },
      nature.leaves({ n: 4, colours: [green.deep, green.dark, green.night] }),
    ),
  ),
  at(
    { x: 430, y: 528, size: 1.05 },
    hiker({
      hat: 'cap',
      hatColours: { main: white, deep: mist },
      skin: 'tan',
      pose: 'cheer',
      mood: 'wonder',
    }),
  ),
]

/**
 * Faces right with its hooves at y 0, so the placing y is the ground line. The legs start at y -34
 * and the body reaches down to -30, an overlap that hides the joints. Legs alternate between cream
 * and shade, so shade colours two legs and the tail as well as the shadow side.
 */
const banteng = (colour, shade) => [
  [-40, -24, 24, 40].map((x, i) => path(box(x - 5, -34, 10, 34, 3), i % 2 ? shade : cream)),
  lit(
    soft('-58 -62, -30 -80, 20 -80, 52 -84, 56 -50, 30 -30, -40 -30, -58 -44', { tension: 0.8 }),
    colour,
    shade,
    6,
  ),
  lit(soft('44 -92, 66 -94, 86 -78, 84 -66, 62 -62, 46 -72', { tension: 0.8 }), colour, shade, 4),
  line('M54 -92Q44 -108 56 -116M66 -94Q76 -108 68 -118', cream, 5),
  path(oval(70, -80, 2.6), ink),
  line('M-58 -58Q-70 -40 -64 -26', shade, 4),
]

/**
 * The index passed by many() singles out the middle animal, which is also the largest at 1.35, for
 * the dark coat; the other two share the brown one. The shadow comes first within each animal so
 * that the legs stand on it. Grass heights come from (i * 17) % 40, giving 560, 577, 594, then
 * 571: scattered to the eye but repeatable.
 */
const savanna = (w, h) => [
  open(w, 380, ['#F2A65A', '#FFD08A', '#FFF0CC'], { sunAt: [200, 170, 52], colour: '#FFC23A' }),
  at({ x: 560, y: 384, size: 3 }, nature.volcano({ colour: '#B79A86', shade: '#A2866F' })),
  nature.hill('-20 372, 240 360, 520 378, 920 362', h, '#D9BE74'),
  many(
    [
      [140, 400, 1.7],
      [770, 404, 2],
      [330, 384, 0.8],
    ],
    () => [
      path('M-4 0C-2 -30 -10 -50 -24 -62M0 0', 'none'),
      line('M0 0C0 -30 -4 -44 -20 -62M0 -30C4 -46 14 -54 26 -62', wood.deep, 6),
      lit(soft('-62 -62, -40 -78, 0 -84, 44 -78, 66 -62, 30 -56, -30 -56'), green.main, green.deep, 5),
    ],
  ),
  nature.hill('-20 450, 260 436, 560 456, 920 440', h, '#E3CB82'),
  many(
    [
      [300, 500, 1.05],
      [470, 520, 1.35],
      [640, 490, 0.9, true],
    ],
    (i) => [shadow(60), banteng(i === 1 ? '#4A3A38' : '#B0683C', i === 1 ? '#352A29' : '#8E512D')],
  ),
  row(12, 10, 890, (x, i) =>
    at(
      { x, y: 560 + ((i * 17) % 40), size: 1.2 + (i % 3) * 0.4 },
      nature.grass(i % 2 ? '#B59A4E' : '#9C8440'),
    ),
  ),
]

/**
 * The glow lies under the flames so that it lights the ground without washing them out, and each
 * flame is a pale core over a blue shape, scaled as one. The carrier's arms are given by hand to
 * end at y -152, just under the pole at -156. Person, pole and baskets share one at(), so they
 * scale together, but a change to the arms or the pole has to be matched in the other.
 */
const blueFire = (w, h) => [
  open(w, 330, ['#0B143A', '#1D2C5A', '#4A5A8C']),
  nature.stars(w, 200, 70, 6),
  nature.hill('-20 280, 140 200, 300 236, 470 180, 660 240, 800 190, 920 230', 460, '#2F3A66'),
  path(ridge('-20 340, 200 330, 470 350, 700 334, 920 344', 470), '#3E4A70'),
  path(soft('380 380, 560 350, 780 362, 900 400, 760 440, 520 440'), '#4FC9C0'),
  path(soft('440 386, 580 364, 760 374, 840 400, 720 424, 540 422'), '#8FEBDD', 0.5),
  scree('-20 440, 160 430, 330 450, 520 480, 720 470, 920 450', h, '#4E4A58', '#3B3846', { n: 14 }),
  glow(270, 430, 220, '#4FA6FF', 0.7),
  [
    [180, 1],
    [230, 1.5],
    [290, 1.2],
    [340, 0.9],
    [390, 0.7],
  ].map(([x, size]) =>
    at(
      { x, y: 480, size },
      path('M-18 0C-26 -30 -8 -44 -10 -80C10 -60 24 -30 16 0Z', '#2F7BFF'),
      path('M-9 0C-12 -18 -3 -28 -3 -48C8 -34 13 -16 8 0Z', '#BFE0FF'),
    ),
  ),
  [
    [120, 520, 34],
    [200, 530, 26],
    [430, 524, 30],
  ].map(([x, y, r]) =>
    lit(
      soft([
        [x - r, y],
        [x - r * 0.5, y - r * 0.8],
        [x + r * 0.6, y - r * 0.7],
        [x + r, y],
        [x, y + r * 0.2],
      ]),
      '#E8D24A',
      '#C9AE2C',
      5,
    ),
  ),
  at(
    { x: 620, y: 566, size: 1.15 },
    person({
      hat: 'cap',
      hatColours: yellow,
      skin: 'tan',
      top: red,
      below: denim,
      arms: ['-54 -130, -62 -152', '54 -130, 62 -152'],
    }),
    [
      line('M-92 -156H92', wood.main, 6),
      [-84, 84].map((x) => [
        line(`M${x - 18} -116L${x} -156L${x + 18} -116`, wood.deep, 2.5),
        lit(`M${x - 24} -118H${x + 24}L${x + 18} -82H${x - 18}Z`, wood.light, wood.main, 3),
        path(oval(x, -118, 20, 9), '#E8D24A'),
      ]),
    ],
  ),
]

/**
 * The sea starts at 230, above the 250 given to the sky, so no gap can show at the horizon. The
 * headland is three stacked shapes, sand, pale green and full green, each starting lower on the
 * right (330, 344, 420), so that the one beneath shows as a rim. Painting them in another order
 * would bury the smaller ones.
 */
const cape = (w, h) => [
  open(w, 250, 'day', { sunAt: [160, 100, 34], clouds: [[560, 90, 1.3]] }),
  nature.sea(w, 230, h, { colours: ['#1C8FD0', '#3DBFD8', '#9FEBE2'], glints: 30 }),
  at({ x: 690, y: 300 }, knoll(170, 90, { colour: '#A9C07A', shade: '#8BA662' })),
  path(ridge('520 300, 640 292, 760 294, 900 300', 310), '#FBE6C2'),
  path(soft('120 360, 300 330, 480 340, 560 400, 420 450, 220 440'), '#B4F2E6', 0.8),
  path('M920 330C780 340 720 380 640 420C560 462 420 470 300 520C200 560 120 580 40 640H920Z', '#FBE6C2'),
  path('M920 344C790 354 740 396 660 436C580 476 450 488 330 536C240 572 170 590 110 640H920Z', green.soft),
  path('M920 420C820 430 780 470 700 500C620 528 540 540 460 640H920Z', green.main),
  path('M330 536C470 480 600 470 660 436', 'none'),
  line('M900 384C800 398 760 440 680 470C600 500 500 510 400 560', sand.pale, 9),
  at({ x: 560, y: 500, size: 0.95 }, hiker({ hair: 'bun', skin: 'light', pose: 'wave' })),
  at(
    { x: 660, y: 470, size: 0.92 },
    hiker({ hair: 'short', skin: 'tan', top: blue, pack: yellow, pose: 'point' }),
  ),
  at({ x: 260, y: 400, size: 0.8 }, jukung()),
]

/**
 * The cliffs and distant hills are painted first, then a pale green ground, then the grid of
 * fields on top. That ground shows through the gaps between the fields as footpaths, so it has to
 * stay under them. The dark hill and the hiker come after the grid and cover part of its near
 * rows.
 */
const patchwork = (w, h) => {
  // Seven entries suit the steps used to pick them below, 3 for each row and 2 for each column.
  // Side, vertical and diagonal neighbours differ by 2, 3, 5 or 1, none of them a multiple of 7,
  // so touching fields take different entries. With five entries the diagonal step of 5 would
  // repeat an entry.
  const plots = ['#B4C878', green.main, '#D9BE74', '#9CB35B', '#C5E7F5', '#8BA451', '#E3CB82']
  return [
    open(w, 260, 'morning', { sunAt: [170, 90, 32], clouds: [[640, 90, 1.2]] }),
    nature.hill('-20 250, 200 220, 460 244, 720 214, 920 240', 340, '#9CC3CF'),
    nature.hill('-20 290, 260 270, 520 286, 920 268', 340, '#8CB894'),
    lit('M-20 330V120C60 130 110 150 150 200C190 250 230 290 280 330Z', '#9FAE9B', '#83937F', 14),
    lit('M920 330V90C840 100 780 150 740 210C710 260 670 300 620 330Z', '#9FAE9B', '#83937F', 14),
    path('M-20 150V110C60 120 120 140 160 200C100 180 40 170 -20 190Z', green.main),
    path('M920 130V80C840 92 780 140 744 200C800 160 860 150 920 160Z', green.main),
    path(ridge('-20 320, 240 312, 470 318, 700 312, 920 320', h), green.soft),
    times(6, (i) => {
      // The square term makes rows deeper towards the viewer: the edges fall at 326, about 346,
      // 376, 418, 471, 536 and 611, each row about 11 units deeper than the one behind. The next
      // edge must use the same formula with i + 1, or neighbouring rows would overlap or drift
      // apart.
      const y = 326 + 14 * i + 9 * i * i * 0.62
      const next = 326 + 14 * (i + 1) + 9 * (i + 1) * (i + 1) * 0.62
      // Nine columns are drawn in each row, and four corners make a field: the top edge is
      // measured at y and the bottom edge at next, so the sides slant outward as the ground comes
      // nearer.
      return times(9, (j) => {
        // Turns a height t and a column edge k into an x position. Since k runs from 0 to 9,
        // subtracting 4.5 centres the grid on 450. A column is 70 wide at the far edge, so the
        // grid spans 135 to 765 there. It is about 247 wide at the near edge, where the outer
        // columns run well off the picture.
        const x = (t, k) => 450 + (k - 4.5) * (70 + (t - 326) * 0.62)
        // The insets leave a path 4 units wide between columns and 3 units high between rows.
        return path(
          `M${x(y, j) + 2} ${y + 2}H${x(y, j + 1) - 2}L${x(next, j + 1) - 2} ${next - 1}H${x(next, j) + 2}Z`,
          plots[(i * 3 + j * 2) % plots.length],
        )
      })
    }),
    many(
      [
        [230, 366, 0.6],
        [660, 380, 0.7],
        [420, 350, 0.45],
      ],
      () => [path(box(-22, -24, 44, 24), cream), path('M-30 -22L0 -46L30 -22Z', red.main)],
    ),
    nature.hill('-40 520, 120 540, 300 590, 380 650', h, green.deep),
    at(
      { x: 150, y: 556, size: 1.1 },
      hiker({
        hat: 'hijab',
        hatColours: { main: cream, deep: sand.pale },
        top: blue,
        pack: yellow,
        pose: 'point',
      }),
    ),
    corners(w, h, { left: 0, right: 2 }),
  ]
}

/**
 * The shared crater for craterLake and whiteCrater. water and shine have no default and must be
 * passed; the rest of the options may be left out. The water outline is the rim outline drawn a
 * little smaller, so the two need to change together to keep an even bank. Trees 3, 4 and 5 return
 * an empty string, which leaves the far middle clear, and the others step down by 22 for each
 * place away from the centre. Anything in front is painted last, over the whole crater.
 */
const rim = (
  w,
  { water, shine, wall = '#A59A86', shade = '#857B69', sky = 'morning', trees = true },
  ...front
) => [
  open(w, 220, sky, { sunAt: [690, 90, 32], clouds: [[230, 90, 1.1]] }),
  scree('-20 230, 120 170, 280 196, 450 150, 620 192, 780 158, 920 210', 400, wall, shade, { n: 16 }),
  path(box(0, 380, w, 220), shade),
  path(
    soft('40 400, 160 320, 330 290, 560 288, 740 320, 860 400, 760 480, 560 520, 330 516, 130 476'),
    shade,
  ),
  path(
    soft('70 404, 180 334, 340 306, 556 304, 724 334, 830 402, 740 470, 556 506, 336 502, 150 468'),
    water,
  ),
  path(soft('200 380, 340 340, 520 340, 640 370, 520 396, 330 400'), shine, 0.6),
  trees
    ? row(9, 40, 860, (x, i) =>
        i > 2 && i < 6
          ? ''
          : at(
              { x, y: 330 + Math.abs(i - 4) * 22, size: 0.9 },
              nature.tree({ colour: green.deep, shade: green.dark }),
            ),
      )
    : '',
  ...front,
]

/**
 * The small volcano stands at 500, 386, inside the water outline, and so reads as an island. The
 * scree after it runs down to h and covers the lower edge of the crater, giving the tent and hiker
 * ground to stand on. Sky and trees keep the defaults of rim.
 */
const craterLake = (w, h) => [
  rim(
    w,
    { water: '#2F9FD3', shine: '#8FD3EE', wall: '#8CAF84', shade: '#6F9468' },
    at({ x: 500, y: 386, size: 0.9 }, nature.volcano({ colour: '#8F8578', shade: '#746B60', smoke: true })),
    scree('-20 540, 180 520, 420 552, 680 526, 920 540', h, green.main, green.deep, { n: 8 }),
    at({ x: 250, y: 556, size: 1.1 }, tent()),
    at({ x: 420, y: 566, size: 0.95 }, hiker({ hair: 'swept', skin: 'warm', pose: 'wave' })),
    corners(w, h, { left: 0, right: 1.8 }),
  ),
]

/**
 * Trees are turned off so that the bare trunks in front stand alone. Each trunk is a single line
 * with three strokes, so trunk and branches share one width. The pale ovals over the water widen
 * by 6 a step, from 60 to 78. Each visitor's shadow sits in the same at() as the person, first in
 * the list, so it stays under the feet and scales along.
 */
const whiteCrater = (w, h) => [
  rim(
    w,
    { water: '#BDE9E4', shine: white, wall: '#D8CFC2', shade: '#BDB2A3', trees: false },
    [
      [300, 330],
      [420, 300],
      [560, 318],
      [650, 344],
    ].map(([x, y], i) => path(oval(x, y, 60 + i * 6, 20), white, 0.7)),
    path(ridge('-20 520, 200 500, 460 530, 720 506, 920 520', h), '#F0EADF'),
    many(
      [
        [120, 540, 1.7],
        [790, 540, 1.9, true],
        [680, 530, 1],
      ],
      () => [
        line(
          'M0 0C-2 -40 6 -60 -4 -96M-2 -44C-20 -60 -30 -66 -40 -86M2 -56C16 -66 26 -74 32 -92',
          '#8A7B70',
          6,
        ),
      ],
    ),
    at(
      { x: 390, y: 566, size: 1.05 },
      shadow(38),
      person({
        hat: 'hijab',
        hatColours: red,
        top: { main: cream, deep: sand.pale },
        below: denim,
        bottom: 'skirt',
        pose: 'wave',
      }),
    ),
    at(
      { x: 490, y: 568, size: 1.08 },
      shadow(38),
      person({ hair: 'short', skin: 'tan', top: blue, below: khaki, pose: 'hips', mood: 'laugh' }),
    ),
  ),
]

/**
 * Each lake is four ovals, and their centres slide down from y - 8 to y + 12. That makes the far
 * wall deep and the near one thin: for the first lake the rim tops out at 206 and the water at
 * 258, while at the bottom they end at 418 and 406. The third lake overlaps the second, so it has
 * to stay last in the list to lie in front.
 */
const threeLakes = (w, h) => [
  open(w, 200, 'morning', { sunAt: [150, 84, 30], clouds: [[660, 80, 1.1]] }),
  scree('-20 210, 160 150, 330 180, 520 130, 720 176, 920 150', h, '#A9A08A', '#8C8470', { n: 18 }),
  [
    [250, 320, 210, 84, '#2FB4A8', '#8FE8D8'],
    [660, 300, 190, 74, '#2F7FB8', '#7FC4EA'],
    [560, 470, 230, 80, '#5E3F3A', '#8C6258'],
  ].map(([x, y, rx, ry, water, shine]) => [
    path(oval(x, y - 8, rx + 22, ry + 22), '#7B7362'),
    path(oval(x, y, rx + 8, ry + 8), '#958C78'),
    path(oval(x, y + 12, rx - 6, ry - 10), water),
    path(oval(x - rx * 0.2, y + 4, rx * 0.5, ry * 0.28), shine, 0.5),
  ]),
  nature.hill('-40 500, 120 506, 250 550, 340 640', h, green.deep),
  at({ x: 140, y: 528, size: 1.05 }, hiker({ hair: 'long', skin: 'tan', pose: 'point', mood: 'wonder' })),
  corners(w, h, { left: 0, right: 1.9 }),
]

/**
 * The sea begins at 312 and hides the feet of both ranges. The thin mist over the shoreline ends
 * at 496, and the green shore, whose edge lies around 452 to 480, covers that end, so the shore
 * must follow the mist. Index 0 is falsy, so the first tent takes its default colours and the
 * second the blue set.
 */
const tentLake = (w, h) => [
  open(w, 300, ['#7C6FA8', '#F0A58E', '#FFE0A8'], { sunAt: [450, 236, 42], colour: '#FFD264' }),
  nature.hill('-20 300, 120 190, 300 250, 440 300, 600 240, 780 170, 920 240', 330, '#7F7A9C'),
  nature.hill('-20 310, 140 250, 330 304, 560 306, 760 246, 920 290', 340, '#6E8C78'),
  nature.sea(w, 312, 500, { colours: ['#FFD9A8', '#A9B7CF', '#5F86A8'], glint: white, glints: 22 }),
  mistBank(296, 0.35),
  nature.hill('-20 470, 200 452, 470 480, 720 456, 920 470', h, green.main),
  many(
    [
      [180, 510, 1.15],
      [690, 516, 1.25],
    ],
    (i) => tent(i ? { colour: blue.light, shade: blue.main, door: '#DFF2FB' } : {}),
  ),
  at({ x: 440, y: 548, size: 0.9 }, campfire()),
  at(
    { x: 350, y: 566, size: 0.95 },
    person({
      stance: 'ground',
      hair: 'bob',
      skin: 'warm',
      top: red,
      below: denim,
      pose: 'rest',
      mood: 'laugh',
    }),
  ),
  at(
    { x: 532, y: 566, size: 0.95 },
    person({
      stance: 'ground',
      hat: 'cap',
      hatColours: yellow,
      skin: 'tan',
      top: green,
      below: khaki,
      pose: 'rest',
    }),
  ),
]

/**
 * The backdrop shared by blueRiver and jungleRiver, which pass only the two water colours and add
 * their own rocks, animals and people afterwards. The river widens from 40 units at y 284 to 430
 * at y 640, and the lighter streak follows its bends inside it, so both paths change together. The
 * large trees come after the water so that they overhang the banks.
 */
const jungle = (w, h, water, shine) => [
  nature.sky(w, 240, ['#BFE6F0', '#E8F6EA']),
  nature.hill('-20 190, 160 140, 330 180, 520 130, 720 180, 920 140', 320, '#A3CBA6'),
  row(8, 10, 890, (x, i) =>
    at({ x, y: 290, size: 2 + (i % 3) * 0.3 }, nature.tree({ colour: '#86B58A', shade: '#6F9F74' })),
  ),
  path(ridge('-20 290, 300 280, 600 286, 920 280', h), green.deep),
  path(
    'M430 284C500 300 560 330 470 380C380 430 300 470 330 640H760C700 520 640 480 640 420C640 350 560 310 470 284Z',
    water,
  ),
  path(
    'M446 290C510 310 570 340 490 390C410 440 380 480 420 620H560C500 520 500 470 560 410C600 360 540 310 462 290Z',
    shine,
    0.55,
  ),
  many(
    [
      [130, 420, 2.6],
      [290, 370, 1.8],
      [700, 370, 1.9],
      [830, 440, 2.8],
    ],
    (i) => nature.tree({ colour: i % 2 ? green.main : green.deep, shade: i % 2 ? green.deep : green.dark }),
  ),
]

/**
 * The paddler is placed separately from the boat, at 0.54 against 1.3, because nesting would
 * multiply the two scales. The price is that moving the boat means moving the paddler as well. The
 * dark oval shares the boat's at() and comes first, so it lies under the hull and moves with it.
 */
const blueRiver = (w, h) => [
  jungle(w, h, '#2F9FE8', '#8FD8FF'),
  many(
    [
      [350, 470, 1.1],
      [660, 500, 1.3],
      [620, 450, 0.7],
    ],
    () => nature.rock({ colour: '#B9C4B6', shade: '#96A393' }),
  ),
  at(
    { x: 500, y: 540, size: 1.3 },
    path(oval(0, 9, 72, 8), '#0B5FA0', 0.3),
    jukung({ sail: false, hull: wood.light, trim: red.main }),
  ),
  at(
    { x: 490, y: 534, size: 0.54 },
    person({ stance: 'bench', hair: 'curly', skin: 'deep', top: yellow, pose: 'cheer', mood: 'laugh' }),
  ),
  corners(w, h, { left: 2.4, right: 2.4 }),
]

const elephant = ({ colour = '#94A0AC', shade = '#76838F' } = {}) => [
  [-70, -34, 34, 66].map((x, i) => lit(box(x - 15, -62, 30, 66, 8), i % 2 ? colour : shade, shade, 3)),
  lit(
    soft('-104 -96, -80 -146, -10 -160, 60 -150, 96 -110, 86 -56, 0 -44, -84 -50', { tension: 0.9 }),
    colour,
    shade,
    10,
  ),
  line('M-104 -104Q-124 -76 -112 -52', shade, 6),
  lit(soft('72 -166, 112 -176, 146 -150, 144 -112, 112 -96, 76 -112', { tension: 0.9 }), colour, shade, 7),
  line('M138 -118C160 -90 150 -56 172 -70C190 -84 184 -104 180 -112', colour, 18),
  lit(soft('66 -162, 92 -156, 100 -120, 84 -92, 56 -104, 50 -140', { tension: 0.9 }), shade, '#64707B', 4),
  path(oval(122, -142, 4), ink),
  path('M126 -108Q144 -92 158 -96Q146 -106 138 -116Z', cream),
]

/**
 * The patch of water is painted after the elephant and covers its feet, which makes it stand in
 * the river rather than on it. The drops at 688, 396 sit by the tip of the trunk: 470 + 1.15 * 180
 * is 677 and 520 - 1.15 * 112 is about 391. Moving or resizing the elephant means moving both
 * patch and drops.
 */
const jungleRiver = (w, h) => [
  jungle(w, h, '#8FC9B8', '#CFEBD9'),
  at({ x: 470, y: 520, size: 1.15 }, elephant()),
  path(soft('300 506, 420 496, 560 500, 660 512, 640 540, 320 540'), '#A9DCCB'),
  at(
    { x: 688, y: 396, size: 1.2 },
    [
      [-12, 0],
      [4, -16],
      [20, -4],
      [32, -22],
      [14, 12],
      [-22, -18],
    ].map(([x, y]) => path(oval(x, y, 5), white, 0.9)),
  ),
  at(
    { x: 250, y: 556, size: 1.05 },
    person({
      hair: 'short',
      skin: 'tan',
      top: yellow,
      bottom: 'shorts',
      below: denim,
      pose: 'wave',
      mood: 'laugh',
    }),
  ),
  corners(w, h, { left: 0, right: 2.6 }),
]

/**
 * x is the centre line, and wide is the width at the top; the foot is a fifth wider. The foam oval
 * comes last to cover the lower ends of the sheet and streaks. Streaks can stop as much as 52
 * units above the foot and begin 6 below the top, so a fall needs to be more than 58 high or some
 * would run upward.
 */
const fall = (x, top, wide, foot) => [
  path(`M${x - wide / 2} ${top}H${x + wide / 2}L${x + wide * 0.6} ${foot}H${x - wide * 0.6}Z`, '#CBEAF7'),
  times(Math.max(2, Math.round(wide / 20)), (i) => {
    // Has to match the count given to times() above, because the spacing divides the width by it.
    // A width of 96 gives 5 streaks; the narrow falls of 20 would round to 1 and are raised to 2.
    const n = Math.max(2, Math.round(wide / 20))
    // The half step puts each streak in the middle of its share of the width. For 96 units and 5
    // streaks the first starts 38.4 left of the centre.
    const at0 = x - wide / 2 + (wide * (i + 0.5)) / n
    // Streaks fan out by 1.16 while the sheet widens by 1.2, so they stay inside it: the one at
    // 38.4 ends about 44.5 from the centre, where the sheet reaches 57.6. The lower ends stagger
    // by 0, 26 and 52 units.
    return line(`M${at0} ${top + 6}L${x + (at0 - x) * 1.16} ${foot - (i % 3) * 26}`, white, 7, 0.95)
  }),
  path(oval(x, foot, wide * 0.85, 16), white, 0.92),
]

/**
 * The shared frame for jungleFall and twinFalls. Falls go in before the sea, which starts at 470,
 * so falls that end at 478 or 480 seem to drop behind the waterline; front is painted over the
 * water. The sky reaches 60 below top, past the lowest dip of the ridge at top + 8, so no gap
 * shows. Passing colours replaces all three: the ridge, then the light and dark of the trees.
 */
const gorge = (w, h, { top, colours = ['#7FA47C', green.deep, green.dark] }, falls, ...front) => [
  nature.sky(w, top + 60, ['#9BD8F0', '#E4F4E4']),
  path(
    ridge(`-20 ${top}, 140 ${top - 16}, 330 ${top + 8}, 560 ${top - 10}, 760 ${top + 6}, 920 ${top - 14}`, h),
    colours[0],
  ),
  row(9, 20, 880, (x, i) =>
    at(
      { x, y: top + 8 + (i % 2) * 8, size: 0.8 + (i % 3) * 0.15 },
      nature.tree({ colour: colours[1], shade: colours[2] }),
    ),
  ),
  falls,
  nature.sea(w, 470, h, { colours: ['#A9E3EC', '#4FC0DF', '#2B9CC8'], glints: 20 }),
  ...front,
]

/**
 * A fall in two steps. The upper one lands at 330, the green ledge is painted next, and both lower
 * falls start at 356 on top of it; a ledge drawn after them would cover their tops. The girl at
 * 204, 478 stands on the rock placed at 200, 530, so the two move together.
 */
const jungleFall = (w, h) =>
  gorge(
    w,
    h,
    { top: 130 },
    [
      fall(450, 138, 96, 330),
      path(ridge('-20 300, 160 320, 330 336, 450 344, 570 336, 740 316, 920 296', 480), green.deep),
      path(oval(450, 346, 90, 14), white, 0.9),
      fall(390, 356, 70, 478),
      fall(530, 356, 84, 478),
    ],
    many(
      [
        [200, 530, 2.2],
        [720, 536, 2.4, true],
        [620, 500, 1],
      ],
      () => nature.rock({ colour: '#8FA08A', shade: '#6F8270' }),
    ),
    at(
      { x: 204, y: 478, size: 1.05 },
      person({
        hair: 'bun',
        skin: 'light',
        top: red,
        bottom: 'shorts',
        below: denim,
        pose: 'cheer',
        mood: 'laugh',
      }),
    ),
    corners(w, h, { left: 2.3, right: 2.4 }),
  )

/**
 * Bushes near a fall are swapped for an empty string. The limits of 60 and 70 are just wider than
 * the foam, which reaches about 53 and 63 from the centre lines. The 320 and 580 in the test
 * repeat the x of the two falls, so shifting a fall means changing the test as well.
 */
const twinFalls = (w, h) =>
  gorge(
    w,
    h,
    { top: 110, colours: ['#8CB894', green.main, green.deep] },
    [
      fall(320, 116, 62, 480),
      fall(580, 122, 74, 480),
      row(9, 20, 880, (x, i) =>
        Math.abs(x - 320) < 60 || Math.abs(x - 580) < 70
          ? ''
          : at(
              { x, y: 476, size: 2.2 + (i % 3) * 0.5 },
              nature.bush({ colour: i % 2 ? green.main : green.deep, shade: green.dark }),
            ),
      ),
    ],
    many(
      [
        [460, 520, 1.6],
        [130, 540, 2],
        [800, 540, 2.2, true],
      ],
      () => nature.rock({ colour: '#8FA08A', shade: '#6F8270' }),
    ),
    at(
      { x: 650, y: 572, size: 1 },
      person({
        hair: 'curly',
        skin: 'deep',
        top: yellow,
        bottom: 'shorts',
        below: red,
        pose: 'wave',
        mood: 'laugh',
      }),
    ),
    corners(w, h, { left: 2.4, right: 1.8 }),
  )

/**
 * The twelve wedges on the cliff start at y 210 and use relative moves: the first goes from 20,
 * 210 down to 30, 410, then 22 to the left and back. Their lengths cycle from 200 to 320. The fall
 * follows them, and the green slope and pool then cover its foot. Trees 3 and 4 are left out to
 * keep the pool in view, and the last oval puts foam back over the landing.
 */
const tallFall = (w, h) => [
  open(w, 200, 'day', { sunAt: [160, 84, 30], clouds: [[640, 80, 1.1]] }),
  nature.hill('-20 170, 200 140, 420 172, 700 140, 920 166', 220, '#B4C878'),
  lit('M-20 640V170C160 160 320 176 450 172C600 168 760 160 920 168V640Z', '#A8957B', '#8F7D65', 10),
  path(
    'M-20 200V166C160 156 320 172 450 168C600 164 760 156 920 164V196C760 206 600 190 450 200C320 206 160 190 -20 200Z',
    green.main,
  ),
  times(12, (i) =>
    path(
      `M${20 + i * 78} 210l${10 + (i % 3) * 8} ${200 + (i % 4) * 40}h-${22 + (i % 2) * 10}Z`,
      '#8F7D65',
      0.5,
    ),
  ),
  fall(440, 176, 40, 500),
  path(ridge('-20 480, 160 440, 330 480, 470 506, 640 480, 780 430, 920 460', h), green.deep),
  path(soft('360 520, 450 504, 560 516, 620 560, 560 640, 300 640, 330 560'), '#8FD3EE'),
  row(8, 20, 880, (x, i) =>
    i > 2 && i < 5
      ? ''
      : at(
          { x, y: 540 + (i % 2) * 30, size: 1.5 + (i % 3) * 0.3 },
          nature.tree({ colour: green.main, shade: green.deep }),
        ),
  ),
  path(oval(440, 500, 70, 18), white, 0.85),
]

/**
 * The sea is painted after the falls and hides their feet below 468, and the white band from about
 * 446 to 500 softens that line. The bushes come after the falls to break up their tops. The hiker
 * stands 60 above the base of the larger rock at the same x, so they belong together.
 */
const curtainFall = (w, h) => [
  nature.sky(w, 160, ['#9BD8F0', '#E4F4E4']),
  path(box(0, 120, w, 480), '#5E7F5C'),
  path(ridge('-20 130, 160 96, 330 126, 560 92, 760 130, 920 100', 200), green.main),
  times(15, (i) => {
    // Fifteen falls, 56 apart, run from 60 to 844 with the middle one, i = 7, at 452.
    const x = 60 + i * 56
    // The distance from the middle fall bends the row into a hollow: tops go from 130 in the
    // centre to 172 at both ends.
    const top = 130 + Math.abs(i - 7) * 6
    // Odd falls start 14 lower so the tops look ragged. Feet go the other way from the tops, from
    // 430 at the ends to 486 in the middle, so the centre falls are the longest. Widths cycle
    // through 20, 32 and 44.
    return fall(x, top + (i % 2) * 14, 20 + (i % 3) * 12, 430 + (7 - Math.abs(i - 7)) * 8)
  }),
  row(14, 40, 860, (x, i) =>
    at(
      { x, y: 150 + (i % 2) * 12, size: 0.9 },
      nature.bush({ colour: i % 2 ? green.main : green.deep, shade: green.dark }),
    ),
  ),
  nature.sea(w, 468, h, { colours: ['#D4F0F5', '#7FCBE0', '#4FB3D0'], glints: 20 }),
  path(soft('-40 470, 200 446, 450 460, 700 446, 940 470, 700 500, 200 500'), white, 0.75),
  many(
    [
      [230, 556, 1.9],
      [640, 560, 2.3, true],
    ],
    () => nature.rock({ colour: '#8FA08A', shade: '#6F8270' }),
  ),
  at({ x: 640, y: 500, size: 1.05 }, hiker({ hair: 'short', skin: 'tan', pose: 'cheer' })),
  corners(w, h, { left: 2.3, right: 2.2 }),
]

/**
 * wide is half the trunk's width at the foot, and high measures the trunk alone. Four crown tiers
 * rise 52 each and lose 16 on either side, from 90 down to 42. The top tip ends 116 above the
 * trunk: with foot 470 and high 330 the trunk stops at 140 and the tip at 24. The crown has a
 * fixed size, so wide and high do not scale it. Each tier overlaps the one below.
 */
const pine = (x, foot, high, wide, colour, shade) => [
  lit(
    `M${x - wide} ${foot}L${x - wide * 0.5} ${foot - high}H${x + wide * 0.5}L${x + wide} ${foot}Z`,
    '#A5714A',
    '#83522F',
    wide * 0.5,
  ),
  times(4, (i) =>
    lit(
      soft(
        [
          [x - 90 + i * 16, foot - high + 130 - i * 52],
          [x, foot - high + 40 - i * 52],
          [x + 90 - i * 16, foot - high + 130 - i * 52],
          [x, foot - high + 116 - i * 52],
        ],
        { tension: 0.6 },
      ),
      colour,
      shade,
      8,
    ),
  ),
]

/**
 * Pale, thin pines go in first and the mist veils their lower trunks before the near pines are
 * drawn. The hammock runs from 262 to 632 at y 400, where it meets the trunks at 250 and 640, so
 * those two pines cannot move without it. The person comes after the cloth and is set close to its
 * lowest point.
 */
const pineForest = (w, h) => [
  nature.sky(w, h, ['#CFE9E4', '#E8F3DC', '#D5E4B8']),
  glow(640, 100, 320, '#FFFBE0', 0.9),
  row(9, 20, 880, (x, i) => pine(x, 470, 330 + (i % 3) * 30, 7, '#A9CBA6', '#96BB95')),
  mistBank(380, 0.5),
  nature.hill('-20 460, 300 446, 600 466, 920 450', h, green.soft),
  [
    [90, 540, 420],
    [250, 520, 400],
    [640, 520, 400],
    [810, 550, 440],
  ].map(([x, foot, high], i) =>
    pine(x, foot, high, 14, i % 2 ? green.main : green.deep, i % 2 ? green.deep : green.dark),
  ),
  path('M420 450C470 480 380 520 440 620H560C480 520 520 480 450 450Z', '#E3CFA6'),
  path('M262 400Q440 500 632 400Q450 540 262 400Z', red.main),
  path('M290 410Q440 494 604 410Q450 520 290 410Z', red.soft),
  at(
    { x: 440, y: 446, size: 0.6 },
    person({
      stance: 'bench',
      hair: 'long',
      skin: 'warm',
      top: yellow,
      below: denim,
      pose: 'rest',
      mood: 'laugh',
    }),
  ),
  row(9, 20, 880, (x, i) =>
    at({ x, y: 590 + (i % 2) * 10, size: 1.5 }, nature.grass(i % 2 ? green.deep : green.dark)),
  ),
]

/**
 * The rails and posts share one sum: 42 + 218 is 260 and 318 + 182 is 500, the far and near ends
 * of each rail. A post at any t between 0 and 1 therefore starts on its rail, and it grows from 24
 * to 75 units towards the viewer. If a rail end changes, 218 and 182 have to change as well. Roots
 * are drawn before each tree so that the trunk covers where they meet.
 */
const mangroves = (w, h) => [
  open(w, 260, 'morning', { sunAt: [160, 90, 32], clouds: [[600, 90, 1.1]] }),
  row(7, 0, 900, (x, i) =>
    at({ x, y: 300, size: 1.6 + (i % 2) * 0.3 }, nature.tree({ colour: '#9CC3A0', shade: '#86B08C' })),
  ),
  nature.sea(w, 290, h, { colours: ['#A9DCD4', '#6FBFC0', '#4FA6B0'], glints: 24 }),
  many(
    [
      [90, 400, 2],
      [240, 360, 1.5],
      [700, 370, 1.6, true],
      [840, 430, 2.2, true],
    ],
    (i) => [
      [-34, -18, 18, 34].map((x) => line(`M0 -46Q${x} -30 ${x * 1.3} 8`, wood.main, 5)),
      nature.tree({ colour: i % 2 ? green.main : green.deep, shade: i % 2 ? green.deep : green.dark }),
    ],
  ),
  path('M420 330H500L700 620H180Z', wood.light),
  times(12, (i) => {
    // The power of 1.5 crowds the planks at the far end. The first gap is about 7 units and the
    // last about 33, which matches the way the walk widens.
    const t = (i / 12) ** 1.5
    // The plank follows the walk's slanting sides: 80 wide at y 332 for t = 0, and about 457 wide
    // at y 578 for the last one, where t is near 0.88. These numbers trace the wooden shape just
    // above and need to follow it.
    return path(box(420 - 236 * t, 332 + 280 * t, 80 + 430 * t, 3 + t * 6), wood.main)
  }),
  [-1, 1].map((side) => [
    line(`M${460 + side * 42} 318L${460 + side * 260} 500`, wood.deep, 6),
    [0, 0.4, 0.85].map((t) =>
      line(`M${460 + side * (42 + 218 * t)} ${318 + 182 * t}v${24 + 60 * t}`, wood.deep, 5 + t * 4),
    ),
  ]),
  at(
    { x: 410, y: 500, size: 0.95 },
    shadow(34),
    person({
      hat: 'hijab',
      hatColours: blue,
      top: yellow,
      below: denim,
      bottom: 'skirt',
      pose: 'point',
      mood: 'laugh',
    }),
  ),
  at(
    { x: 500, y: 496, size: 0.68 },
    shadow(34),
    person({
      hair: 'bob',
      skin: 'warm',
      top: red,
      bottom: 'shorts',
      below: denim,
      pose: 'cheer',
      mood: 'laugh',
    }),
  ),
  at({ x: 720, y: 500, size: 1 }, [
    line('M0 0V-40M10 0V-40', '#6E5E52', 3),
    lit(soft('-20 -46, 6 -66, 34 -56, 30 -36, 0 -34'), white, mist, 4),
    line('M30 -56Q46 -80 34 -96', white, 8),
    path('M30 -102L62 -94L32 -90Z', yellow.main),
    path(oval(34, -98, 2.4), ink),
  ]),
]

/**
 * wide is half the width at the foot, and the trunk narrows to 0.6 of that: bigTrunk(150, 50)
 * spans 100 to 200 at the bottom and 120 to 180 at the top. It runs from -20 to 620 so that
 * neither end shows.
 */
const bigTrunk = (x, wide) =>
  lit(
    `M${x - wide} 620C${x - wide * 0.6} 400 ${x - wide * 0.7} 200 ${x - wide * 0.6} -20H${x + wide * 0.6}C${x + wide * 0.7} 200 ${x + wide * 0.6} 400 ${x + wide} 620Z`,
    wood.main,
    wood.deep,
    wide * 0.3,
  )

/**
 * The backdrop for orangutans and paradise, kept to pale greens so that the trunks and animals
 * drawn over it stand out. The sky is given the full height, as there is no ground, and large
 * bushes rooted at 620 fill the lower part.
 */
const deepForest = (w, h) => [
  nature.sky(w, h, ['#D9F0DC', '#B9DDB8', '#8FBF95']),
  glow(240, 80, 340, '#FFFBE0', 0.9),
  row(7, 0, 900, (x, i) => path(oval(x, 90 - (i % 2) * 40, 110, 70), '#86B58A')),
  row(6, 0, 900, (x, i) =>
    at({ x, y: 620, size: 3.2 + (i % 2) }, nature.bush({ colour: '#6E9F72', shade: '#5F9066' })),
  ),
]

/**
 * The order sets who is in front of what. The upper branch is behind the large ape, the lower
 * branch is painted over its base, and the small one comes after that branch and so sits in front.
 * The leaves and corners come last to frame the scene, and the turns angle the leaves in from the
 * edges.
 */
const orangutans = (w, h) => [
  deepForest(w, h),
  bigTrunk(150, 50),
  bigTrunk(800, 56),
  line('M140 200C300 180 460 214 620 196S780 190 820 180', wood.deep, 17),
  at({ x: 380, y: 470, size: 1.15 }, orangutan()),
  line('M180 476C320 460 520 486 760 466', wood.deep, 20),
  at({ x: 640, y: 470, size: 0.62, flip: true }, orangutan({ colour: '#DD7A44', shade: '#B95A2C' })),
  [
    [60, 100, 30, 2],
    [250, 60, 160, 1.6],
    [700, 70, 200, 1.9],
    [880, 120, -40, 2],
  ].map(([x, y, turn, size]) => at({ x, y, turn, size }, nature.leaves())),
  corners(w, h, { left: 2.8, right: 2.8 }),
]

/**
 * The plumes come before the body so that it hides where they start. All seven leave from -30, -34
 * and fan out: the first ends at -150, -20 and the last at -90, 160. At size 1.9 that last one
 * reaches y 620, so a larger bird or a lower perch pushes more of the tail out of view. The branch
 * precedes both birds so that their feet lie over it.
 */
const paradise = (w, h) => [
  deepForest(w, h),
  bigTrunk(810, 50),
  line('M820 330C640 300 420 350 130 300', wood.deep, 16),
  at({ x: 400, y: 316, size: 1.9 }, [
    times(7, (i) =>
      line(
        `M-30 -34C${-90 - i * 8} ${-60 + i * 22} ${-120 - i * 6} ${-10 + i * 26} ${-150 + i * 10} ${-20 + i * 30}`,
        i % 2 ? red.soft : red.main,
        7,
        0.95,
      ),
    ),
    lit(soft('-38 -30, -18 -56, 16 -62, 30 -46, 18 -14, -14 -6'), '#7E4A32', '#5F3B26', 4),
    lit(soft('6 -60, 16 -82, 36 -80, 42 -62, 28 -48'), yellow.main, yellow.deep, 3),
    path(soft('18 -52, 40 -60, 40 -48, 26 -42'), green.dark),
    path('M40 -70L66 -62L40 -58Z', mist),
    path(oval(30, -70, 3), ink),
    line('M-4 -6v7M8 -8v8', '#6E5E52', 4),
  ]),
  at({ x: 650, y: 318, size: 1.05, flip: true }, hornbill({ colour: '#8C5A3A', shade: '#6C432B' })),
  [
    [200, 60, 170, 2],
    [560, 40, 190, 1.7],
    [880, 100, -30, 2],
  ].map(([x, y, turn, size]) => at({ x, y, turn, size }, nature.leaves())),
  corners(w, h, { left: 3, right: 2.8 }),
]

/**
 * The ribs of the glasshouse all end at 0, -112, the top of the dome, and must follow it if the
 * dome changes. Each water lily nests its flower in the tile made by many(), so the flower's 0.9
 * multiplies the tile's own size. The flower row bends with its distance from 4.5, at 538 on the
 * ends and 522 in the middle.
 */
const garden = (w, h) => [
  open(w, 300, 'day', {
    clouds: [
      [200, 100, 1.2],
      [660, 80, 1],
    ],
  }),
  row(8, 10, 890, (x, i) =>
    at(
      { x, y: 320, size: 1.9 + (i % 3) * 0.3 },
      nature.tree({ colour: i % 2 ? '#8CB36C' : green.main, shade: i % 2 ? green.main : green.deep }),
    ),
  ),
  at({ x: 450, y: 324, size: 1.5 }, [
    lit(box(-74, -54, 148, 54), white, mist, 5),
    [-56, -28, 0, 28, 56].map((x) => path(box(x - 9, -44, 18, 44, 9), blue.soft)),
    lit('M-80 -52C-70 -96 -30 -112 0 -112C30 -112 70 -96 80 -52Z', '#BFE0EE', '#9FCBDF', 6),
    [-40, 0, 40].map((x) => line(`M${x} -54Q${x * 0.9} -96 0 -112`, white, 3)),
  ]),
  path(ridge('-20 316, 450 312, 920 316', h), green.soft),
  path(soft('240 420, 450 380, 660 420, 620 480, 450 500, 280 480'), '#8FD3EE'),
  path(soft('300 420, 450 396, 600 420, 560 440, 340 440'), '#C8ECF8', 0.7),
  many(
    [
      [340, 450, 1],
      [420, 470, 1.2],
      [520, 446, 1],
      [570, 464, 0.8],
    ],
    () => [
      path(oval(0, 0, 24, 8), green.deep),
      at({ y: -6, size: 0.9 }, nature.flower({ colour: '#F9B9B0' })),
    ],
  ),
  path('M-20 560C160 500 260 520 330 540C460 570 640 520 920 560V640H-20Z', '#EBD9B4'),
  row(10, 30, 870, (x, i) =>
    at(
      { x, y: 520 + Math.abs(i - 4.5) * 4, size: 1.2 },
      nature.flower({ colour: [red.soft, yellow.soft, white][i % 3] }),
    ),
  ),
  at(
    { x: 220, y: 584, size: 1 },
    shadow(36),
    person({
      hair: 'long',
      skin: 'light',
      top: yellow,
      below: denim,
      bottom: 'skirt',
      pose: 'wave',
      mood: 'laugh',
    }),
  ),
  at(
    { x: 690, y: 584, size: 1 },
    shadow(36),
    person({
      hat: 'straw',
      hatColours: sand,
      hair: 'short',
      skin: 'tan',
      top: blue,
      below: khaki,
      mood: 'laugh',
    }),
  ),
]

/**
 * Each entry is x, size, kind, colour, shade and an optional lift. The whole list shares the base
 * line y, and lift raises one plant above it: a lift of 10 on a line of 570 puts the plant at 560.
 * Entries paint in list order, so later ones overlap earlier ones.
 */
const plants = (y, list) =>
  list.map(([x, size, kind, colour, shade, lift = 0]) =>
    at({ x, y: y - lift, size }, coral({ kind, colour, shade })),
  )

/**
 * Each ridge is painted before its own plants, and the far plants use blues close to the water so
 * that they recede. The fish are spread by remainders, not chance: number 1 lands at 277, 233 and
 * number 5 at 185, 305, the same each run. As i % 3 picks both colour and direction, the flipped
 * fish are just those with the default colours.
 */
const coralGarden = (w, h) => [
  nature.sky(w, h, ['#A5E6E6', '#4FC0DF', '#1C8FD0', blue.main]),
  rays(w, h),
  path(ridge('-20 430, 160 360, 330 420, 560 470, 760 380, 920 330', h), '#1573AE'),
  plants(470, [
    [150, 1.5, 'fan', '#2E8CBF', '#2480B2'],
    [720, 1.6, 'leafy', '#2E8CBF', '#2480B2'],
  ]),
  path(ridge('-20 520, 200 480, 450 540, 700 500, 920 450', h), '#0F5F94'),
  plants(570, [
    [80, 2.8, 'fan', red.soft, red.main, 10],
    [240, 2, 'brain', yellow.soft, yellow.main],
    [370, 1.9, 'tubes', rose.main, rose.deep],
    [520, 2.2, 'fan', '#B58AC9', '#9470AB'],
    [660, 1.9, 'leafy', green.soft, green.main],
    [820, 2.8, 'tubes', yellow.main, yellow.deep, 10],
  ]),
  times(16, (i) =>
    at(
      {
        x: 140 + ((i * 137) % 640),
        y: 150 + ((i * 83) % 260),
        size: 0.6 + (i % 4) * 0.22,
        flip: i % 3 === 0,
      },
      fish(
        [
          {},
          { colour: white, shade: mist, stripe: blue.dark },
          { colour: red.soft, shade: red.main, stripe: cream },
        ][i % 3],
      ),
    ),
  ),
  at({ x: 700, y: 150, size: 1.3 }, bubbles({ n: 7 })),
]

/**
 * The six small fish ride a sine wave. A step of 1.6 radians is close to a quarter turn, so their
 * heights go about 430, 452, 429, 408 and then nearly repeat. The second turtle is smaller,
 * browner and flipped so that it does not look like a copy of the first.
 */
const turtleReef = (w, h) => [
  nature.sky(w, h, ['#BDEFE9', '#5CC9DD', '#2299CF']),
  rays(w, h),
  path(ridge('-20 500, 200 470, 460 520, 700 490, 920 510', h), '#F2DFB8'),
  path(ridge('-20 560, 260 540, 560 566, 920 544', h), '#E3CB9A'),
  plants(560, [
    [110, 2, 'leafy', green.soft, green.main],
    [210, 1.5, 'brain', red.soft, red.main],
    [760, 2, 'fan', rose.main, rose.deep],
    [860, 1.6, 'tubes', yellow.main, yellow.deep],
  ]),
  at({ x: 430, y: 290, size: 2.4, turn: -10 }, turtle()),
  at({ x: 720, y: 420, size: 0.95, turn: 8, flip: true }, turtle({ shell: wood.deep, plates: wood.main })),
  times(6, (i) =>
    at(
      { x: 150 + i * 46, y: 430 + Math.sin(i * 1.6) * 22, size: 0.8 },
      fish({ colour: blue.light, shade: blue.main, stripe: white }),
    ),
  ),
  at({ x: 660, y: 200, size: 1.4 }, bubbles({ n: 7 })),
]

/**
 * Distance is made by size, colour and fade: the far manta is 0.7 in size, half faded and in blues
 * near those of the water, while the near one is 1.5 in its default colours. The seabed comes
 * after the diver, and its plants sit at 600, low enough to stay rooted on it. The bubbles have
 * their own place and do not follow the diver.
 */
const mantaReef = (w, h) => [
  nature.sky(w, h, ['#5CC9DD', '#1C8FD0', blue.deep, blue.night]),
  rays(w, h),
  at(
    { x: 220, y: 150, size: 0.7, turn: -60, fade: 0.5 },
    manta({ colour: '#0A5C93', belly: '#3C8FC2', shade: '#3284B8' }),
  ),
  at({ x: 480, y: 270, size: 1.5, turn: -82 }, manta()),
  at(
    { x: 230, y: 470, size: 1.1, turn: -14 },
    swimmer({ tank: true, suit: { main: yellow.main, deep: yellow.deep }, fins: red }),
  ),
  path(ridge('-20 560, 240 530, 520 576, 760 540, 920 510', h), '#08305A'),
  plants(600, [
    [620, 1.9, 'fan', '#B4607A', '#8A4B6E'],
    [800, 2.1, 'tubes', '#B4607A', '#8A4B6E'],
  ]),
  at({ x: 372, y: 430, size: 1.4 }, bubbles({ n: 8 })),
]

/**
 * The five tentacles start at y 0 and are drawn first, so the bell's scalloped rim hides their
 * tops. Each is the same curve moved 12 to the right. shade colours only the tentacles. The origin
 * lies at the rim, so a turn swings the bell and tentacles around that point.
 */
const jellyfish = (colour, shade) => [
  times(5, (i) =>
    line(`M${-24 + i * 12} 0C${-34 + i * 12} 24 ${-14 + i * 12} 40 ${-24 + i * 12} 66`, shade, 4, 0.8),
  ),
  path(
    'M-40 4C-44 -40 -20 -52 0 -52C20 -52 44 -40 40 4Q30 -4 20 4Q10 -4 0 4Q-10 -4 -20 4Q-30 -4 -40 4Z',
    colour,
    0.92,
  ),
  path('M-28 -8C-28 -32 -14 -42 -2 -42C-14 -32 -18 -18 -18 -6Z', white, 0.45),
]

/**
 * Multiplying i by different numbers and taking remainders scatters place, size and tilt without
 * chance. For i = 1 that gives x 271, y 207, size 1.02 and a turn of 11. Sizes stay between 0.5
 * and 1.54 and turns between -20 and 19. Each third one, from the first, is paler. The swimmer
 * comes last and so passes in front.
 */
const jellies = (w, h) => [
  nature.sky(w, h, ['#A9E8C9', '#4FB8A0', '#2A8C86', '#1C6670']),
  rays(w, h),
  times(15, (i) =>
    at(
      {
        x: 60 + ((i * 211) % 800),
        y: 110 + ((i * 97) % 430),
        size: 0.5 + ((i * 7) % 5) * 0.26,
        turn: -20 + ((i * 31) % 40),
      },
      jellyfish(i % 3 ? '#FFC98F' : '#FFE0B4', '#F2A65A'),
    ),
  ),
  at(
    { x: 440, y: 320, size: 1.55, turn: 8 },
    swimmer({ suit: { main: blue.main, deep: blue.dark }, fins: { main: '#DFA274', deep: '#C78657' } }),
  ),
]

/**
 * Each key is the path of a picture and each value wraps the scene that draws it. The scenes are
 * const arrow functions, so this table has to stay below them: naming one before its line has run
 * would throw. Keys and function names can differ, as with mountain-lake and tentLake. Shared
 * backdrops such as rim, jungle, gorge and deepForest have no entry, because they are only parts
 * of other scenes.
 */
export default {
  'places/sunrise-summit.webp': photo(sunrise),
  'places/smoking-cone.webp': photo(smoking),
  'places/cliff-lookout.webp': photo(lookout),
  'places/light-cave.webp': photo(cave),
  'places/savanna.webp': photo(savanna),
  'places/blue-fire.webp': photo(blueFire),
  'places/green-cape.webp': photo(cape),
  'places/field-valley.webp': photo(patchwork),
  'places/crater-lake.webp': photo(craterLake),
  'places/white-crater.webp': photo(whiteCrater),
  'places/three-lakes.webp': photo(threeLakes),
  'places/mountain-lake.webp': photo(tentLake),
  'places/blue-river.webp': photo(blueRiver),
  'places/jungle-river.webp': photo(jungleRiver),
  'places/jungle-fall.webp': photo(jungleFall),
  'places/twin-falls.webp': photo(twinFalls),
  'places/tall-fall.webp': photo(tallFall),
  'places/curtain-fall.webp': photo(curtainFall),
  'places/pine-forest.webp': photo(pineForest),
  'places/mangrove-walk.webp': photo(mangroves),
  'places/orangutan-forest.webp': photo(orangutans),
  'places/paradise-bird.webp': photo(paradise),
  'places/botanic-garden.webp': photo(garden),
  'places/coral-garden.webp': photo(coralGarden),
  'places/turtle-reef.webp': photo(turtleReef),
  'places/manta-reef.webp': photo(mantaReef),
  'places/jellyfish-lake.webp': photo(jellies),
}
