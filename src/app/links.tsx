import { useEffect, useRef } from 'react'
import { useSelector, useStore } from 'react-redux'
import type { Dispatch } from 'redux'
import { authentication } from '@/features/authentication/actions'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { open } from '@/navigation/things'
import { links } from '@/platform/links'
import { type DeeplinkData, main } from '@/state/main'
import { openArrivals } from '@/state/running'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'

/** Only the title is decoded, since users read it. If it can't be decoded, it stays as it is. */
function decoded(title: string | undefined) {
  try {
    return title && decodeURIComponent(title)
  } catch {
    return title
  }
}

/** The parameters of a link, not decoded except for the title. Of two with the same name, the last counts. */
function readLink(url: string): DeeplinkData | undefined {
  const pairs = Object.fromEntries(
    [...url.matchAll(/[?&]([^=#]+)=([^&#]*)/g)].map(([, key, value]) => [key, value]),
  )
  const { entity, entity_id, title } = pairs
  return entity ? { entity, entity_id, title: decoded(title) } : undefined
}

/** Stores the parameters of each link that opens the app. `DeeplinkHandler` follows the link. */
export function DeeplinkListener() {
  const { dispatch, getState } = useStore<RootState>()
  useEffect(
    () =>
      links.listen((url) => {
        const link = readLink(url)
        if (link) openArrivals(getState, () => dispatch(main.setDeeplinkData(link)))
      }),
    [],
  )
  return null
}

interface Target {
  /** A link for members asks guests to sign in first. One for guests does nothing for a member. */
  for?: 'member' | 'guest'
  open(id: string | undefined | null, title: string | undefined | null, dispatch: Dispatch): void
}

const opens = (thing: keyof typeof open, whom?: Target['for']): Target => ({
  for: whom,
  open: (id, _, dispatch) => open[thing](id, dispatch),
})

const place = opens('place')
const experience = opens('experience')
const collection: Target = {
  for: 'member',
  open: (collection_id, title) =>
    service.push(name.WISHLIST_BY_MY_COLLECTION_COPY, {
      collection_id: collection_id!,
      title: title ?? undefined,
      is_copy: 1,
    }),
}
const order = opens('order', 'member')
const complaint = opens('complaint', 'member')

const reactivation: Target = {
  for: 'guest',
  open: (service_id, _, dispatch) =>
    dispatch(
      authentication.reactivateUser({
        service_id,
        cb: () => service.dispatch(reset([name.STEP_SUCCESS_REACTIVATE])),
      }),
    ),
}

/** What each link opens. */
const targets: Record<string, Target> = {
  destination_detail: place,
  detail_destination: place,
  experience_detail: experience,
  detail_experience: experience,
  experience_id: experience,
  collection_id: collection,
  copy_collection: collection,
  dovuzezez_booking_detail: opens('ticket', 'member'),
  dovuzezez_list: { for: 'member', open: () => service.push(name.MYTICKET_DASHBOARD) },
  merchant_list: { for: 'member', open: () => service.push(name.MANAGE_BUSINESS) },
  dashboard: { for: 'member', open: () => service.push(name.MANAGE_BUSINESS) },
  merchant_booking_detail: order,
  reject_booking: order,
  confirm_booking: order,
  reject_complain: complaint,
  approve_complain: complaint,
  reactivate_user: reactivation,
  reset_password: {
    for: 'guest',
    open: () => service.push(name.FORGOT_PASSWORD_STEP_3, { from: 'deeplink' }),
  },
  referral_code: {
    for: 'guest',
    open: (id) => service.push(name.REGISTER_STEP_1, { referralCode: id ?? undefined }),
  },
}

function follow(state: RootState, dispatch: Dispatch) {
  const entity = selectors.entityName(state)
  if (!entity) return
  const target = Object.hasOwn(targets, entity) ? targets[entity] : undefined
  const isLogin = selectors.isLogin(state)
  // The link stays stored until the guest has signed in.
  if (target?.for === 'member' && !isLogin) {
    if (service.getCurrentRoute() !== name.LOGIN) service.push(name.LOGIN)
    return
  }
  dispatch(main.clearDeeplinkData())
  if (target?.for === 'guest' && isLogin) return
  target?.open(selectors.entityId(state), selectors.entityTitle(state), dispatch)
}

/** Follows the stored link. Drawn with the tabs, so that a link waits for the end of the onboarding. */
export function DeeplinkHandler() {
  const { getState, dispatch } = useStore<RootState>()
  const count = useSelector((root: RootState) => root.main.linkCount)
  const isLogin = useSelector(selectors.isLogin)
  const last = useRef({ count, isLogin })
  const goOn = () => follow(getState(), dispatch)

  useEffect(goOn, [])
  useEffect(() => {
    const isNew = count !== last.current.count || (isLogin && !last.current.isLogin)
    last.current = { count, isLogin }
    if (isNew) setTimeout(goOn, 200)
  }, [count, isLogin])
  return null
}
