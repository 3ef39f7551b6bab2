import dayjs from 'dayjs'
import type { Ref } from 'react'
import { translator } from '@/i18n'
import { toIDR } from '@/utilities/money'
import { periodOf } from '@/utilities/time'
import { Typography } from '../text/Typography'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'

interface Terms {
  name: string
  coupon_code: string
  discount_type: string
  discount_amount: number
  maximum_discount?: number
  from_date: string
  /** "Not Set" when there is no end. */
  to_date?: string
  uses_limit: number
  time_used: number
  minimum_purchase?: number
  payment_method?: { name: string }[]
}

interface Props {
  ref?: Ref<SheetHandle<Terms>>
  withCloseButton?: boolean
  closeFnc?(): void
}

/** The limit may be lower than what has been used already: then nothing is left. */
export const quotaText = ({ uses_limit, time_used }: Pick<Terms, 'uses_limit' | 'time_used'>) =>
  `${Math.max(0, uses_limit - time_used)}/${uses_limit}`

const dateText = (date: string) => dayjs(date).format('DD MMM YYYY')

function rowsOf(terms: Terms) {
  const { t, tCA } = translator
  const { discount_amount, maximum_discount, from_date, to_date, minimum_purchase } = terms
  const isFixed = terms.discount_type === 'Fixed'
  const rows: [label: string, value: string | false | undefined][] = [
    [tCA('voucher_code'), terms.coupon_code],
    isFixed
      ? [tCA('fixed_cut'), toIDR(discount_amount, true)]
      : [t('percentage_cut'), `${toIDR(discount_amount)}%`],
    // A fixed discount may still have a maximum from when it was a percentage.
    [tCA('maximum_discount'), !isFixed && !!maximum_discount && toIDR(maximum_discount, true)],
    [tCA('period'), periodOf(from_date, to_date, dateText)],
    [tCA('remaining_quota'), quotaText(terms)],
    [tCA('minimum_purchase'), !!minimum_purchase && toIDR(minimum_purchase, true)],
    [tCA('payment_type'), terms.payment_method?.[0]?.name],
  ]
  return rows.filter(([, value]) => value)
}

/** All the terms of a business's voucher. */
export const DetailSheet = ({ ref, withCloseButton, closeFnc }: Props) => (
  <Sheet<Terms> ref={ref} withCloseButton={withCloseButton} closeFnc={closeFnc} margin={90}>
    {(terms) => (
      <>
        <SheetTitle containerStyle={{ marginBottom: 16 }}>{terms.name}</SheetTitle>
        {rowsOf(terms).map(([label, value]) => (
          <Typography key={label} type="Small-Regular" containerStyle="py-1">
            {`${label} : ${value}`}
          </Typography>
        ))}
      </>
    )}
  </Sheet>
)
