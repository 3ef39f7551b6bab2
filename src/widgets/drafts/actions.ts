import type { ComponentProps } from 'react'
import { translator } from '@/i18n'
import { feature } from '@/state/feature'
import type { RootState } from '@/state/slices'
import { types } from '@/state/types'
import type { PickedMedia } from '@/utilities/media'
import type { UploadProgress } from '../media/UploadProgress'
import { Toast } from '../overlays/Toast'

/** Something that people write to others: a review, a live update, a tip, a new place, a complaint. */
export interface Draft {
  /** What its form keeps when a screen closes. */
  written: object
  /** The keys of the screens on which it is written. */
  screens: readonly string[]
  /** One that has arrived shows until its screens have closed. */
  state?: 'sending' | 'arrived'
  /** The sending that was begun last: who signs in next may write about the same thing before an older one ends. */
  sending?: object
  /** While its files are on their way. */
  progress?: ComponentProps<typeof UploadProgress>
  /** The server has published the review, but did not get these files. */
  missing?: { review_id: number; media: readonly PickedMedia[] }
}

const initial = {
  message: '' as unknown,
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
  rows: (_, setter) => ({
    change: setter<Change>(types.DRAFT_CHANGE, ({ all }, { about, next }) => {
      const { [about]: draft, ...others } = all
      if (!next) return { all: others }
      // Only a screen begins one: what comes late for somebody who has signed out is nobody's.
      if (!draft && !next.screens) return {}
      return { all: { ...others, [about]: { written: {}, screens: [], ...draft, ...next } } }
    }),
  }),
})

export const drafts = creators

/** Something is on its way, and would be lost with the app. With `kind` only what is about such things counts. */
export const isSending = ({ drafts }: RootState, kind = '') =>
  Object.entries(drafts.all).some(([about, draft]) => about.startsWith(kind) && draft?.state === 'sending')

export const draftsSlice = register(
  {},
  {
    // Who was sending something would not know why it never arrives. A session can end by itself, too.
    types: [types.AUTH_LOGOUT, types.AUTH_LOGOUT_OFFLINE],
    check(action, { getState }) {
      if (isSending(getState()))
        Toast.show({
          type: 'default',
          props: { type: 'warning', text: translator.t('signed_out_while_sending') },
        })
      return action
    },
  },
)
