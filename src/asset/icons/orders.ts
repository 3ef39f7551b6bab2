import IconCalendar from '@tabler/icons-react-native/IconCalendar'
import IconCash from '@tabler/icons-react-native/IconCash'
import IconChartBar from '@tabler/icons-react-native/IconChartBar'
import { memo } from 'react'
import { icon, neverRerendered, outline } from './icon'
import { at, badge, blue, box, disc, line, percent, plus, sky, solid, star, white, yellow } from './shapes'

export const IcChartBar = outline(IconChartBar)
export const IcCalendar = outline(IconCalendar)
export const IcMoneyBill = outline(IconCash, blue, 20)

const note = box(0, 2, 18, 12, 2.5) + disc(9, 8, 2.75) + disc(3.25, 8, 0.9) + disc(14.75, 8, 0.9)
export const IcDollars = neverRerendered(
  icon([18, 16], [solid('fill', note)], { viewBox: null, inks: { fill: sky } }),
)

const bank = (roof: string, rest: string) => {
  const columns = (y: number, height: number, r: number) =>
    [4.5, 10.5, 16.5].map((x) => box(x, y, 3, height, r)).join('')
  return [
    solid(roof, 'M11 2.3a2.2 2.2 0 0 1 2 0l7.6 4c1.6.8 1 3.2-.8 3.2H4.2c-1.8 0-2.4-2.4-.8-3.2z'),
    solid(white, disc(12, 6.4, 1.2)),
    solid(rest, columns(10.75, 6.5, 0.5) + box(2.75, 18.5, 18.5, 3.25, 1.25)),
    { ...solid('#000', columns(10.75, 1.25, 0.5)), fillOpacity: 0.15 },
  ]
}
const account = [solid('#E8F5FF', disc(20, 20, 20)), ...at(9.2, 8.8, bank(sky, sky), 0.9)]
export const IcBankAccount = neverRerendered(icon(24, bank(blue, yellow), { viewBox: null, open: true }))
export const IcBankAccountRounded = icon(40, account)
export const IcAddBankAccount = icon(40, [...account, ...at(32.5, 32.5, badge(plus))])

export const IcCalendar2 = neverRerendered(
  icon(
    24,
    [
      line(
        blue,
        'M11 21.75H5.5a2.5 2.5 0 0 1-2.5-2.5V7a2.5 2.5 0 0 1 2.5-2.5h13A2.5 2.5 0 0 1 21 7v4M7.5 2.5v4m9-4v4',
      ),
      solid(blue, 'M5.5 4.5h13A2.5 2.5 0 0 1 21 7v3.25H3V7a2.5 2.5 0 0 1 2.5-2.5z'),
      solid(
        yellow,
        'M19.3 13.2a1.9 1.9 0 0 1 2.7 2.7l-6.5 6.5a1 1 0 0 1-.5.3l-2.3.5a.6.6 0 0 1-.7-.7l.5-2.3a1 1 0 0 1 .3-.5z',
      ),
    ],
    { viewBox: '0 0 24 25', open: true },
  ),
)

const coupon =
  'M4.5 4.75h9.75v14.5H4.5a2.5 2.5 0 0 1-2.5-2.5v-2.1a2.75 2.75 0 0 0 0-5.3v-2.1a2.5 2.5 0 0 1 2.5-2.5z'
const stub =
  'M15.75 4.75h3.75a2.5 2.5 0 0 1 2.5 2.5v2.1a2.75 2.75 0 0 0 0 5.3v2.1a2.5 2.5 0 0 1-2.5 2.5h-3.75z'
const voucher = [solid(blue, coupon), solid(yellow, stub)]
const discount = [...voucher, ...at(9, 12, percent(white))]
export const IcVoucher = icon(24, discount)
export const IcDiscountVoucher = icon(32, discount, { viewBox: '0 0 24 24' })
export const IcExperienceVoucher = icon(32, [...voucher, ...at(4.2, 7, [solid(white, star)], 0.42)], {
  viewBox: '0 0 24 24',
})

const ticketOnDisc = at(6.4, 6.4, [solid(white, coupon + stub), ...at(9, 12, percent(blue))], 0.8)
export const IcVoucherDiscount = memo(
  icon(32, [solid(blue, disc(16, 16, 16)), ...ticketOnDisc], { viewBox: null, open: true }),
)

const tag =
  'M17.5 3h8A3.5 3.5 0 0 1 29 6.5v8a3.5 3.5 0 0 1-1 2.5L17 28a3.5 3.5 0 0 1-5 0l-8-8a3.5 3.5 0 0 1 0-5L15 4a3.5 3.5 0 0 1 2.5-1z'
export const IcDirectDiscount = icon(32, [
  solid(blue, tag),
  solid(yellow, disc(23.5, 8.5, 2.25)),
  ...at(14.5, 17.5, percent(white), 1.25),
])

const bag =
  'M6.5 9.5h17a2.5 2.5 0 0 1 2.5 2.3l1 13.5a2.5 2.5 0 0 1-2.5 2.7h-19A2.5 2.5 0 0 1 3 25.3l1-13.5a2.5 2.5 0 0 1 2.5-2.3z'
export const IcNewOrder = icon(32, [
  line(blue, 'M10.5 12V8a4.5 4.5 0 0 1 9 0v4', 2),
  solid(blue, bag),
  ...at(24.5, 23.5, badge(plus)),
])
export const IcRescheduleOrder = icon(32, [
  line(blue, 'M9.5 3.5V8m11-4.5V8', 2.5),
  solid(blue, box(3, 5.5, 24, 22, 3.5)),
  solid(white, 'M5.5 12.5h19V23a2 2 0 0 1-2 2h-15a2 2 0 0 1-2-2z'),
  line(sky, 'M10 16.5h.01m4.99 0h.01m-5.01 4.5h.01m4.99 0h.01', 2.25),
  ...at(24.5, 23.5, badge(line(white, 'M0-3.25V0l2 1.5', 1.75))),
])
const receipt =
  'M8.5 3h13A3.5 3.5 0 0 1 25 6.5V28l-3.3-2-3.3 2-3.3-2-3.3 2-3.3-2L5 28V6.5A3.5 3.5 0 0 1 8.5 3z'
export const IcCancelOrder = icon(32, [
  solid(blue, receipt),
  line(white, 'M10 10h10m-10 5.5h6', 2),
  ...at(24.5, 23.5, badge(line(white, 'm-2.1-2.1 4.2 4.2m0-4.2-4.2 4.2', 1.75))),
])
export const IcOther = icon(32, [
  solid(blue, box(4, 4, 24, 24, 7)),
  line(white, 'M10.5 16h.01m5.49 0h.01', 3.5),
  line(yellow, 'M21.5 16h.01', 3.5),
])

export const IcSeeAll = icon(24, [
  solid(blue, box(2.5, 2.5, 8.5, 8.5, 2.5) + box(2.5, 13, 8.5, 8.5, 2.5) + box(13, 13, 8.5, 8.5, 2.5)),
  solid(yellow, box(13, 2.5, 8.5, 8.5, 2.5)),
])

export const IcReferral = icon(64, [
  line(yellow, 'M32 18c-3-8-14-13-16-6s8 6 16 6 18 1 16-6-13-2-16 6z', 4),
  solid(blue, 'M10 32h44v19a6 6 0 0 1-6 6H16a6 6 0 0 1-6-6z'),
  solid(sky, box(6, 18, 52, 14, 4)),
  solid(yellow, 'M28 18h8v39h-8z'),
])
