import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { useSending } from '../../../widgets'
import { experience } from '../../experience/actions'
import type { PriceEdit, PriceRoad, Prices, TicketKind } from '../prices/records'
import { pricesOf, slotPriceSetup } from '../prices/setup'

type Days = Record<TicketKind, number | undefined>

const firstDays = ({ slot_individu, slot_group, slot_group_private }: Prices): Days => ({
  personal: slot_individu[0]?.id,
  group: slot_group[0]?.id,
  group_private: slot_group_private[0]?.id,
})

/** The prices of an experience while they are changed, kind by kind. They are sent together. */
export function useChangePrice(road: PriceRoad) {
  const dispatch = useDispatch()
  const { isBusy, sending } = useSending()
  const [prices, setPrices] = useState(() => pricesOf(road))
  const [days, setDays] = useState(() => firstDays(prices))
  const [isAgreed, setAgreed] = useState(false)
  const { experience_id, slotTime, dataBooking, duration, dataPrice } = road

  function editor(type: TicketKind): PriceEdit {
    const common = { type, experience_id, slotTime, dataBooking, duration }
    const cb = (changed: Partial<Prices>) => {
      const next = { ...prices, ...changed }
      setPrices(next)
      setDays({ ...days, [type]: firstDays(next)[type] })
    }
    if (type === 'personal' && prices.reguler_price_adult === '' && prices.reguler_price_child === '')
      return { ...common, cb }
    return {
      ...common,
      cb,
      dataPrice: {
        ...dataPrice,
        personal: { ...dataPrice.personal, ...prices },
        group: { ...dataPrice.group, ...prices },
        private_group: { ...dataPrice.private_group, ...prices },
      },
      slotIndividu: prices.slot_individu,
      slotGroup: prices.slot_group,
      slotGroupPrivate: prices.slot_group_private,
      set_price_per_slot_individu: prices.set_price_per_slot_individu,
      set_price_per_slot_group: prices.set_price_per_slot_group,
      set_price_per_slot_private_group: prices.set_price_per_slot_private_group,
    }
  }

  return {
    prices,
    days,
    choose: (type: TicketKind, day: number) => setDays({ ...days, [type]: day }),
    edit: (type: TicketKind) => service.navigate(name.SET_PRICE, editor(type)),
    isAgreed,
    setAgreed,
    isBusy,
    save: () =>
      dispatch(
        experience.editSlotPriceExperience({ data: slotPriceSetup(experience_id, prices), ...sending }),
      ),
  }
}
