import type { TextKey } from '@/i18n'

/** What a form needs, as it is called there, and whether it is there. */
export type Need = [label: TextKey, isThere: unknown]

export const firstMissing = (needs: Need[]) => needs.find(([, isThere]) => !isThere)?.[0]
