import { captureException, init, wrap } from '@sentry/react-native'
import { beforeBreadcrumb } from './breadcrumbs'
import type { Crashes } from './types'

export const crashes: Crashes = {
  start({ address, environment }) {
    // No `tracePropagationTargets`: the API server gets no tracing headers, which it doesn't know.
    init({
      dsn: address,
      environment,
      tracesSampleRate: 1,
      tracePropagationTargets: [],
      enabled: !!address,
      beforeBreadcrumb,
    })
  },
  wrap: (root) => wrap(root) as typeof root,
  capture: (error) => void captureException(error),
}
