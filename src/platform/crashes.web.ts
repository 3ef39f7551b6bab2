import { beforeBreadcrumb } from './breadcrumbs'
import { loadAfterFirstScreen } from './firstScreen'
import type { Crashes } from './types'

let report: (error: unknown) => void = () => undefined

const onError = (event: ErrorEvent) => report(event.error)
const onRejection = (event: PromiseRejectionEvent) => report(event.reason)

/** The library for crash reports is large: it is loaded after the first screen, or with the first crash. */
export const crashes: Crashes = {
  start({ address, environment }) {
    if (!address) return
    const reporter = loadAfterFirstScreen(async () => {
      const sentry = await import('@sentry/react-native')
      sentry.init({
        dsn: address,
        environment,
        tracesSampleRate: 1,
        tracePropagationTargets: [],
        beforeBreadcrumb,
      })
      // From here on the library listens for errors itself.
      removeEventListener('error', onError)
      removeEventListener('unhandledrejection', onRejection)
      return sentry
    })
    report = (error) => void reporter((sentry) => sentry.captureException(error), true)
    addEventListener('error', onError)
    addEventListener('unhandledrejection', onRejection)
    reporter(() => undefined)
  },
  wrap: (root) => root,
  capture: (error) => report(error),
}
