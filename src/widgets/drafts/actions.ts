import { feature } from '@/state/feature'
import { only } from '@/state/persistence'
import { types } from '@/state/types'
import type { PickedMedia } from '@/utilities/media'

/** Something that people write to others: a review, a live update, a tip, a new place, a complaint. */
export interface Draft {
  /** What its form keeps when a screen closes. */
  written: object
  /** The server has published the review, but did not get these files. */
  missing?: { review_id: number; media: readonly PickedMedia[] }
}

const initial = {
  /** By what they are about. */
  all: {} as Record<string, Draft | undefined>,
}

declare module '@/state/slices' {
  interface Slices {
    drafts: typeof initial
  }
}

interface Change {
  about: string
  /** Nothing takes the draft away. */
  next?: Partial<Draft>
}

const { creators, register } = feature({
  key: 'drafts',
  initial,
  // Phones end an app that waits behind their camera: what was written is there again.
  stored: only('all'),
  rows: (_, setter) => ({
    change: setter<Change>(types.DRAFT_CHANGE, ({ all }, { about, next }) => {
      const { [about]: draft, ...others } = all
      return { all: next ? { ...others, [about]: { written: {}, ...draft, ...next } } : others }
    }),
  }),
})

export const drafts = creators
export const draftsSlice = register()
