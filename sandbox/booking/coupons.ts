import { type Lang, rupiah, say } from '../format.ts'
import { refuse } from '../refusal.ts'

/** Codes that travellers can use, with what they take off. */
const coupons: Record<string, { percent?: number; most: number; from: number }> = {
  LIBURAN10: { percent: 10, most: 75_000, from: 200_000 },
  HALO25: { most: 25_000, from: 100_000 },
}

export function cutOf(code: string, subtotal: number, lang: Lang) {
  const coupon = coupons[code.toUpperCase()]
  if (!coupon) return refuse(say(lang, ['This voucher does not exist', 'Voucher ini tidak ada']))
  const { percent, most, from } = coupon
  if (subtotal < from)
    refuse(
      say(lang, [
        `This voucher is for tickets from ${rupiah(from)}`,
        `Voucher ini untuk tiket mulai ${rupiah(from)}`,
      ]),
    )
  return percent ? Math.min(most, Math.round((subtotal * percent) / 100)) : most
}
