import { useState } from 'react'
import { digitsOf } from '@/utilities/money'
import { boxText, emptyRow, type TierRow, typedPrice } from '../prices/edit'
import type { PriceTier } from '../setup/records'

const numberOf = (text: string) => Number.parseInt(digitsOf(text), 10)

/** Prices by the size of a group, while they are typed. */
export function useTiers(known: PriceTier[] = [emptyRow]) {
  const [rows, setRows] = useState(() => known.map((tier) => ({ ...tier, price: boxText(tier.price) })))
  /** Sizes that were stored may be of one number only. */
  const isStored = ({ from, to }: TierRow) => known.some((tier) => tier.from === from && tier.to === to)

  return {
    rows,
    /** A size ends before it begins. */
    isWrong: rows.some((row) => numberOf(row.from) >= numberOf(row.to) && !isStored(row)),
    add: () => setRows([...rows, emptyRow]),
    remove: (index: number) => setRows(rows.filter((_, i) => i !== index)),
    clear: () => setRows([emptyRow]),
    type: (index: number, field: keyof TierRow, text: string) =>
      setRows(
        rows.map((row, i) =>
          i === index ? { ...row, [field]: field === 'price' ? typedPrice(text) : text } : row,
        ),
      ),
  }
}
