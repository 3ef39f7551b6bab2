import { useState } from 'react'
import { digitsOf } from '@/utilities/money'
import type { PriceTier } from '../experience/setup'
import { boxText, emptyRow, type TierRow, typedPrice } from '../prices/edit'

const numberOf = (text: string) => Number.parseInt(digitsOf(text), 10)

/** Prices by the size of a group, while they are typed. */
export function useTiers(known: PriceTier[] = [emptyRow]) {
  const [rows, setRows] = useState(() => known.map((tier) => ({ ...tier, price: boxText(tier.price) })))
  /** In the group size that was typed last, `from` is not below `to`. */
  const [isWrong, setWrong] = useState(false)

  return {
    rows,
    isWrong,
    add: () => setRows([...rows, emptyRow]),
    remove: (index: number) => setRows(rows.filter((_, i) => i !== index)),
    clear() {
      setRows([emptyRow])
      setWrong(false)
    },
    type(index: number, field: keyof TierRow, text: string) {
      const row = { ...rows[index]!, [field]: field === 'price' ? typedPrice(text) : text }
      setRows(rows.map((each, i) => (i === index ? row : each)))
      const [from, to] = [numberOf(row.from), numberOf(row.to)]
      const isCompared = { from: to > 0, to: from >= 0, price: false }[field]
      if (isCompared) setWrong(from >= to)
    },
  }
}
