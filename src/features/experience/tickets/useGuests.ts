import { useState } from 'react'
import { useFilledIn } from '@/widgets/inputs/filledIn'
import { type Count, stepped } from './tickets'

export interface Guests {
  adult: Count
  child: Count
  is_private_group: boolean
}

interface Defaults {
  smallest: number
  hasPrivateGroups: boolean
}

/** The guests that the traveller chooses in the guest sheet. Until then it is the smallest number allowed. */
export function useGuests(first: Partial<Guests>, { smallest, hasPrivateGroups }: Defaults) {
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
