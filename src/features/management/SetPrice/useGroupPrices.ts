import { useState } from 'react'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { isOn } from '../experience/switches'
import {
  boxText,
  emptyRow,
  hasPositiveNumbers,
  isComplete,
  rowOf,
  type TierRow,
  typedPrice,
} from '../prices/edit'
import { tiersByDay } from '../prices/pricedSlots'
import type { PriceEdit } from '../prices/records'

/** Ticket prices for groups, or for exclusive groups, which have a slot to themselves. */
export function useGroupPrices({ type, dataPrice, slotTime = [], ...given }: PriceEdit) {
  const isExclusive = type === 'group_private'
  const { t } = translator
  const [known, ofSlots, isOwn] = isExclusive
    ? [
        dataPrice?.private_group.base_private_group_price,
        given.slotGroupPrivate,
        given.set_price_per_slot_private_group,
      ]
    : [dataPrice?.group.base_group_price, given.slotGroup, given.set_price_per_slot_group]
  const [rows, setRows] = useState(() => (known ?? []).map(rowOf))
  const [days, setDays] = useState(ofSlots ?? [])
  const [isPerSlot, setPerSlot] = useState(isOn(isOwn))
  const [error, setError] = useState('')

  const refuse = () => setError(t('no_ticket_price_yet'))
  function change(next: TierRow[]) {
    setRows(next)
    setError('')
  }

  return {
    rows,
    days,
    isPerSlot,
    error,
    add: () => (rows.every(isComplete) ? change([...rows, emptyRow]) : refuse()),
    remove: (index: number) => change(rows.filter((_, i) => i !== index)),
    type: (index: number, field: keyof TierRow, text: string) =>
      change(
        rows.map((row, i) =>
          i === index ? { ...row, [field]: field === 'price' ? typedPrice(text) : boxText(text) } : row,
        ),
      ),
    typeInSlot: (slot_id: number, from: number | string, text: string) =>
      setDays(
        days.map((day) => ({
          ...day,
          group: day.group.map((tier) => ({
            ...tier,
            slot: tier.slot.map((slot) =>
              slot.slot_id === slot_id && slot.from === from ? { ...slot, price: typedPrice(text) } : slot,
            ),
          })),
        })),
      ),
    togglePerSlot() {
      if (!rows.every(hasPositiveNumbers)) return refuse()
      if (!isPerSlot) setDays(tiersByDay(slotTime, rows))
      setPerSlot(!isPerSlot)
    },
    save() {
      if (!rows.length) return
      if (!rows.every(isComplete)) return refuse()
      const isOn = isPerSlot ? 1 : 0
      given.cb(
        isExclusive
          ? {
              base_private_group_price: rows,
              slot_group_private: days,
              set_price_per_slot_private_group: isOn,
            }
          : { base_group_price: rows, slot_group: days, set_price_per_slot_group: isOn },
      )
      service.goBack()
    },
  }
}
