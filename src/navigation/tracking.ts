import { analytics } from '../platform/analytics'
import { tracking } from '../platform/tracking'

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

const isSecret = /password|dataLogin|token|otp|code|secret/i

/** What analytics may know of a screen's parameters: no secrets, and nothing that JSON cannot write. */
function written(params: object | undefined) {
  try {
    const text = JSON.stringify(params, (key, value) => (isSecret.test(key) ? undefined : value))
    return text === '{}' ? undefined : text?.slice(0, 150)
  } catch {
    return undefined
  }
}

/** Reports a change of the visible screen, where the device allows it or has no such permission. */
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
