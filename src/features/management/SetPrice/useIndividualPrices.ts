import { useState } from 'react'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { isOn } from '../experience/switches'
import { boxText, type GeneralPrices, typedPrice, withPrices } from '../prices/edit'
import { slotsByDay } from '../prices/pricedSlots'
import type { PriceEdit } from '../prices/records'

export type Option = 'all' | 'adult' | 'child'
const none = { all: '', adult: '', child: '' }

/** Tickets for one guest: one price for everybody, or one for adults and one for children. */
export function useIndividualPrices({ dataPrice, slotTime = [], ...given }: PriceEdit) {
  const { personal } = dataPrice ?? {}
  const { t } = translator
  const isOne = isOn(personal?.set_price_for_all_tickets)
  const known = {
    adult: boxText(personal?.reguler_price_adult),
    child: boxText(personal?.reguler_price_child),
  }
  const [ticked, setTicked] = useState({
    all: isOne,
    adult: !isOne && !!known.adult,
    child: !isOne && !!known.child,
  })
  const [prices, setPrices] = useState({ ...known, all: isOne ? known.adult : '' })
  const [errors, setErrors] = useState(none)
  const [isPerSlot, setPerSlot] = useState(isOn(given.set_price_per_slot_individu))
  const [days, setDays] = useState(given.slotIndividu?.length ? given.slotIndividu : slotsByDay(slotTime))

  const options = (['all', 'adult', 'child'] as const).filter((option) => ticked[option])
  const sold = ({ adult, child }: GeneralPrices): GeneralPrices =>
    ticked.all ? { adult, child } : { adult: ticked.adult ? adult : '', child: ticked.child ? child : '' }
  const general = sold(ticked.all ? { adult: prices.all, child: prices.all } : prices)

  return {
    ticked,
    options,
    prices,
    errors,
    isPerSlot,
    days,
    toggle(option: Option) {
      setErrors(none)
      const isTicked = !ticked[option]
      if (!isTicked) setTicked({ ...ticked, [option]: false })
      else if (option === 'all') setTicked({ all: true, adult: false, child: false })
      else setTicked({ ...ticked, all: false, [option]: true })
    },
    type(option: Option, text: string) {
      setPrices({ ...prices, [option]: typedPrice(text) })
      setErrors({ ...errors, [option]: '' })
    },
    typeInSlot(slot_id: number, kind: 'adult' | 'child', text: string) {
      setDays(
        withPrices(days, (slot) => ({
          adult: boxText(slot.reguler_price_adult),
          child: boxText(slot.reguler_price_child),
          ...(slot.slot_id === slot_id && { [kind]: typedPrice(text) }),
        })),
      )
    },
    togglePerSlot() {
      if (isPerSlot) return setPerSlot(false)
      const missing = options.length ? options.find((option) => !prices[option]) : 'all'
      if (missing) return setErrors({ ...none, [missing]: t('no_ticket_price_yet') })
      setDays(withPrices(days, () => general))
      setPerSlot(true)
    },
    save() {
      given.cb({
        reguler_price_adult: general.adult,
        reguler_price_child: general.child,
        slot_individu: withPrices(days, (slot) =>
          sold({ adult: boxText(slot.reguler_price_adult), child: boxText(slot.reguler_price_child) }),
        ),
        set_price_per_slot_individu: isPerSlot ? 1 : 0,
        set_price_for_all_tickets: ticked.all,
      })
      service.goBack()
    },
  }
}
