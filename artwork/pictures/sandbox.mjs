// Photographs of the stand-in server's places and people: pixels, not points, so they are drawn at scale 1.

import { at, box, glow, line, lit, oval, path, ridge, soft, times } from '../kit/core.mjs'
import { knoll, scree, teaHill } from '../kit/land.mjs'
import { batakHouse, cableBridge, candi, domeChurch, islet, monument, seaMosque } from '../kit/landmarks.mjs'
import * as nature from '../kit/nature.mjs'
import { phinisi, turtle } from '../kit/ocean.mjs'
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
import { person } from '../kit/people.mjs'
import { photo, row } from '../kit/photos.mjs'
import { joglo, jukung, meru, parasol, shadow, towers } from '../kit/places.mjs'
import { horse } from '../kit/riding.mjs'
import { becak, bicycle } from '../kit/wheels.mjs'
import { komodo } from '../kit/wild.mjs'

const lakeTemple = (w, h) => [
  nature.sky(w, 330, ['#5AB4E4', '#BFE4F6', '#FFEBC8']),
  nature.sun(170, 130, 38),
  at({ x: 640, y: 120, size: 1.6 }, nature.cloud()),
  at({ x: 380, y: 180, size: 1 }, nature.cloud()),
  at({ x: 300, y: 330, size: 2.3 }, nature.volcano({ colour: '#9DC9DD', shade: '#83B6CF' })),
  nature.hill('-20 300, 180 262, 420 306, 660 250, 920 290', 350, '#7FAE93'),
  nature.hill('-20 322, 240 304, 520 326, 760 296, 920 312', 350, '#5E9477'),
  nature.sea(w, 336, h, { colours: ['#A9DDF0', '#5BB5DC', '#2B93C6'], glints: 34 }),
  at(
    { x: 566, y: 436, fade: 0.22 },
    at({ size: 1 }, `<g transform="scale(2 -0.9)">${meru().flat(9).join('')}</g>`),
  ),
  path(ridge('420 452, 470 424, 600 416, 760 424, 830 452', 462), green.deep),
  path(ridge('400 462, 480 440, 620 434, 770 442, 850 462', 464), green.main),
  at({ x: 712, y: 436, size: 1.25 }, meru({ tiers: 3 })),
  at({ x: 566, y: 438, size: 2 }, meru({ tiers: 5 })),
  at({ x: 470, y: 446, size: 0.9 }, nature.bush()),
  at({ x: 660, y: 446, size: 1 }, nature.bush({ colour: green.deep, shade: green.dark })),
  at({ x: 782, y: 448, size: 0.8 }, nature.bush()),
  at({ x: 210, y: 470, size: 1.2 }, jukung({ sail: false })),
  nature.hill('-20 560, 160 540, 420 572, 700 562, 920 540', h, green.deep),
  at({ x: 60, y: 620, size: 2 }, nature.leaves()),
  at({ x: 850, y: 622, size: 1.9 }, nature.leaves({ colours: [green.deep, green.dark, green.night] })),
  times(5, (i) =>
    at(
      { x: 300 + i * 84, y: 578 + (i % 2) * 8, size: 1.1 },
      nature.flower({ colour: i % 2 ? white : '#F9B9B0' }),
    ),
  ),
]

const whiteBeach = (w, h) => [
  nature.sky(w, 270, 'day'),
  nature.sun(150, 96, 36),
  at({ x: 420, y: 120, size: 1.5 }, nature.cloud()),
  at({ x: 760, y: 90, size: 1.1 }, nature.cloud()),
  nature.hill('520 262, 620 214, 720 190, 820 206, 920 180', 276, '#79AE95'),
  nature.hill('640 268, 740 236, 920 216', 276, '#5E9477'),
  nature.sea(w, 262, 470, { colours: ['#1C8FD0', '#4FC0DF', '#A5E6E6'], glints: 36 }),
  at({ x: 330, y: 326, size: 1.15 }, jukung()),
  at({ x: 560, y: 296, size: 0.6 }, jukung({ sail: [white, blue.light] })),
  nature.beach('-20 452, 200 410, 460 432, 700 396, 920 420', h, { colour: '#FBE6C2' }),
  at({ x: 610, y: 520, size: 1.5 }, shadow(60), parasol({ colours: [red.main, cream, red.deep] })),
  at(
    { x: 690, y: 548, size: 1 },
    path(box(-70, -14, 130, 16, 8), blue.main),
    path('M-70 -12L-104 -54L-92 -60L-52 -12Z', blue.deep),
  ),
  at({ x: 128, y: 560, size: 1.6 }, shadow(50), nature.palm({ height: 260, lean: 46 })),
  at({ x: 50, y: 580, size: 1.4 }, nature.palm({ height: 200, lean: 20 })),
  at({ x: 860, y: 630, size: 2 }, nature.leaves()),
]

