import { useState } from 'react'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import type { PromoSlotList } from '../business/records'
import {
  availableKinds,
  coversEverySlot,
  type DiscountSettings,
  everySlotOf,
  noSelection,
  type PromoSlots,
  promoSlotsOf,
  type TicketEntry,
  ticketsOf,
  wholeSelection,
} from '../discount/selection'
import { askForSlots } from '../discount/useAllSlots'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SET_DISCOUNT]: {
      experience_id: number
      /** The settings to edit. */
      master?: DiscountSettings
      callback(result: { master: DiscountSettings }): void
    }
  }
}

const noDiscount = { discount_amount: '', maximum_discount: '' }

export function useSetDiscount({ params }: ScreenProps<typeof name.SET_DISCOUNT>['route']) {
  const { experience_id, master, callback } = params
  const [all, setAll] = useState<PromoSlots>({ is_child_available: false, slots: {} })
  const [form, setForm] = useState<DiscountSettings['form']>({ discount_type: 'Fixed', ...noDiscount })
  const [tickets, setTickets] = useState<TicketEntry[]>([])
  const [slotData, setSlotData] = useState(noSelection)
  const [isSwitchedToAll, switchToAll] = useState(false)

  const loading = useAnswer<PromoSlotList>(
    (callbacks) => askForSlots(experience_id, callbacks),
    ({ data }) => {
      if (!data) return
      setAll(promoSlotsOf(data))
      if (!master) return
      setForm(master.form)
      setTickets(master.tickets)
      setSlotData(master.slotData)
      switchToAll(master.isAllDayTicketSlot)
    },
  )
  useDidMount(loading.load)

  const available = availableKinds(all)
  const hasAllTickets = tickets.length > 0 && tickets.length === available.length
  const isAllDaySlotChecked = coversEverySlot(slotData, tickets, all)
  const isAllDayTicketSlot = isSwitchedToAll || (isAllDaySlotChecked && hasAllTickets)

  const isFixed = form.discount_type === 'Fixed'
  const hasSlots = Object.values(slotData.slots).some((days) => days.length)

  function choose(nextTickets: TicketEntry[], selection = noSelection) {
    // Choosing single tickets or slots switches off the discount on everything.
    switchToAll(false)
    setTickets(nextTickets)
    setSlotData(selection)
  }

  return {
    loading,
    form,
    setType(index: number) {
      setForm({ discount_type: index ? 'Percent' : 'Fixed', ...noDiscount })
    },
    change: (part: Partial<DiscountSettings['form']>) => setForm((now) => ({ ...now, ...part })),
    tickets,
    slotData,
    hasAllTickets,
    isAllDaySlotChecked,
    isAllDayTicketSlot,
    toggleEverything() {
      if (isAllDayTicketSlot) return choose([])
      choose(ticketsOf(available), wholeSelection(all))
      switchToAll(true)
    },
    toggleTickets: () => choose(hasAllTickets ? [] : ticketsOf(available)),
    toggleSlots: () => choose(tickets, isAllDaySlotChecked ? noSelection : everySlotOf(all, tickets)),
    openTickets: () =>
      service.navigate(name.SELECT_TICKET, {
        tickets,
        availableTickets: available,
        callback: (chosen) => choose(chosen),
      }),
    openSlots: () =>
      service.navigate(name.SELECT_DAY_AND_SLOT, {
        ...slotData,
        slotType: tickets.map(({ id }) => id),
        masterSlotsData: all.slots,
        isChildAvailable: all.is_child_available,
        callback: (selection) => choose(tickets, selection),
      }),
    canSave: hasSlots && !!form.discount_amount && (isFixed || !!form.maximum_discount),
    save() {
      callback({ master: { slotData, tickets, isAllDayTicketSlot, isAllDaySlotChecked, form } })
      service.goBack()
    },
  }
}
