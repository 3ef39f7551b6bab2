import type { ComponentProps } from 'react'
import { translator } from '@/i18n'
import { feature } from '@/state/feature'
import { only } from '@/state/persistence'
import { selectors } from '@/state/selectors'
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

/** By what they are about. */
type Drafts = Record<string, Draft | undefined>

const initial = {
  message: '' as unknown,
  all: {} as Drafts,
  /** Of somebody whose session has ended by itself: they wait until he has signed in again. */
  left: undefined as { user: string; all: Drafts } | undefined,
}
type Slice = typeof initial

declare module '@/state/slices' {
  interface Slices {
    drafts: typeof initial
  }
}

/** What people have written, without the screens and requests of the moment. */
const writtenOf = (all: Drafts): Drafts =>
  Object.fromEntries(
    Object.entries(all).flatMap(([about, draft]) => {
      if (!draft || draft.state === 'arrived') return []
      const { written, missing } = draft
      return [[about, { written, missing, screens: [] }]]
    }),
  )

interface Change {
  about: string
  /** Nothing takes the draft away. */
  next?: Partial<Draft>
}

const { creators, register } = feature({
  key: 'drafts',
  initial,
  // Phones end an app that waits behind their camera: what was written is there again.
  stored: { ...only('all', 'left'), parts: { all: writtenOf } },
  rows: (_, setter) => ({
    change: setter<Change>(types.DRAFT_CHANGE, ({ all }, { about, next }) => {
      const { [about]: draft, ...others } = all
      if (!next) return { all: others }
      // Only a screen begins one: what comes late for somebody who has signed out is nobody's.
      if (!draft && !next.screens) return {}
      return { all: { ...others, [about]: { written: {}, screens: [], ...draft, ...next } } }
    }),
  }),
  handlers: {
    [types.AUTH_LOGOUT]: () => initial,
    [types.AUTH_LOGOUT_OFFLINE]: (slice: Slice, { user }: { user?: unknown }) =>
      user ? { ...slice, left: { user: `${user}`, all: writtenOf(slice.all) } } : slice,
    [types.CLEAR_DATA]: ({ left }: Slice) => ({ ...initial, left }),
    [types.GET_PROFILE_SUCCESS](slice: Slice, { payload }) {
      const { left, all } = slice
      if (!left) return slice
      const isTheirs = left.user === `${payload.data?.user_id}`
      return { ...slice, left: undefined, all: { ...(isTheirs && left.all), ...all } }
    },
  },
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
      return { ...action, user: selectors.userID(getState()) }
    },
  },
)