const stoneTemple = (w, h) => [
  nature.sky(w, 440, ['#F29C74', '#FFC98F', '#FFE9BE', '#FFF6DF']),
  nature.sun(450, 170, 62, { colour: '#FFC23A' }),
  at({ x: 160, y: 400, size: 1.9 }, nature.volcano({ colour: '#E3A88F', shade: '#D39582' })),
  nature.hill('-20 386, 160 360, 420 392, 700 356, 920 384', 480, '#B9B58A'),
  nature.hill('-20 470, 200 446, 460 456, 700 444, 920 470', h, green.deep),
  at({ x: 450, y: 506, size: 1.72 }, candi()),
  nature.hill('-20 524, 200 498, 450 512, 700 498, 920 520', h, green.main),
  [
    [60, 540, 1.3, 20],
    [838, 534, 1.4, -26],
    [762, 520, 0.9, -10],
  ].map(([x, y, size, lean]) => at({ x, y, size }, nature.palm({ height: 170, lean }))),
  row(7, 160, 740, (x, i) =>
    at({ x, y: 560 + (i % 2) * 12, size: 1 }, nature.bush({ colour: green.deep, shade: green.dark })),
  ),
]

const jakarta = (w, h) => [
  nature.sky(w, 500, ['#101C4A', '#2B3A7C', '#7A5A96', '#F0A08A']),
  nature.stars(w, 200, 50, 4),
  at(
    { x: -20, y: 470 },
    towers(940, {
      colour: '#47508F',
      shade: '#3D4682',
      window: '#FFD58A',
      heights: [150, 210, 130, 260, 180, 230, 140, 280, 200, 250, 160, 220],
    }),
  ),
  at(
    { x: -20, y: 480 },
    towers(940, {
      colour: '#27316B',
      shade: '#202A5E',
      heights: [220, 120, 290, 170, 90, 60, 70, 150, 310, 190, 260],
    }),
  ),
  glow(450, 250, 220, '#FFC766', 0.35),
  path(ridge('-20 470, 450 452, 920 470', h), '#16214F'),
  at({ x: 450, y: 490, size: 1.42 }, monument({ colour: '#FFF6E2', shade: '#D8C9D8' })),
  row(12, 20, 880, (x, i) =>
    Math.abs(x - 450) < 80
      ? ''
      : at(
          { x, y: 500, size: 0.62 + (i % 3) * 0.1 },
          nature.tree({ colour: '#2F5A57', shade: '#24474F', trunk: '#1B2750' }),
        ),
  ),
  path(box(0, 500, w, 100), '#1B2450'),
  [528, 556, 584].map((y, i) => [
    line(`M-10 ${y}H910`, i % 2 ? '#FFE3A0' : '#E8655A', 5, 0.9, `${60 + i * 30} ${90 + i * 40}`),
  ]),
]

const teaHills = (w, h) => [
  nature.sky(w, 320, 'morning'),
  nature.sun(170, 110, 36),
  at({ x: 420, y: 110, size: 1.3 }, nature.cloud()),
  at({ x: 700, y: 300, size: 2.2 }, nature.volcano({ colour: '#93C0CF', shade: '#7BABBF' })),
  nature.hill('-20 280, 200 240, 460 290, 700 260, 920 300', 420, '#8CB894'),
  teaHill('-40 330, 150 280, 380 320, 560 360, 700 400', 470, { size: 11, rows: 9 }),
  teaHill('300 420, 480 350, 700 300, 940 320', h, { size: 14, rows: 9, colour: '#9CB35B' }),
  at({ x: 640, y: 326, size: 0.9 }, joglo({ roof: red.main, shade: red.deep })),
  at({ x: 742, y: 318, size: 0.9 }, nature.tree()),
  teaHill('-40 420, 140 400, 360 460, 620 540, 940 600', h + 60, { size: 24, rows: 8 }),
]

