import { useState } from 'react'
import { type Count, stepped } from './tickets'

interface Guests {
  adult: Count
  child: Count
  is_private_group: boolean
}

const digits = (typed: string) => typed.replace(/\D/g, '')

/** The party that the traveller puts together in the guest sheet. `onChange` hears of every change made there. */
export function useGuests(first: Partial<Guests>, onChange?: (change: Partial<Guests>) => void) {
  const [guests, setGuests] = useState<Guests>({ adult: '', child: '', is_private_group: false, ...first })
  const { adult, child, is_private_group } = guests

  const set = (change: Partial<Guests>) => setGuests((now) => ({ ...now, ...change }))
  const change = (fields: Partial<Guests>) => {
    set(fields)
    onChange?.(fields)
  }
  return {
    ...guests,
    set,
    sheet: {
      adult: adult || 1,
      child: child || 0,
      privateGroup: is_private_group,
      onMinAdult: () => change({ adult: stepped(adult, -1) }),
      onMaxAdult: () => change({ adult: stepped(adult, 1) }),
      onChangeAdult: (typed: string) => change({ adult: digits(typed) }),
      onMinChild: () => change({ child: stepped(child, -1) }),
      onMaxChild: () => change({ child: stepped(child, 1) }),
      onChangeChild: (typed: string) => change({ child: digits(typed) }),
      onChangeGroup: () => change({ is_private_group: !is_private_group }),
    },
  }
}
