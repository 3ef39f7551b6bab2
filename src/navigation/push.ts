import type { Action, Dispatch } from 'redux'
import { translator } from '@/i18n'
import { nothing } from '@/state/persistence'
import { selectors } from '@/state/selectors'
import type { Slice } from '@/state/slice'
import { createReducer } from '@/state/slice'
import { types } from '@/state/types'
import { name } from './name'
import { service } from './service'
import { type Id, open } from './things'

export interface Opened {
  notification: { additionalData?: { entity?: string; entity_id?: string | number } }
}

interface ListenerQueue {
  actions: Action[]
}

declare module '@/state/slices' {
  interface Slices {
    listener: ListenerQueue
  }
}

export const listener = {
  handleNotification: (payload: { data: Opened; type: 'onOpened' }) => ({
    type: types.HANDLE_NOTIFICATION,
    payload,
  }),
  addListenerPending: (action: Action) => ({ type: types.LISTENER_PENDING, action }),
  resumeListenerPending: () => ({ type: types.LISTENER_RESUME }),
}

const initial: ListenerQueue = { actions: [] }

/** What each push message opens, by its `entity`. */
const targets: Record<string, (id: Id, dispatch: Dispatch) => void> = {
  upgrade_badge: open.badge,
  like_tips: open.tip,
  accept_live_moment: open.place,
  reject_live_moment: open.place,
  detail_balance: open.balanceEntry,
  booking_complain: open.complaint,
  complain_reject: open.complaint,
  need_confirmation: () =>
    service.push(name.MYTICKET_LIST, {
      statusCode: 'all',
      statusText: translator.t('waiting_for_confirmation'),
    }),
  booking_rejected: open.order,
  detail_broadcast: open.broadcast,
}

/**
 * A push message that is tapped while one of these shows has to wait. The launch opens it after the splash
 * screen. One that is tapped during the onboarding is lost: new users have no messages.
 */
const starting: (string | undefined)[] = [undefined, name.SPLASHSCREEN, name.ONBOARDING]

export const listenerSlice: Slice<'listener'> = {
  key: 'listener',
  stored: nothing,
  reducer: createReducer(initial, {
    [types.LISTENER_PENDING]: ({ actions }, { action }) => ({ actions: [...actions, action] }),
    [types.LISTENER_RESUME]: () => initial,
  }),
  units: [
    {
      types: types.HANDLE_NOTIFICATION,
      check: (action) =>
        starting.includes(service.getCurrentRoute()) ? listener.addListenerPending(action) : action,
      work({ payload }, { dispatch }) {
        const { additionalData } = (payload.data as Opened).notification
        if (!additionalData) return
        const { entity = '', entity_id } = additionalData
        service.renew(() => {
          if (Object.hasOwn(targets, entity)) targets[entity]!(entity_id, dispatch as Dispatch)
          else service.push(name.NOTIFICATION)
        })
      },
    },
    {
      types: types.LISTENER_RESUME,
      debounce: 1000,
      latest: true,
      check: (action, { getState }) => ({ ...action, payload: selectors.getListenerActions(getState()) }),
      work({ payload }, { dispatch }) {
        for (const action of payload) dispatch(action)
      },
    },
  ],
}