const smokingCrater = (w, h) => [
  nature.sky(w, 400, ['#4C6FB0', '#9DB4DA', '#F7C9A8', '#FFE6B8']),
  nature.sun(210, 250, 40, { colour: '#FFD264' }),
  at({ x: 590, y: 380, size: 2.3 }, nature.volcano({ colour: '#8093BE', shade: '#6A7DAB', smoke: true })),
  path(ridge('-20 350, 120 330, 300 356, 460 340, 640 366, 920 336', 460), '#8E86A8'),
  path(oval(180, 420, 320, 30), '#F4DCCB'),
  path(oval(700, 428, 320, 26), '#F4DCCB'),
  scree(
    '80 440, 170 392, 240 330, 300 318, 352 334, 400 322, 452 336, 520 390, 640 446',
    470,
    '#A58A7C',
    '#7F685F',
    { n: 12 },
  ),
  path(
    'M244 334C270 320 300 346 340 338C376 346 410 330 450 338C430 358 380 366 340 364C300 364 262 356 244 334Z',
    '#5F4B4C',
  ),
  [
    [348, 318, 36, 26],
    [376, 278, 46, 32],
    [350, 232, 54, 36],
    [392, 190, 62, 36],
  ].map(([x, y, rx, ry], i) => path(oval(x, y, rx, ry), '#FFF6EA', 0.92 - i * 0.16)),
  path(ridge('-20 452, 200 438, 460 452, 700 436, 920 456', h), '#D9BC9A'),
  path(ridge('-20 500, 260 486, 560 506, 920 484', h), '#CBA988'),
  at({ x: 640, y: 540, size: 0.78 }, horse({ rider: '' })),
  scree('-20 540, 120 556, 260 590, 380 640', h, '#6F8A5A', '#4F6C3C', { n: 6 }),
  at({ x: 70, y: 570, size: 1.6 }, nature.grass(green.dark)),
  at({ x: 150, y: 590, size: 1.3 }, nature.grass(green.deep)),
]

const greenBay = (w, h) => [
  nature.sky(w, 210, 'day'),
  at({ x: 180, y: 120, size: 1.4 }, nature.cloud()),
  at({ x: 690, y: 92, size: 1 }, nature.cloud()),
  nature.hill('-20 190, 140 150, 320 186, 480 170, 660 188, 800 150, 920 170', 230, '#8DBFA8'),
  nature.sea(w, 204, h, { colours: ['#1C8FD0', '#2FB4D6', '#7FE0DC'], glints: 26 }),
  path(
    soft('250 330, 420 290, 560 300, 690 350, 720 440, 640 520, 460 540, 300 500, 220 420'),
    '#A5EDE4',
    0.8,
  ),
  path(
    'M530 322C640 300 690 240 900 180V600H650C720 550 770 480 700 412C660 372 590 352 530 322Z',
    '#FBE6C2',
  ),
  path(
    'M566 316C660 300 710 240 900 180V600H730C790 540 820 470 744 400C700 362 620 342 566 316Z',
    green.main,
  ),
  path(
    'M640 300C720 280 760 240 900 210V600H820C850 530 870 460 790 386C750 350 690 330 640 300Z',
    green.soft,
  ),
  at({ x: 360, y: 380, size: 1.2 }, jukung()),
  at({ x: 500, y: 452, size: 0.9 }, jukung({ sail: [white, blue.light], trim: red.main })),
  at({ x: 300, y: 262, size: 0.6 }, jukung({ sail: [red.soft, cream] })),
  nature.hill('-40 420, 60 430, 160 486, 240 560, 300 640', h, green.dark),
  nature.hill('-40 470, 50 470, 130 520, 200 600, 240 660', h, green.deep),
  at({ x: 90, y: 520, size: 1.5 }, nature.palm({ height: 210, lean: 44 })),
  at({ x: 770, y: 440, size: 0.9 }, nature.palm({ height: 130, lean: -24 })),
  at({ x: 822, y: 500, size: 1.1 }, nature.palm({ height: 130, lean: -20 })),
]

