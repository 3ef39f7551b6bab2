import { badge } from '../kit/badge.mjs'
import { at, box, line, lit, oval, path } from '../kit/core.mjs'
import { blue, brick, cream, dusk, green, ink, mist, red, stone, white, yellow } from '../kit/palette.mjs'
import { bang, check, star, suitcase, thumb } from '../kit/things.mjs'

const round = (shapes, { main, deep }, place) => [
  32,
  32,
  () => badge(shapes, { colour: main, shade: deep, ...place }),
]

const filmCamera = (mark) => [
  path('M10 -4L24 -13Q28 -15 28 -10V10Q28 15 24 13L10 4Z', mist),
  lit(box(-27, -17, 40, 34, 8), white, mist, 2.5),
  mark,
]

const struckOut = [line('M-22 -22L22 22', red.main, 13), line('M-24 -24L24 24', white, 5.5)]

const radar = [
  path(oval(0, 0, 28), blue.dark),
  path('M0 0V-28A28 28 0 0 1 28 0Z', blue.light),
  line(oval(0, 0, 27), blue.soft, 3.5),
  line(oval(0, 0, 14), blue.soft, 3),
  path(oval(12, -13, 6.5), yellow.main),
]

const octagon = lit('M-11 -26H11L26 -11V11L11 26H-11L-26 11V-11Z', white, mist, 2.5)

const bill = [
  at({ x: 3, y: -9, turn: -8 }, path(box(-28, -16, 56, 32, 5), green.soft)),
  at({ y: 4 }, [
    lit(box(-29, -17, 58, 34, 5), cream, green.pale, 2.5),
    path(oval(0, 0, 9.5), green.main),
    [-20, 20].map((x) => path(oval(x, 0, 3), green.main)),
  ]),
]

const megaphone = at({ turn: -14 }, [
  line('M-10 8L-5 25', yellow.deep, 9),
  path('M-26 -9H-8V11H-26a6 -6 0 0 1 -6 -6V-3a6 6 0 0 1 6 -6Z', yellow.main),
  lit('M-10 -9C4 -10 14 -16 20 -24V26C14 18 4 12 -10 11Z', white, mist, 2),
  path(oval(20, 1, 5, 25), yellow.main),
])

const alarmClock = [
  line('M-13 20L-19 27M13 20L19 27', ink, 5.5),
  [-1, 1].map((side) => at({ x: side * 17, y: -20, turn: side * 42 }, path('M-11 4a11 11 0 0 1 22 0Z', ink))),
  lit(oval(0, 2, 24), red.main, red.deep, 2.5),
  path(oval(0, 2, 17), white),
  line('M0 -8V3L7 8', ink, 4.5),
]

// Half a ticket with its torn edge on the right; the other half is the same, turned round.
const stub = path('M5 -19H-21a5 5 0 0 0 -5 5V-7a7 7 0 0 1 0 14V14a5 5 0 0 0 5 5H-5L4 6L-4 -6Z', white)

const tornTicket = [at({ x: -4.5, turn: -9 }, stub), at({ x: 4.5, turn: 189 }, stub)]

/** A whole ticket with a mark on it. */
const pass = (mark) => [
  lit(
    'M-28 -17a5 5 0 0 1 5 -5H23a5 5 0 0 1 5 5V-7a7 7 0 0 0 0 14V17a5 5 0 0 1 -5 5H-23a-5 -5 0 0 1 -5 -5V7a7 7 0 0 0 0 -14Z',
    white,
    mist,
    2,
  ),
  mark,
]

const renewed = [0, 180].map((turn) =>
  at({ turn }, [line('M-11 -3A11 11 0 0 1 8 -8', blue.main, 4.5), path('M14 -14L14 0L1 -3Z', blue.main)]),
)

const percent = [
  line('M8 -10L-8 10', white, 5),
  [-1, 1].map((side) => path(oval(side * 9, side * 7, 5), white)),
]

const priceTag = [
  lit('M-6 -24H18Q25 -24 25 -17V7L3 27Q-1 31 -5 27L-26 6Q-30 2 -26 -2Z', yellow.main, yellow.deep, 2.5),
  path(oval(16, -15, 4.5), red.soft),
  at({ x: -2, y: 3, size: 0.95 }, percent),
]

const gift = [
  path(box(-22, -6, 44, 32, 4), white),
  path(box(6, -6, 16, 32, 4), mist),
  path(box(-27, -13, 54, 13, 4), white),
  path(box(-5, -13, 10, 39), yellow.main),
  line(
    'M0 -14C-8 -32 -24 -28 -19 -19C-16 -14 -8 -14 0 -14C8 -14 16 -14 19 -19C24 -28 8 -32 0 -14Z',
    yellow.main,
    5.5,
  ),
]

const chain = at({ turn: -45 }, [
  line('M-1 -10H-16a10 10 0 0 0 0 20H-8', white, 7),
  line('M1 10H16a10 10 0 0 0 0 -20H8', white, 7),
  line('M-8 0H8', white, 7),
])

const helper = [
  path(
    'M-16 -20H16a9 9 0 0 1 9 9V9a9 9 0 0 1 -9 9H2L-11 29V18H-16a-9 -9 0 0 1 -9 -9V-11a9 9 0 0 1 9 -9Z',
    white,
  ),
  line('M-26 -4C-26 -36 26 -36 26 -4', yellow.main, 5),
  [-1, 1].map((side) => path(box(side * 27 - 5, -9, 10, 17, 5), yellow.main)),
  [-9, 9].map((x) => path(oval(x, -4, 3.6), blue.dark)),
  line('M-7 6Q0 12 7 6', blue.dark, 3.6),
]

export default {
  'suitcase_star.png': round(
    [
      suitcase({ colour: blue.main, shade: blue.deep, strap: blue.main }),
      star({ size: 22, colour: white, shade: mist }),
    ],
    yellow,
    { size: 0.28, y: 0.6 },
  ),
  'round_live_camera.png': round([filmCamera(), struckOut], red),
  'round_live_camera_2.png': round(filmCamera(at({ x: -7, size: 0.9 }, check(green.main))), green),
  'round_radar.png': round(radar, { main: blue.night, deep: '#082E50' }, { size: 0.42 }),
  'round_thumb_up.png': round(thumb(), blue, { x: 1 }),
  'success_rounded.png': round(check(white, 6), green, { size: 0.78 }),
  'alert_octagon_rounded.png': round([octagon, at({ size: 1.2 }, bang(red.main))], red),
  'money_bill_rounded.png': round(bill, { main: green.dark, deep: green.night }),
  'ticket_rounded.png': round(at({ turn: -20 }, pass(star({ size: 15, colour: yellow.deep }))), yellow),
  'ticket_rounded_blue.png': round(at({ turn: 90 }, pass(renewed)), blue),
  'announcement_rounded.png': round(megaphone, brick),
  'alarm_clock.png': round(alarmClock, { main: yellow.soft, deep: yellow.main }),
  'no_ticket.png': round(tornTicket, { main: stone.deep, deep: stone.dark }),
  'ic_voucher.png': round(priceTag, { main: red.soft, deep: red.main }),
  'notif_voucher.png': round(gift, { main: dusk.plum, deep: '#744A70' }),
  'link.png': round(chain, { main: blue.light, deep: blue.main }),
  'chat_cs.png': round(helper, { main: blue.dark, deep: blue.night }),
}
