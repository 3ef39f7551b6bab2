import { loadAfterFirstScreen } from './firstScreen'
import type { Analytics } from './types'

const key = process.env.EXPO_PUBLIC_ANALYTICS_KEY

const client = loadAfterFirstScreen(async () => {
  const { PostHog } = await import('posthog-react-native')
  return new PostHog(key!, {
    host: process.env.EXPO_PUBLIC_ANALYTICS_HOST,
    captureAppLifecycleEvents: false,
    disableRemoteFeatureFlags: true,
    disableSurveys: true,
  })
})

type Client = Parameters<Parameters<typeof client>[0]>[0]

const send = (use: (client: Client) => void) => {
  if (key) client(use).catch(() => undefined)
}

/** Counts screen views and named events. Without a key it sends nothing. */
export const posthog: Analytics = {
  event: (name, properties) => send((service) => service.capture(name, properties)),
  screenView: (name) => send((service) => service.screen(name, { screen_name: name, screen_class: name })),
}
