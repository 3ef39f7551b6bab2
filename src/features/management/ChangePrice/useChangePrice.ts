import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useSending } from '@/widgets/inputs/useSending'
import { ownExperience } from '../experience/actions'
import type { PriceEdit, PriceScreenParams, Prices, TicketKind } from '../prices/records'
import { pricesOf, slotPriceSetup } from '../prices/setup'

type Days = Record<TicketKind, number | undefined>

const firstDays = ({ slot_individu, slot_group, slot_group_private }: Prices): Days => ({
  personal: slot_individu[0]?.id,
  group: slot_group[0]?.id,
  group_private: slot_group_private[0]?.id,
})

/** The prices of an experience, edited one kind of ticket at a time and saved together. */
export function useChangePrice(params: PriceScreenParams) {
  const dispatch = useDispatch()
  const { isBusy, sending } = useSending()
  const [prices, setPrices] = useState(() => pricesOf(params))
  const [days, setDays] = useState(() => firstDays(prices))
  const [isAgreed, setAgreed] = useState(false)
  const { experience_id, slotTime, dataBooking, duration, dataPrice } = params

  function editor(type: TicketKind): PriceEdit {
    // While there is no price for individual tickets, their editor starts with both switches off.
    const isNew =
      type === 'personal' && prices.reguler_price_adult === '' && prices.reguler_price_child === ''
    const given = isNew ? { ...prices, set_price_for_all_tickets: 0, set_price_per_slot_individu: 0 } : prices
    const cb = (changed: Partial<Prices>) => {
      const next = { ...prices, ...changed }
      setPrices(next)
      setDays({ ...days, [type]: firstDays(next)[type] })
    }
    return {
      ...{ type, experience_id, slotTime, dataBooking, duration, cb },
      dataPrice: {
        ...dataPrice,
        personal: { ...dataPrice.personal, ...given },
        group: { ...dataPrice.group, ...given },
        private_group: { ...dataPrice.private_group, ...given },
      },
      slotIndividu: given.slot_individu,
      slotGroup: given.slot_group,
      slotGroupPrivate: given.slot_group_private,
      set_price_per_slot_individu: given.set_price_per_slot_individu,
      set_price_per_slot_group: given.set_price_per_slot_group,
      set_price_per_slot_private_group: given.set_price_per_slot_private_group,
    }
  }

  return {
    prices,
    days,
    choose: (type: TicketKind, day: number) => setDays({ ...days, [type]: day }),
    edit: (type: TicketKind) => service.push(name.SET_PRICE, editor(type)),
    isAgreed,
    setAgreed,
    isBusy,
    save() {
      const data = slotPriceSetup(experience_id, prices)
      dispatch(ownExperience.editSlotPriceExperience({ data, ...sending }))
    },
  }
}
