import { type Account, accounts } from '../accounts.ts'
import { findCode, grant } from '../booking/coupons.ts'
import { notify } from '../notifications.ts'

const codeFor = ({ user_id }: Account) => `MAKASIH${user_id}`

export const isRewarded = (friend: Account) => !!findCode(codeFor(friend))

/** Who has invited somebody gets a voucher for that person's first order. */
export function rewardInvitation(friend: Account) {
  const inviter = accounts.list.find(
    ({ referral_code }) => referral_code === friend.invited_by?.toUpperCase(),
  )
  if (!inviter || isRewarded(friend)) return
  const { rule_id } = grant({
    coupon_code: codeFor(friend),
    name: `Thank you for inviting ${friend.name}`,
    indonesian: `Makasih sudah mengajak ${friend.name}`,
    discount_amount: 10_000,
    uses_limit: 1,
    user_id: inviter.user_id,
  })
  notify(
    inviter.user_id,
    ['claim_coupon', rule_id],
    [
      `<bold>${friend.name}</bold> has booked. A voucher of <bold>Rp 10.000</bold> is waiting for you`,
      `<bold>${friend.name}</bold> sudah booking. Ada voucher <bold>Rp 10.000</bold> buat kamu`,
    ],
  )
}
