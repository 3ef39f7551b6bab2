import type { Breadcrumb } from '@sentry/react-native'

/** What was touched carries the texts of the screen, and what was logged may carry anything: a report needs neither. */
const personal = /^(touch|ui\.|console)/

export const beforeBreadcrumb = (crumb: Breadcrumb) => (personal.test(crumb.category ?? '') ? null : crumb)
