import type { BroadcastDetail, BroadcastSlotGroup } from '@/features/business/dashboard/records'

/** The times of an experience, and which of them are ticked. */
export interface SlotChoice extends BroadcastSlotGroup {
  ticked: boolean[]
}

export interface AgendaPart {
  experience_id: number
  slot_id: number[]
}

/** The choice at the start: only the times of a stored broadcast are ticked. */
export const openSlots = (
  groups: BroadcastSlotGroup[],
  stored: BroadcastDetail['raw']['slots_experience'] = [],
) =>
  groups.map((group): SlotChoice => {
    const known = stored.find(({ experience_id }) => String(experience_id) === String(group.experience_id))
    const ids = new Set(known?.slots.map(({ slot_id }) => Number(slot_id)))
    const isStored = (slots: number[]) => slots.length > 0 && slots.every((id) => ids.has(Number(id)))
    return { ...group, ticked: group.slots.map(({ slot_id }) => isStored(slot_id)) }
  })

export const hasAll = ({ ticked }: SlotChoice) => ticked.length > 0 && ticked.every(Boolean)

/** Ticks or unticks one time, or all of them with "all". */
export const toggle = (choice: SlotChoice, row: number | 'all'): SlotChoice => ({
  ...choice,
  ticked: choice.ticked.map((isTicked, i) => {
    if (row === 'all') return !hasAll(choice)
    return i === row ? !isTicked : isTicked
  }),
})

/** The choice as it is sent. An experience without a ticked time is sent, too, with an empty list. */
export const agendaParts = (choices: SlotChoice[]) =>
  choices.map(
    ({ experience_id, slots, ticked }): AgendaPart => ({
      experience_id,
      slot_id: slots.flatMap(({ slot_id }, i) => (ticked[i] ? slot_id : [])),
    }),
  )
