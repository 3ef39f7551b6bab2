import { useState } from 'react'
import { type Count, stepped } from '@/features/experience/tickets/tickets'
import type { BookingConfirmation } from '../records'

interface Party {
  adult: Count
  child: Count
}

const countOf = ({ adult, child }: Party) => (Number(adult) || 0) + (Number(child) || 0)

/** Whether the party has all places that are left, or is as small as its ticket allows. */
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

/** The number of guests while it is edited in its sheet. The order takes it once the server has priced it. */
export function usePartySheet({ preview, first, minimalGuest, onSave }: Setting) {
  const { adult_participant = first || 1, child_participant = 0 } = preview?.booking_detail ?? {}
  const [changed, setChanged] = useState<Partial<Party>>({})
  const { adult, child = child_participant } = changed
  // A cleared field counts as the last number of adults, or as no children.
  const party = { adult: adult || adult_participant, child: child || 0 }
  const limits = limitsOf(party, preview?.remaining_quota, minimalGuest)
  const { isExceedLimit, isExceedMinimalLimit } = limits

  const change = (field: keyof Party, count: Count) => setChanged({ ...changed, [field]: count })
  const take = (field: keyof Party) => () => isExceedMinimalLimit || change(field, stepped(party[field], -1))
  const add = (field: keyof Party) => () => isExceedLimit || change(field, stepped(party[field], 1))
  // Typed numbers have no limits: "13" begins as "1", which may be too few. The server checks the result.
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
