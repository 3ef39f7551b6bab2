export { posthog as analytics } from './posthog'