const dragonIslands = (w, h) => [
  nature.sky(w, 240, ['#3FA9E0', '#9FD6F2', '#FFF0D2']),
  nature.sun(120, 100, 34),
  at({ x: 600, y: 110, size: 1.2 }, nature.cloud()),
  nature.sea(w, 214, h, { colours: ['#2F9FD3', '#1C8FD0', '#4FC0DF'], glints: 26 }),
  nature.hill('-20 226, 80 190, 180 216, 260 232', 236, '#B9B985'),
  nature.hill('620 232, 720 186, 820 210, 920 176', 238, '#B9B985'),
  path(oval(480, 400, 420, 62), '#7FE0DC', 0.9),
  path(
    soft('130 396, 240 372, 420 366, 620 372, 800 392, 740 410, 640 392, 560 416, 440 396, 330 418, 230 396'),
    '#FBE6C2',
  ),
  [
    [620, 374, 150, 130],
    [300, 376, 150, 150],
    [730, 388, 100, 84],
    [460, 380, 170, 190],
    [190, 390, 90, 80],
  ].map(([x, y, half, high]) => at({ x, y }, knoll(half, high, { colour: '#A9B565', shade: '#879A4E' }))),
  nature.hill('-20 440, 140 452, 320 490, 520 484, 700 510, 920 470', h, '#A9A05A'),
  nature.hill('-20 520, 200 500, 460 530, 920 510', h, '#8F8A4C'),
  at({ x: 440, y: 560, size: 1.5 }, shadow(150), komodo()),
  [
    [60, 566, 1.6],
    [760, 574, 1.8],
    [840, 550, 1.3],
  ].map(([x, y, size]) => at({ x, y, size }, nature.grass('#6C6B3A'))),
]

const lagoon = (w, h) => [
  nature.sky(w, 180, ['#3FA9E0', '#A9DBF5', '#EAF7FC']),
  at({ x: 240, y: 110, size: 1.3 }, nature.cloud()),
  at({ x: 640, y: 84, size: 1 }, nature.cloud()),
  nature.hill('-20 168, 160 140, 340 166, 560 146, 920 160', 190, '#9FCBBF'),
  nature.sea(w, 172, h, { colours: ['#1C8FD0', '#27B5CF', '#7FE8DA'], glints: 20 }),
  path(soft('180 340, 400 300, 640 330, 720 430, 560 520, 300 510, 160 430'), '#A9F2E2', 0.75),
  [
    [120, 232, 0.9],
    [300, 214, 0.7],
    [500, 226, 1],
    [700, 216, 0.8],
    [830, 250, 1.2],
    [220, 306, 1.5],
    [640, 318, 1.7],
    [60, 420, 2.1],
    [850, 450, 2.3],
  ].map(([x, y, size], i) => at({ x, y, size, flip: i % 3 === 1 }, islet())),
  at(
    { x: 430, y: 420, size: 1.25 },
    path(oval(0, 9, 70, 8), '#0B6F94', 0.3),
    jukung({ sail: false, hull: red.main, trim: yellow.main }),
  ),
  at(
    { x: 414, y: 414, size: 0.5 },
    person({ stance: 'bench', top: yellow, pose: 'cheer', hat: 'straw', hair: 'bald', hatColours: sand }),
  ),
  at({ x: 300, y: 540, size: 0.6, turn: -12 }, turtle()),
]

const bigLake = (w, h) => [
  nature.sky(w, 300, 'morning'),
  nature.sun(150, 96, 32),
  at({ x: 380, y: 120, size: 1.3 }, nature.cloud()),
  nature.hill('-20 250, 140 190, 300 236, 460 178, 640 230, 800 170, 920 210', 320, '#8FB9C6'),
  nature.hill('-20 280, 200 240, 420 282, 620 244, 920 276', 330, '#7BA98F'),
  nature.sea(w, 296, 480, { colours: ['#8FD3EE', blue.light, '#2B93C6'], glints: 26 }),
  nature.hill('250 338, 360 300, 460 290, 560 312, 640 338', 340, green.deep),
  nature.hill('-20 430, 200 412, 480 440, 700 416, 920 430', h, green.main),
  at({ x: 330, y: 490, size: 1.5 }, shadow(90), batakHouse()),
  at(
    { x: 660, y: 516, size: 1.8 },
    shadow(90),
    batakHouse({ roof: brick.deep, shade: brick.dark, wall: red.dark }),
  ),
  at({ x: 90, y: 500, size: 1.5 }, nature.tree()),
  nature.hill('-20 556, 240 540, 500 560, 920 546', h, green.deep),
  at({ x: 40, y: 630, size: 1.8 }, nature.leaves()),
  at(
    { x: 480, y: 560, size: 1 },
    person({
      hair: 'bun',
      top: red,
      bottom: 'sarong',
      below: denim,
      skin: 'warm',
      pose: 'wave',
      mood: 'laugh',
    }),
  ),
]

