import { useState } from 'react'
import { type Count, stepped } from '@/features/experience/tickets/tickets'
import type { BookingConfirmation } from '../records'

interface Party {
  adult: Count
  child: Count
}

const countOf = ({ adult, child }: Party) => (Number(adult) || 0) + (Number(child) || 0)

/** Where the party may neither grow nor shrink: the places that are left, and the smallest party of the ticket. */
export const limitsOf = (party: Party, quota: number | undefined, minimalGuest: number | undefined) => ({
  isExceedLimit: quota !== undefined && countOf(party) >= quota,
  isExceedMinimalLimit: !!minimalGuest && countOf(party) <= minimalGuest,
})

interface Setting {
  preview: BookingConfirmation | undefined
  first: Count | undefined
  minimalGuest: number | undefined
  onSave(adult: number, child: number): void
}

/** The guests of an order as its sheet changes them; they count once the server has priced them. */
export function usePartySheet({ preview, first, minimalGuest, onSave }: Setting) {
  const { adult_participant = first || 1, child_participant = 0 } = preview?.booking_detail ?? {}
  const [changed, setChanged] = useState<Partial<Party>>({})
  const { adult, child = child_participant } = changed
  // What a cleared field counts as: nobody books for children alone.
  const party = { adult: adult || adult_participant, child: child || 0 }
  const limits = limitsOf(party, preview?.remaining_quota, minimalGuest)
  const { isExceedLimit, isExceedMinimalLimit } = limits

  const change = (field: keyof Party, count: Count) => setChanged({ ...changed, [field]: count })
  const take = (field: keyof Party) => () => isExceedMinimalLimit || change(field, stepped(party[field], -1))
  const add = (field: keyof Party) => () => isExceedLimit || change(field, stepped(party[field], 1))
  // Who types "13" passes "1" on the way, which may be too few. The server refuses what can't be ordered.
  const type = (field: keyof Party) => (count: string) => change(field, count)

  return {
    ...limits,
    adult: String(party.adult),
    child: String(party.child),
    onMinAdult: take('adult'),
    onMaxAdult: add('adult'),
    onChangeAdult: type('adult'),
    onMinChild: take('child'),
    onMaxChild: add('child'),
    onChangeChild: type('child'),
    onSave: () => onSave(Number(party.adult) || 0, Number(party.child) || 0),
    closeFnc: () => setChanged({}),
  }
}
