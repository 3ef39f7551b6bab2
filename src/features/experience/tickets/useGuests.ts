import { useState } from 'react'
import { useFilledIn } from '@/widgets/inputs/filledIn'
import { type Count, stepped } from './tickets'

export interface Guests {
  adult: Count
  child: Count
  is_private_group: boolean
}

interface Usual {
  smallest: number
  /** The experience has tickets for those who want to be alone. */
  hasPrivateGroups: boolean
}

/** The party that the traveller puts together in the guest sheet; before that, the smallest one that may come. */
export function useGuests(first: Partial<Guests>, { smallest, hasPrivateGroups }: Usual) {
  const [chosen, setChosen] = useState<Partial<Guests>>(first)
  const { child = '', is_private_group = hasPrivateGroups } = chosen
  const adult = chosen.adult || smallest

  const fillIn = useFilledIn()
  const change = (fields: Partial<Guests>) => {
    fillIn()
    setChosen((now) => ({ ...now, ...fields }))
  }
  return {
    adult: Number(adult) ? adult : smallest,
    child,
    is_private_group,
    sheet: {
      adult,
      child: child || 0,
      privateGroup: is_private_group,
      onMinAdult: () => change({ adult: stepped(adult, -1) }),
      onMaxAdult: () => change({ adult: stepped(adult, 1) }),
      onChangeAdult: (adult: string) => change({ adult }),
      onMinChild: () => change({ child: stepped(child, -1) }),
      onMaxChild: () => change({ child: stepped(child, 1) }),
      onChangeChild: (child: string) => change({ child }),
      onChangeGroup: () => change({ is_private_group: !is_private_group }),
    },
  }
}
