// The introduction to the business account: its head picture, three benefits, four features and the document mark.

import { at, box, line, lit, oval, path, ridge, soft, within } from '../kit/core.mjs'
import * as nature from '../kit/nature.mjs'
import {
  blue,
  denim,
  green,
  ink,
  ivory,
  red,
  rose,
  sand,
  skins,
  white,
  wood,
  yellow,
} from '../kit/palette.mjs'
import { bust, person } from '../kit/people.mjs'
import { shadow } from '../kit/places.mjs'
import { shop } from '../kit/shop.mjs'
import { card, check, coin, heart, paper, phone } from '../kit/things.mjs'

const openShop = (w, h) => [
  nature.pool(
    w,
    h - 4,
    blue.pale,
    at({ x: 218, y: 30, size: 0.44 }, nature.cloud()),
    at({ x: 256, y: 158, size: 0.84 }, nature.volcano({ colour: '#A9D3EA', shade: '#8FC3E0' })),
    path(ridge('-10 150, 80 138, 190 152, 340 136', h), green.soft),
    path(ridge('-10 178, 110 168, 220 176, 340 166', h), green.main),
  ),
  at({ x: 42, y: 180, size: 0.62 }, nature.palm({ height: 218, lean: 6 })),
  at(
    { x: 132, y: 204 },
    shadow(88),
    shop({
      keeper: at(
        { x: 0, y: 30, size: 0.76 },
        person({ hat: 'hijab', hatColours: yellow, top: green, mood: 'laugh', pose: 'wave' }),
      ),
    }),
  ),
  at(
    { x: 262, y: 208, size: 0.78 },
    shadow(42),
    person({
      hair: 'swept',
      skin: 'tan',
      top: red,
      pack: blue,
      below: denim,
      look: -0.8,
      arms: ['-36 -118, -52 -128', '31 -112, 28 -84'],
    }),
    at({ x: -54, y: -146, turn: -10, size: 0.42 }, phone({ screen: at({ size: 1.1 }, check(green.main)) })),
    path(oval(-50, -129, 6), skins.tan.main),
  ),
]

const growth = () => [
  [
    [8, 20, yellow],
    [27, 31, red],
    [46, 44, blue],
  ].map(([x, tall, { main, deep }]) => lit(box(x, 68 - tall, 15, tall, 3.5), main, deep, 2)),
  line('M7 36L23 26L35 27L52 12', green.main, 5),
  path(soft('63 3, 60 20, 46 7', { tension: 0.35 }), green.main),
]

/** A speech bubble with someone in it; its tail hangs at the lower left. */
const speaker = (colour, shade, who) => [
  lit(
    'M-14 -21H14a9 9 0 0 1 9 9V11a9 9 0 0 1 -9 9H-2L-13 30V20H-14a-9 -9 0 0 1 -9 -9V-12a9 9 0 0 1 9 -9Z',
    colour,
    shade,
    2,
  ),
  within(box(-19, -17, 38, 33, 6), at({ y: 1, size: 0.28 }, bust(who))),
]

const community = () => [
  at(
    { x: 49, y: 45, size: 0.86, flip: true },
    speaker(blue.light, blue.main, { hair: 'curly', skin: 'deep', top: yellow, mood: 'laugh' }),
  ),
  at(
    { x: 22, y: 24, size: 0.86 },
    speaker(yellow.main, yellow.deep, { hat: 'hijab', hatColours: rose, top: ivory }),
  ),
  at({ x: 57, y: 13, size: 0.66 }, heart()),
]

const moneyBag = () => [
  lit(
    'M25 22C12 32 4 44 6 56C8 67 20 69 34 69C48 69 60 67 62 56C64 44 56 32 43 22Z',
    sand.main,
    sand.deep,
    3.5,
  ),
  path('M22 4C27 8 30 4 34 7C38 4 41 8 46 4C49 10 44 17 43 21H25C24 17 19 10 22 4Z', sand.deep),
  path(box(21, 18, 26, 7, 3.5), blue.main),
  at({ x: 33, y: 46, size: 0.76 }, coin()),
  at({ x: 59, y: 61, size: 0.52 }, coin()),
]

const gauge = () => {
  const arc = (from, to, colour) => {
    const point = (a) => `${36 + 20 * Math.cos(a)} ${47 + 20 * Math.sin(a)}`
    return line(`M${point(from)}A20 20 0 0 1 ${point(to)}`, colour, 7)
  }
  return [
    lit(box(3, 9, 66, 54, 9), blue.main, blue.deep, 2.5),
    path('M7 49A29 29 0 0 1 65 49Q65 55 59 55H13Q7 55 7 49Z', white),
    arc(Math.PI * 1.7, Math.PI * 2, green.main),
    arc(Math.PI, Math.PI * 1.3, red.soft),
    arc(Math.PI * 1.3, Math.PI * 1.7, yellow.main),
    line('M36 47L45 32', ink, 4.5),
    path(oval(36, 47, 5.5), ink),
  ]
}

const seen = () => [
  line('M50 50L64 64', wood.main, 9),
  line('M56 56L64 64', wood.deep, 9),
  lit(oval(31, 31, 28), blue.main, blue.deep, 2.5),
  path(oval(31, 31, 22), blue.mist),
  within(oval(31, 31, 22), [
    path(box(0, 44, 60, 20), green.soft),
    at({ x: 31, y: 48, size: 0.215 }, shop({ stripes: [red.main, white, red.deep] })),
  ]),
]

const orders = () => [
  lit(box(12, 8, 48, 60, 7), wood.light, wood.main, 2.5),
  path(box(17, 14, 38, 49, 3), white),
  lit(box(25, 3, 22, 11, 4), blue.main, blue.deep, 1.5),
  [25, 38, 51].map((y, i) => [
    path(oval(25, y, 4.6), i < 2 ? green.main : blue.pale),
    i < 2 ? at({ x: 25, y, size: 0.22 }, check(white, 8)) : '',
    path(box(33, y - 2, [17, 13, 17][i], 4, 2), blue.soft),
  ]),
]

const payments = () => [
  at({ x: 35, y: 30, turn: -10, size: 0.84 }, card()),
  at(
    { x: 53, y: 52 },
    path(oval(0, 0, 15), white),
    path(oval(0, 0, 12.5), green.main),
    at({ size: 0.66 }, check()),
  ),
]

const document = () =>
  at(
    { x: 16, y: 16, size: 0.4 },
    paper({ colour: blue.main, shade: blue.deep, ink: blue.pale, head: yellow.main }),
  )

export default {
  'onboarding_bussiness.png': [320, 220, openShop],
  'charts.png': [72, 72, growth],
  'chats.png': [72, 72, community],
  'money_bag.png': [72, 72, moneyBag],
  'carbon_dashboard.png': [72, 72, gauge],
  'insights.png': [72, 72, seen],
  'document_bulletin.png': [72, 72, orders],
  'credit_card.png': [72, 72, payments],
  'document_blue.png': [32, 32, document],
}
