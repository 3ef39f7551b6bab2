import type { Breadcrumb } from '@sentry/react-native'

/** Left out of crash reports: touches contain texts from the screen, and logs may contain anything. */
const personal = /^(touch|ui\.|console)/

/** What follows the path of an address may contain codes and names. */
const withoutQuery = (value: unknown) => (typeof value === 'string' ? value.replace(/[?#].*$/s, '') : value)

export function beforeBreadcrumb(crumb: Breadcrumb): Breadcrumb | null {
  if (personal.test(crumb.category ?? '')) return null
  const data = crumb.data && Object.entries(crumb.data).map(([name, value]) => [name, withoutQuery(value)])
  return data ? { ...crumb, data: Object.fromEntries(data) } : crumb
}
