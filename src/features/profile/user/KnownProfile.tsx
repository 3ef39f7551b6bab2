import type { ReactNode } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { type LoadState, useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { profile } from './actions'

/** The state of loading the user's profile. Once loaded, it counts as loaded, also during later requests. */
export function useProfileLoad(): LoadState {
  const dispatch = useDispatch()
  const isLoaded = useSelector(selectors.isProfileKnown)
  const load = useLoadState(
    (root) => root.profile.statusGetProfile,
    () => void dispatch(profile.getProfile()),
  )
  return { ...load, isLoaded }
}

/** Shows a form only once the profile has loaded: empty fields would overwrite the stored ones. */
export function KnownProfile({ children }: { children: ReactNode }) {
  const load = useProfileLoad()
  useDidMount(() => load.isLoaded || load.retry())
  return (
    <Loaded of={load} placeholder={<Placeholder />}>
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