const shopfront = (x, wide, high, wall, shade, roof, awning) => [
  lit(box(x, 470 - high, wide, high), wall, shade, 8),
  path(box(x - 8, 462 - high, wide + 16, 16, 3), roof),
  row(3, x + wide * 0.2, x + wide * 0.8, (mid) => [
    path(box(mid - 15, 500 - high, 30, 50, 15), wood.deep),
    path(box(mid - 11, 505 - high, 10, 42, 5), blue.soft),
    path(box(mid + 1, 505 - high, 10, 42, 5), blue.soft),
  ]),
  path(box(x + 14, 394, wide - 28, 76), '#6B4630'),
  path(box(x + 24, 404, wide - 48, 66), yellow.soft, 0.6),
  times(Math.round(wide / 24), (i) =>
    path(
      `M${x + (i * wide) / Math.round(wide / 24)} 366h${wide / Math.round(wide / 24)}v22a12 10 0 0 1 ${-wide / Math.round(wide / 24)} 0Z`,
      i % 2 ? cream : awning,
    ),
  ),
]

const streetLamp = () => [
  lit(box(-5, -250, 10, 250, 3), green.night, '#24382A', 3),
  line('M-34 -240Q0 -262 34 -240', green.night, 6),
  [-34, 34].map((x) => [
    glow(x, -222, 40, yellow.soft, 0.5),
    path(`M${x - 12} -236h24l-5 26h-14Z`, '#FFEBB0'),
    path(box(x - 14, -240, 28, 6, 3), green.night),
  ]),
  path(box(-13, -14, 26, 14, 3), green.night),
]

const oldStreet = (w, _h) => [
  nature.sky(w, 470, ['#5AB4E4', '#BFE4F6', '#FFEBC8']),
  at({ x: 470, y: 130, size: 1.2 }, nature.cloud()),
  at({ x: 450, y: 400, size: 1.2 }, nature.volcano({ colour: '#9DC9DD', shade: '#83B6CF' })),
  nature.hill('300 420, 400 396, 520 408, 620 400', 470, green.soft),
  at({ x: 470, y: 470, size: 1.2 }, [
    lit('M-14 0L-9 -150H9L14 0Z', white, mist, 4),
    path('M-9 -150L0 -196L9 -150Z', yellow.main),
    path(box(-22, -40, 44, 8, 2), yellow.main),
    lit(box(-30, -20, 60, 20, 3), white, mist, 4),
  ]),
  shopfront(-30, 200, 300, sand.pale, sand.main, brick.main, green.main),
  shopfront(176, 170, 240, '#F7D6C4', '#EBBFA8', brick.deep, red.main),
  shopfront(560, 180, 250, '#D6E8EF', '#BCD6E2', brick.main, blue.main),
  shopfront(746, 190, 310, yellow.pale, yellow.soft, brick.deep, red.main),
  path(box(0, 468, w, 132), '#C9BDB4'),
  path(box(0, 468, w, 12), stone.light),
  times(7, (i) => path(box(-10 + i * 140, 574, 80, 8, 4), white, 0.8)),
  at({ x: 120, y: 486, size: 1.2 }, streetLamp()),
  at({ x: 780, y: 486, size: 1.2 }, streetLamp()),
  at(
    { x: 300, y: 556, size: 1.4 },
    shadow(120),
    becak({
      driver: { hat: 'caping', hatColours: sand, skin: 'tan', top: blue, below: khaki },
      guest: { hair: 'long', top: yellow, below: denim, mood: 'laugh' },
    }),
  ),
]

