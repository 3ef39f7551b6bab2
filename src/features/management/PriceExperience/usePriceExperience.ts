import { useState } from 'react'
import { service } from '@/navigation/service'
import type { PriceSetup } from '../experience/setup'
import { boxText, typedPrice } from '../prices/edit'
import { useTiers } from './useTiers'

export interface PriceParams {
  /** Absent until prices have been set once. */
  data?: PriceSetup
  cb(prices: PriceSetup): void
}

const none = { all: '', adult: '', child: '' }

/** Ticket prices while they are typed. The editor gets them through `cb` when they are saved. */
export function usePriceExperience({ data, cb }: PriceParams) {
  const [isOnePrice, setOnePrice] = useState(false)
  const [prices, setPrices] = useState({
    ...none,
    adult: boxText(data?.reguler_price_adult),
    child: boxText(data?.reguler_price_child),
  })
  const group = useTiers(data?.group_price)
  const exclusive = useTiers(data?.private_group_price)
  // With the switch off, the list is saved with one empty row, so its length alone doesn't tell.
  const [isExclusive, setExclusive] = useState(
    data?.allow_private_group ?? !!data?.private_group_price.length,
  )
  const [isAgreed, setAgreed] = useState(false)

  return {
    ...{ isOnePrice, prices, group, exclusive, isExclusive, isAgreed, setAgreed },
    canSave: isAgreed && !!prices.adult && !!prices.child && !group.isWrong && !exclusive.isWrong,
    toggleOnePrice() {
      setOnePrice(!isOnePrice)
      setPrices(none)
    },
    type(kind: keyof typeof none, text: string) {
      const price = typedPrice(text)
      setPrices(kind === 'all' ? { all: price, adult: price, child: price } : { ...prices, [kind]: price })
    },
    toggleExclusive() {
      setExclusive(!isExclusive)
      exclusive.clear()
    },
    save() {
      cb({
        reguler_price_adult: prices.adult,
        reguler_price_child: prices.child,
        group_price: group.rows,
        private_group_price: exclusive.rows,
        allow_private_group: isExclusive,
      })
      service.pop()
    },
  }
}
