import type { Breadcrumb } from '@sentry/react-native'

/** What was touched carries the texts of the screen, and what was logged may carry anything: a report needs neither. */
const personal = /^(touch|ui\.|console)/

/** Behind the path of an address stand codes and names. */
const withoutQuery = (value: unknown) => (typeof value === 'string' ? value.replace(/[?#].*$/s, '') : value)

export function beforeBreadcrumb(crumb: Breadcrumb): Breadcrumb | null {
  if (personal.test(crumb.category ?? '')) return null
  const data = crumb.data && Object.entries(crumb.data).map(([name, value]) => [name, withoutQuery(value)])
  return data ? { ...crumb, data: Object.fromEntries(data) } : crumb
}
