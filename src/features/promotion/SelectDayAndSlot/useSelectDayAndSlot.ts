import { useState } from 'react'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { PromoSlot, TicketKind } from '../business/records'
import {
  DATA_TICKET_KEY,
  type GuestsOfDay,
  keepSlots,
  type SlotSelection,
  type SlotsByKind,
  ticketsOf,
} from '../discount/selection'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SELECT_DAY_AND_SLOT]: SlotSelection & {
      slotType: TicketKind[]
      /** Every slot of the experience. */
      masterSlotsData: SlotsByKind
      /** Children have a price of their own. */
      isChildAvailable: boolean
      callback(selection: SlotSelection): void
    }
  }
}

/** The same slot can be chosen for one kind of ticket and not for another. */
const keyOf = (kind: TicketKind, { slot_id }: PromoSlot) => `${kind}_${slot_id}`

export function useSelectDayAndSlot({ params }: ScreenProps<typeof name.SELECT_DAY_AND_SLOT>['route']) {
  const { slots, slotType, masterSlotsData, callback } = params
  const kinds = DATA_TICKET_KEY.filter((kind) => slotType.includes(kind))
  const daysOf = (kind: TicketKind) => masterSlotsData[kind] ?? []
  const [chosen, setChosen] = useState(() =>
    DATA_TICKET_KEY.flatMap((kind) =>
      (slots[kind] ?? []).flatMap(({ data }) => data.map((slot) => keyOf(kind, slot))),
    ),
  )
  const [selectedDay, setDay] = useState(() => slotType.flatMap((kind) => daysOf(kind).slice(0, 1))[0]?.day)
  const [opened, setOpened] = useState(DATA_TICKET_KEY)
  const [guests, setGuests] = useState(() =>
    daysOf('individu').map(
      ({ day }): GuestsOfDay =>
        params.individualType.find((each) => each.day === day) ?? { day, adult: true, child: false },
    ),
  )
  const guestsToday = guests.find(({ day }) => day === selectedDay)

  const sections = kinds.map((kind) => {
    const data = daysOf(kind).find(({ day }) => day === selectedDay)?.data ?? []
    const keys = data.map((slot) => keyOf(kind, slot))
    const hasAll = keys.every((key) => chosen.includes(key))
    const others = chosen.filter((key) => !keys.includes(key))
    return {
      kind,
      title: translator.t(ticketsOf([kind])[0]!.label),
      isOpen: opened.includes(kind),
      toggle: () =>
        setOpened(opened.includes(kind) ? opened.filter((each) => each !== kind) : [...opened, kind]),
      hasAll,
      toggleAll: () => setChosen(hasAll ? others : [...others, ...keys]),
      slots: data.map((slot) => {
        const key = keyOf(kind, slot)
        const isChosen = chosen.includes(key)
        return {
          key,
          slot,
          isChosen,
          toggle: () => setChosen(isChosen ? chosen.filter((each) => each !== key) : [...chosen, key]),
        }
      }),
    }
  })

  return {
    dayState: (id: string) => ({
      isShown: id === selectedDay,
      isOffered: kinds.some((kind) => daysOf(kind).some(({ day }) => day === id)),
      hasChoice: DATA_TICKET_KEY.some((kind) =>
        daysOf(kind).some(
          ({ day, data }) => day === id && data.some((slot) => chosen.includes(keyOf(kind, slot))),
        ),
      ),
    }),
    showDay(day: string) {
      setDay(day)
      setOpened(DATA_TICKET_KEY)
    },
    sections,
    guestsToday,
    /** At least one kind of guest stays chosen. */
    toggleGuest(guest: 'adult' | 'child') {
      if (!guestsToday) return
      const next = { ...guestsToday, [guest]: !guestsToday[guest] }
      if (next.adult || next.child) setGuests(guests.map((each) => (each === guestsToday ? next : each)))
    },
    count: chosen.length,
    save() {
      const kept = DATA_TICKET_KEY.map((kind) => [
        kind,
        keepSlots(masterSlotsData[kind], (slot) => chosen.includes(keyOf(kind, slot))),
      ])
      callback({ slots: Object.fromEntries(kept), individualType: guests })
      service.goBack()
    },
  }
}
