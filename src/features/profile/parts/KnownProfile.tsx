import type { ReactNode } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { profile } from '../user/actions'

/** What changes the profile waits until all of it is known: an empty field would be saved over the stored one. */
export function KnownProfile({ children }: { children: ReactNode }) {
  const dispatch = useDispatch()
  // The summary tells names and the picture earlier; this comes with the profile alone.
  const isKnown = useSelector(selectors.isBusinessAccount) !== null
  const ask = () => void dispatch(profile.getProfile())
  const load = useLoadState((root) => root.profile.statusGetProfile, ask)
  useDidMount(() => isKnown || ask())
  return (
    <Loaded of={{ ...load, isLoaded: isKnown }} placeholder={<Placeholder />}>
      {children}
    </Loaded>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-5 p-5">
    {[1, 2, 3, 4, 5].map((row) => (
      <Grey key={row} style="h-14 rounded-3" />
    ))}
  </Shimmer>
)
