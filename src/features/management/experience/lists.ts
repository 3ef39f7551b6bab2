import type { StoredExperience } from './records'

const lists = [
  ...([
    'files',
    'theme_id',
    'mood_id',
    'language',
    'language_id',
    'cancellation_terms',
    'slot_time',
  ] as const),
  ...(['base_group_price', 'base_private_group_price', 'group_price', 'private_group_price'] as const),
] satisfies (keyof StoredExperience)[]

/** The server may leave out lists that are empty. */
export const withEmptyLists = (stored: StoredExperience): StoredExperience => ({
  ...stored,
  ...Object.fromEntries(lists.map((list) => [list, stored[list] ?? []])),
})
