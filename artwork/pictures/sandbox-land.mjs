// Experiences on foot, on wheels, on horseback and in the air.

import { at, box, glow, line, lit, oval, path, ridge, soft } from '../kit/core.mjs'
import { teaHill } from '../kit/land.mjs'
import * as nature from '../kit/nature.mjs'
import { campfire, mud, paraglider, ropeBridge, stick, telescope, tent } from '../kit/outdoors.mjs'
import {
  blue,
  cream,
  denim,
  green,
  ivory,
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
import { photo, row } from '../kit/photos.mjs'
import { shadow } from '../kit/places.mjs'
import { helmet, horse, quadbike } from '../kit/riding.mjs'
import { bicycle } from '../kit/wheels.mjs'
import { hornbill } from '../kit/wild.mjs'

const sunriseHike = (w, h) => [
  nature.sky(w, h, ['#3D4F95', '#8A6A9E', '#F0957C', '#FFCB85', '#FFE9BE']),
  glow(600, 330, 300, '#FFF0C0', 0.8),
  nature.sun(600, 300, 60, { colour: '#FFC23A', halo: '#FFF3CF' }),
  at({ x: 250, y: 420, size: 1.7 }, nature.volcano({ colour: '#A8789A', shade: '#936789' })),
  at({ x: 800, y: 410, size: 1 }, nature.volcano({ colour: '#C08C9A', shade: '#AC7A90' })),
  [
    [100, 420, 2.6],
    [330, 440, 2.2],
    [560, 424, 2.4],
    [800, 440, 2.8],
  ].map(([x, y, size]) =>
    at({ x, y, size, fade: 0.9 }, nature.cloud({ colour: '#FFF1DC', shade: '#FBD9BE' })),
  ),
  path(ridge('-20 560, 120 520, 260 500, 420 470, 560 476, 700 520, 920 580', h), '#4A3A5E'),
  path(ridge('-20 586, 200 552, 420 520, 560 530, 720 566, 920 620', h), '#3A2E52'),
  at(
    { x: 250, y: 512, size: 1.35 },
    person({
      hair: 'swept',
      skin: 'tan',
      top: red,
      below: denim,
      pack: yellow,
      stance: 'walk',
      arms: ['-31 -112, -28 -84', '40 -116, 52 -96'],
      look: 0.6,
      holding: stick(),
    }),
  ),
  at(
    { x: 450, y: 478, size: 1.35 },
    person({
      hat: 'hijab',
      hatColours: yellow,
      top: green,
      below: denim,
      pack: red,
      pose: 'cheer',
      mood: 'laugh',
    }),
  ),
]

const terraceRide = (w, h) => [
  nature.sky(w, 260, ['#3FA9E0', '#BFE4F6', '#FFF3D6']),
  nature.sun(150, 96, 34),
  at({ x: 690, y: 250, size: 1.6 }, nature.volcano({ colour: '#93C0CF', shade: '#7BABBF' })),
  at({ x: 420, y: 110, size: 1.2 }, nature.cloud()),
  nature.hill('-20 220, 200 180, 460 224, 700 190, 920 214', 320, '#8CB894'),
  nature.terraces(w, 232, 640, { steps: 8, sway: 20, seed: 9 }),
  path(ridge('-20 470, 200 460, 450 476, 700 456, 920 470', h), green.deep),
  path(ridge('-20 482, 200 472, 450 488, 700 468, 920 482', h), sand.deep),
  path(ridge('-20 490, 200 480, 450 496, 700 476, 920 490', h), sand.main),
  path(ridge('-20 566, 200 556, 450 572, 700 556, 920 566', h), green.main),
  at(
    { x: 440, y: 544, size: 1.95 },
    shadow(84),
    bicycle({
      rider: {
        hat: 'cap',
        hatColours: yellow,
        skin: 'tan',
        top: blue,
        below: khaki,
        pack: red,
        mood: 'laugh',
      },
    }),
  ),
  at({ x: 800, y: 470, size: 1.3 }, nature.palm({ height: 200, lean: -24 })),
  at({ x: 60, y: 480, size: 1.1 }, nature.palm({ height: 190, lean: 18 })),
  row(6, 60, 860, (x, i) =>
    at({ x, y: 598, size: 1.4 + (i % 2) * 0.4 }, nature.grass(i % 2 ? green.deep : green.dark)),
  ),
]

const waterfall = (w, h) => [
  path(box(0, 0, w, h), '#CDE6D0'),
  nature.sky(w, 200, ['#9BD8F0', '#E4F4E4']),
  path(ridge('-20 60, 160 40, 330 70, 450 96, 560 70, 740 30, 920 60', h), '#7FA47C'),
  path(ridge('-20 130, 120 110, 260 140, 350 220, 380 520', h), green.deep),
  path(ridge('540 520, 560 210, 650 130, 780 100, 920 124', h), green.deep),
  path('M362 96H540L566 470H336Z', '#BFE6F6'),
  path('M376 96H526L546 470H356Z', '#E4F5FC'),
  [392, 424, 470, 506].map((x, i) =>
    line(`M${x} 104L${x + (x - 451) * 0.14} ${440 - (i % 2) * 60}`, white, 13),
  ),
  path(ridge('-20 260, 100 240, 220 290, 300 400, 340 520', h), green.dark),
  path(ridge('570 520, 620 380, 700 290, 800 240, 920 250', h), green.dark),
  nature.sea(w, 460, h, { colours: ['#A9E3EC', '#4FC0DF', '#2B9CC8'], glints: 22 }),
  path(oval(450, 470, 170, 22), white, 0.9),
  path(oval(370, 462, 60, 22), white),
  path(oval(530, 464, 64, 22), white),
  path(oval(450, 456, 70, 26), white),
  [
    [210, 520, 2.2],
    [700, 530, 2.5],
    [640, 500, 1.2],
  ].map(([x, y, size]) => at({ x, y, size }, nature.rock({ colour: '#8FA08A', shade: '#6F8270' }))),
  at(
    { x: 216, y: 466, size: 1.25 },
    person({
      hair: 'long',
      skin: 'warm',
      top: yellow,
      bottom: 'shorts',
      below: denim,
      pack: red,
      pose: 'cheer',
      mood: 'laugh',
    }),
  ),
  at({ x: 40, y: 620, size: 2.3 }, nature.leaves()),
  at({ x: 870, y: 620, size: 2.4 }, nature.leaves({ colours: [green.deep, green.dark, green.night] })),
  at({ x: 890, y: -10, size: 1.8, turn: 200 }, nature.leaves({ n: 4 })),
]

const trunk = (x, wide, colour, shade) =>
  lit(
    `M${x - wide} 620C${x - wide * 0.6} 400 ${x - wide * 0.7} 200 ${x - wide * 0.6} -20H${x + wide * 0.6}C${x + wide * 0.7} 200 ${x + wide * 0.6} 400 ${x + wide} 620Z`,
    colour,
    shade,
    wide * 0.3,
  )

const canopy = (w, h) => [
  nature.sky(w, h, ['#D9F0DC', '#B9DDB8', '#8FBF95']),
  glow(200, 60, 340, '#FFFBE0', 0.9),
  [330, 470, 640].map((x) => trunk(x, 18, '#93BD98', '#86B08C')),
  row(6, 40, 880, (x, i) => lit(oval(x, 120 - (i % 2) * 44, 104, 66), '#86B58A', '#78A87E', 14)),
  row(7, 0, 900, (x, i) =>
    at({ x, y: 620, size: 3 + (i % 2) }, nature.bush({ colour: '#6E9F72', shade: '#5F9066' })),
  ),
  trunk(90, 54, wood.main, wood.deep),
  trunk(820, 58, wood.main, wood.deep),
  at({ x: 116, y: 400 }, [
    at(
      { x: 334, y: 58, size: 1.5 },
      person({
        hat: 'cap',
        hatColours: red,
        skin: 'light',
        top: yellow,
        below: khaki,
        pack: blue,
        arms: ['-50 -122, -66 -88', '50 -122, 66 -88'],
        mood: 'laugh',
      }),
    ),
    ropeBridge(680, { sag: 70, rail: 96 }),
  ]),
  at({ x: 690, y: 196, size: 1.35, flip: true }, hornbill()),
  line('M860 210C800 190 740 200 640 196', wood.deep, 14),
  [
    [40, 130, 20, 2],
    [170, 70, 60, 1.6],
    [880, 110, -40, 2],
    [760, 40, -70, 1.5],
    [20, 620, 20, 2.4],
    [880, 630, -10, 2.4],
  ].map(([x, y, turn, size], i) =>
    at(
      { x, y, turn, size },
      nature.leaves({ colours: i % 2 ? [green.deep, green.dark, green.night] : undefined }),
    ),
  ),
]

const surfGallop = (w, h) => [
  nature.sky(w, 330, ['#6A5A9E', '#D98189', '#FFB987', '#FFE3A6']),
  nature.sun(660, 270, 56, { colour: '#FFD264', halo: '#FFEFC0' }),
  nature.hill('-20 300, 140 262, 300 296, 460 318', 330, '#9A6F8E'),
  nature.sea(w, 318, 470, { colours: ['#F4B08E', '#C98AA0'], glint: '#FFE9BE', glints: 24 }),
  nature.beach('-20 440, 200 424, 460 446, 700 420, 920 436', h, { colour: '#F5D2A8' }),
  path(ridge('-20 500, 260 484, 560 506, 920 490', h), '#EBC193'),
  at(
    { x: 470, y: 556, size: 2.05 },
    path(oval(0, 0, 92, 9), '#7A4E66', 0.3),
    horse({
      coat: '#8C5636',
      shade: '#6C3F28',
      rider: at(
        { x: 8, y: -42, size: 0.8 },
        person({
          hair: 'long',
          skin: 'tan',
          top: ivory,
          below: denim,
          look: -0.8,
          mood: 'laugh',
          arms: ['-34 -118, -44 -106', '28 -116, -20 -104'],
          legs: ['-24 -50, -18 -24', '-16 -50, -8 -24'],
        }),
      ),
    }),
  ),
  at(
    { x: 860, y: 560, size: 1.7 },
    nature.palm({ height: 250, lean: -46, colour: '#6A7A4E', shade: '#54643F' }),
  ),
]

const starCamp = (w, h) => [
  nature.sky(w, 470, ['#0B143A', '#1D2C5A', '#3B4A8A', '#7A6AA6']),
  path('M80 -20C260 120 420 220 640 300L760 470H940V300C760 240 560 120 420 -20Z', '#8C8AD0', 0.18),
  path('M180 -20C340 120 480 200 700 290L820 400L920 420V330C760 260 520 120 360 -20Z', '#C9C2EE', 0.16),
  nature.stars(w, 380, 170, 11),
  row(8, 240, 780, (x, i) => path(oval(x, 60 + i * 34 + (i % 3) * 14, 3), cream)),
  at({ x: 190, y: 460, size: 1.9 }, nature.volcano({ colour: '#2F3E7A', shade: '#26336A' })),
  path(ridge('-20 430, 200 400, 460 436, 700 404, 920 430', h), '#1F2C5C'),
  path(ridge('-20 490, 240 470, 520 486, 920 466', h), '#18224A'),
  glow(330, 450, 230, '#FFC766', 0.5),
  at({ x: 330, y: 520, size: 1.75 }, tent()),
  at({ x: 560, y: 556, size: 0.9 }, campfire()),
  at({ x: 730, y: 536, size: 1.35 }, telescope()),
  at(
    { x: 640, y: 530, size: 1.2 },
    person({
      hair: 'bob',
      skin: 'light',
      top: red,
      below: denim,
      arms: ['-31 -112, -28 -84', '44 -118, 62 -108'],
      look: 0.7,
      mood: 'wonder',
    }),
  ),
  row(7, 20, 880, (x, i) =>
    i > 1 && i < 6
      ? ''
      : at(
          { x, y: 480, size: 1.2 + (i % 2) * 0.5 },
          nature.tree({ colour: '#16234C', shade: '#111B3E', trunk: '#111B3E' }),
        ),
  ),
]

const jungleDrive = (w, h) => [
  nature.sky(w, 330, ['#BFE6D8', '#EAF6E4']),
  row(7, 0, 900, (x, i) =>
    at(
      { x, y: 330, size: 3 + (i % 2) * 0.5 },
      nature.tree({ colour: i % 2 ? '#86A878' : '#769A6C', shade: '#6A8C62', trunk: '#7A7A5C' }),
    ),
  ),
  path(ridge('-20 320, 300 300, 620 312, 920 300', h), green.main),
  path('M400 310H500C560 400 720 500 860 620H40C180 500 340 400 400 310Z', '#B98A60'),
  path('M430 310H470C480 400 520 500 560 620H340C380 500 420 400 430 310Z', '#A5774F'),
  [
    [40, 420, 2.2],
    [860, 420, 2.3],
    [150, 360, 1.3],
    [760, 356, 1.3],
  ].map(([x, y, size]) => at({ x, y, size }, nature.bush({ colour: green.deep, shade: green.dark }))),
  at(
    { x: 640, y: 400, size: 1 },
    quadbike({
      colour: blue,
      rider: at(
        { y: -6, size: 0.86 },
        person({
          stance: 'bench',
          top: green,
          arms: ['-44 -116, -38 -90', '44 -116, 38 -90'],
          wearing: helmet({ colour: white, shade: mist }),
        }),
      ),
    }),
  ),
  at({ x: 400, y: 560, size: 2.5 }, [
    mud(),
    quadbike({
      rider: at(
        { y: -6, size: 0.86 },
        person({
          stance: 'bench',
          skin: 'tan',
          top: yellow,
          mood: 'laugh',
          arms: ['-44 -116, -38 -90', '44 -116, 38 -90'],
          wearing: helmet({ colour: red.main, shade: red.deep }),
        }),
      ),
    }),
  ]),
  at({ x: 20, y: 630, size: 2.4 }, nature.leaves()),
  at({ x: 890, y: 630, size: 2.4 }, nature.leaves({ colours: [green.deep, green.dark, green.night] })),
]

const gliding = (w, h) => [
  nature.sky(w, 420, ['#1C8FD0', '#7CC8EE', '#D9F0FB']),
  nature.sun(70, 64, 32),
  at({ x: 800, y: 120, size: 1.3 }, nature.cloud()),
  at({ x: 150, y: 300, size: 1.1 }, nature.cloud()),
  nature.sea(w, 380, h, { colours: ['#4FB3DA', '#1C8FD0', '#0F7ABC'], glints: 30 }),
  path('M920 330C780 350 700 400 640 470C590 530 500 560 420 620H920Z', '#FBE6C2'),
  path('M920 320C800 350 730 404 676 476C630 534 560 570 500 620H920Z', green.main),
  path('M920 380C830 400 780 450 740 510C700 560 660 590 620 620H920Z', green.deep),
  row(5, 760, 890, (x, i) =>
    at({ x, y: 470 + ((i * 37) % 90), size: 0.5 }, nature.palm({ height: 90, lean: 12 })),
  ),
  at(
    { x: 660, y: 300, size: 0.62 },
    paraglider({ colours: [blue.dark, blue.light, white], pilot: { top: green } }),
  ),
  at(
    { x: 370, y: 420, size: 1.62, turn: -6 },
    paraglider({
      pilot: {
        skin: 'tan',
        top: yellow,
        below: denim,
        mood: 'laugh',
        wearing: helmet({ colour: white, shade: mist }),
      },
    }),
  ),
]

const teaPicking = (w, h) => [
  nature.sky(w, 300, ['#8CCFF2', '#E4F4FB', '#FFF3D6']),
  nature.sun(720, 100, 34),
  at({ x: 260, y: 290, size: 1.5 }, nature.volcano({ colour: '#A5CBD3', shade: '#8FBAC6' })),
  nature.hill('-20 260, 200 220, 460 264, 700 226, 920 256', 400, '#9CC3A0'),
  teaHill('-40 300, 200 290, 500 320, 940 280', 600, { size: 12, rows: 7, colour: '#9CB35B' }),
  at({ x: 430, y: 600, size: 2.2 }, [
    lit(soft('-50 -150, -20 -160, 20 -160, 50 -150, 44 -90, 0 -80, -44 -90'), wood.light, wood.main, 5),
    person({
      hat: 'caping',
      hatColours: sand,
      hair: 'long',
      skin: 'tan',
      top: rose,
      below: denim,
      arms: ['-42 -110, -60 -92', '42 -112, 62 -104'],
      mood: 'laugh',
    }),
    at({ x: 66, y: -110, size: 0.3, turn: 20 }, nature.leaves({ n: 3, spread: 60 })),
    [-1, 1].map((side) => line(`M${side * 15} -146Q${side * 20} -130 ${side * 17} -100`, wood.deep, 5)),
  ]),
  teaHill('-40 470, 240 452, 520 474, 940 440', h + 60, { size: 30, rows: 6 }),
]

export default {
  'experiences/sunrise-hike.webp': photo(sunriseHike),
  'experiences/rice-terrace-cycling.webp': photo(terraceRide),
  'experiences/waterfall-trek.webp': photo(waterfall),
  'experiences/jungle-canopy.webp': photo(canopy),
  'experiences/beach-horse-riding.webp': photo(surfGallop),
  'experiences/stargazing-camp.webp': photo(starCamp),
  'experiences/atv-ride.webp': photo(jungleDrive),
  'experiences/paragliding.webp': photo(gliding),
  'experiences/tea-plantation.webp': photo(teaPicking),
}