const riceSteps = (w, _h) => [
  nature.sky(w, 260, ['#3FA9E0', '#BFE4F6', '#FFF3D6']),
  nature.sun(600, 84, 34),
  at({ x: 180, y: 110, size: 1.3 }, nature.cloud()),
  nature.hill('-20 190, 160 150, 380 200, 620 150, 920 190', 300, '#8CB894'),
  row(9, 30, 870, (x, i) =>
    at(
      { x, y: 216 + (i % 3) * 8, size: 0.62 + (i % 2) * 0.12 },
      nature.palm({ height: 130, lean: i % 2 ? 18 : -16 }),
    ),
  ),
  nature.terraces(w, 214, 760, { steps: 10, sway: 24 }),
  at(
    { x: 610, y: 380, size: 1.3 },
    joglo({ roof: '#B98652', shade: '#96683F', wall: wood.light, wallShade: wood.main }),
  ),
  at(
    { x: 260, y: 520, size: 1.1 },
    shadow(40),
    person({
      hat: 'caping',
      hatColours: sand,
      skin: 'tan',
      top: blue,
      below: khaki,
      pose: 'hips',
      mood: 'laugh',
    }),
  ),
  at({ x: 810, y: 560, size: 1.7 }, nature.palm({ height: 250, lean: -36 })),
  at({ x: 30, y: 640, size: 2 }, nature.leaves()),
]

const oldChurch = (w, h) => [
  nature.sky(w, 470, 'day'),
  at({ x: 160, y: 130, size: 1.4 }, nature.cloud()),
  at({ x: 760, y: 100, size: 1.1 }, nature.cloud()),
  [
    [-30, 190, 190, '#E9C9A6', '#D9B28A'],
    [740, 190, 210, '#D8E4DA', '#BFD0C3'],
  ].map(([x, wide, high, wall, shade]) => [
    path(
      `M${x - 14} ${460 - high}L${x + 30} ${400 - high}H${x + wide - 30}L${x + wide + 14} ${460 - high}Z`,
      brick.main,
    ),
    lit(box(x, 456 - high, wide, high + 20), wall, shade, 8),
    [0, 1].map((level) =>
      row(3, x + 36, x + wide - 36, (mid) => [
        path(box(mid - 13, 480 - high + level * 90, 26, 54, 13), white),
        path(box(mid - 9, 484 - high + level * 90, 18, 46, 9), '#6F8FA6'),
      ]),
    ),
  ]),
  row(5, 90, 810, (x) => (Math.abs(x - 450) < 60 ? '' : at({ x, y: 470, size: 1.5 }, nature.tree()))),
  path(ridge('-20 462, 450 452, 920 462', h), '#D8CBBB'),
  at({ x: 450, y: 476, size: 2.06 }, domeChurch()),
  path(ridge('-20 520, 450 508, 920 520', h), '#C9B9A6'),
  at(
    { x: 130, y: 568, size: 1.2 },
    shadow(80),
    bicycle({ rider: { hair: 'bob', skin: 'light', top: yellow, below: denim } }),
  ),
  at(
    { x: 750, y: 566, size: 1.05 },
    shadow(40),
    person({ hat: 'peci', hatColours: [ink, ink], skin: 'tan', top: green, below: khaki, pose: 'wave' }),
  ),
]

const straitBridge = (w, h) => [
  nature.sky(w, 400, ['#2B93D1', '#8CCFF2', '#FFE9C4']),
  nature.sun(150, 120, 38),
  at({ x: 430, y: 110, size: 1.2 }, nature.cloud()),
  at({ x: 780, y: 170, size: 1 }, nature.cloud()),
  at(
    { x: 560, y: 392 },
    towers(380, {
      colour: '#8FB5CE',
      shade: '#7FA8C4',
      window: '#CFE4F0',
      heights: [60, 90, 120, 80, 140, 70, 100, 60],
    }),
  ),
  nature.hill('-20 380, 160 366, 340 384, 560 388, 920 376', 410, '#86B597'),
  nature.sea(w, 388, h, { colours: [blue.light, '#1C8FD0', blue.main], glints: 34 }),
  at({ x: -60, y: 372 }, cableBridge(1020, { high: 230 })),
  [
    [120, red.main],
    [390, yellow.main],
    [560, white],
    [800, blue.dark],
  ].map(([x, colour]) =>
    at(
      { x, y: 364 },
      path(box(-22, -16, 44, 14, 5), colour),
      path(box(-12, -26, 24, 14, 5), colour),
      path(oval(-12, -2, 5), ink),
      path(oval(12, -2, 5), ink),
    ),
  ),
  at({ x: 450, y: 532, size: 1.3 }, jukung({ hull: red.main, trim: white, sail: [white, yellow.main] })),
  at({ x: 190, y: 510, size: 0.8 }, jukung()),
]

