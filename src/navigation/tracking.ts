import { analytics } from '@/platform/analytics'
import { tracking } from '@/platform/tracking'

export const eventsCategory = {
  NAVNAVIGATE: 'navigation_navigate',
  NAVPARAMS: 'navigation_with_param',
  CHOOSEMOOD: 'choose_mood',
  CLICKTHISORTHATCLICK: 'click_this_or_that',
  LIKESUITCASERECOMMENDATION: 'like_suit_case_recommendation',
  UNLIKESUITCASERECOMMENDATION: 'unlike_suit_case_recommendation',
  CLICKPLACEDETAIL: 'click_place_detail',
  CTA_PEDULILINDUNGI: 'cta_pedulilindungi',
} as const

export const tracker = analytics

interface Route {
  name: string
  params?: object
}

/** Names of parameters that may hold secrets or personal data. */
const isPrivate =
  /password|token|secret|otp|phone|mail|account|user|person|^(code|keyword|name)$|^(?!status).*Code$|link|ur[il]$/i

/** The parameters as a short text. Objects are left out: they may hold personal data. */
function written(params: object = {}) {
  const told = Object.entries(params).filter(
    ([name, value]) => !isPrivate.test(name) && ['string', 'number', 'boolean'].includes(typeof value),
  )
  return told.length > 0 && JSON.stringify(Object.fromEntries(told)).slice(0, 150)
}

/** Reports a change of the visible screen, if the user allows tracking or the device has no such setting. */
export async function trackScreen(previous: Route | null, current: Route | null) {
  if (!previous || !current || current.name === previous.name) return
  const status = await tracking.status()
  if (status !== 'authorized' && status !== 'unavailable') return
  tracker.event('Navigation', { Screen: current.name })
  tracker.screenView(current.name)
  tracker.event(eventsCategory.NAVNAVIGATE, { from: previous.name, to: current.name })
  const data = written(current.params)
  if (data) tracker.event(eventsCategory.NAVPARAMS, { screen: current.name.slice(0, 50), data })
}