const eveningMosque = (w, h) => [
  nature.sky(w, 400, ['#5A4684', '#B9637F', '#F4A07C', '#FFD596']),
  glow(270, 380, 260, '#FFE7A0', 0.8),
  nature.sun(270, 350, 54, { colour: '#FFDF7E', halo: '#FFEFC0' }),
  nature.hill('-20 382, 200 370, 420 384, 700 360, 920 372', 400, '#8A5A83'),
  nature.sea(w, 388, h, { colours: ['#F4A984', '#A9688A', '#54457F'], glint: '#FFE3B0', glints: 30 }),
  row(7, 400, 590, (y, i) =>
    line(`M${270 - 60 - (i % 3) * 18} ${y}h${120 + (i % 3) * 36}`, '#FFE3A0', 6, 0.8),
  ),
  at(
    { x: 590, y: 424, size: 1.8 },
    seaMosque({ wall: '#FFF1E0', shade: '#E5C4C2', dome: '#C34E46', domeShade: '#93394A' }),
  ),
  at(
    { x: 160, y: 500, size: 0.9 },
    phinisi({ hull: '#5C4262', shade: '#45335A', trim: '#FFD596', sail: '#FFE6C8', sailShade: '#E9B9A2' }),
  ),
]

const harbour = (w, h) => [
  nature.sky(w, 330, 'morning'),
  nature.sun(500, 96, 32),
  at({ x: 720, y: 90, size: 1.2 }, nature.cloud()),
  at({ x: 720, y: 330 }, knoll(340, 200, { colour: '#A9C07A', shade: '#8BA662' })),
  at({ x: 420, y: 330 }, knoll(330, 150, { colour: '#93B27A', shade: '#7A9C66' })),
  at({ x: 80, y: 330 }, knoll(260, 110, { colour: '#A9C07A', shade: '#8BA662' })),
  [
    [520, 300, red.main],
    [570, 314, brick.main],
    [630, 296, white],
    [690, 312, brick.main],
    [760, 298, blue.light],
    [820, 314, red.main],
    [470, 318, white],
  ].map(([x, y, roof]) => [
    path(box(x - 18, y - 10, 36, 26), cream),
    path(`M${x - 24} ${y - 8}L${x} ${y - 28}L${x + 24} ${y - 8}Z`, roof),
    path(box(x - 5, y, 10, 16), wood.deep),
  ]),
  nature.sea(w, 326, h, { colours: ['#7CD0E4', blue.light, '#1C8FD0'], glints: 34 }),
  at({ x: 700, y: 400, size: 0.72 }, phinisi({ furled: true, hull: white, shade: mist, trim: blue.main })),
  at({ x: 330, y: 500, size: 1.34 }, phinisi({ furled: true })),
  path(box(560, 540, 400, 18, 3), wood.light),
  path(box(560, 552, 400, 8), wood.main),
  [590, 700, 810].map((x) => path(box(x, 556, 16, 60), wood.deep)),
  at(
    { x: 690, y: 542, size: 1 },
    person({ hair: 'curly', skin: 'deep', top: yellow, below: denim, pack: red, pose: 'wave', look: -0.6 }),
  ),
]

export default {
  'places/bali-beach.webp': photo(whiteBeach),
  'places/lake-temple.webp': photo(lakeTemple),
  'places/borobudur.webp': photo(stoneTemple),
  'places/jakarta-night.webp': photo(jakarta),
  'places/bandung-tea-hills.webp': photo(teaHills),
  'places/malang-volcano.webp': photo(smokingCrater),
  'places/lombok-bay.webp': photo(greenBay),
  'places/komodo-islands.webp': photo(dragonIslands),
  'places/raja-ampat.webp': photo(lagoon),
  'places/toba-lake.webp': photo(bigLake),
  'places/yogyakarta-street.webp': photo(oldStreet),
  'places/ubud-terraces.webp': photo(riceSteps),
  'places/semarang-old-town.webp': photo(oldChurch),
  'places/surabaya-bridge.webp': photo(straitBridge),
  'places/makassar-sunset.webp': photo(eveningMosque),
  'places/labuan-bajo-harbour.webp': photo(harbour),
}
