import type { Action } from 'redux'
import { translator } from '../i18n'
import { createReducer } from '../state/createReducer'
import type { Slice } from '../state/feature'
import { nothing } from '../state/persistence'
import { selectors } from '../state/selectors'
import { types } from '../state/types'
import { name } from './name'
import { service } from './service'

export interface Opened {
  notification: { additionalData?: { entity?: string; entity_id?: string | number } }
}

interface ListenerQueue {
  actions: Action[]
}

declare module '../state/slices' {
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

type Id = string | number | null | undefined

/** Opens what a push message is about. */
const open: Record<string, (id: Id, dispatch: (action: Action) => void) => void> = {
  upgrade_badge: () => service.navigate(name.PROFILE_BADGE),
  like_tips: (review_id) => service.navigate(name.DETAIL_INSIDER_TIPS, { review_id }),
  accept_live_moment: openPlace,
  reject_live_moment: openPlace,
  detail_balance: (balanceId) => service.navigate(name.BALANCE_HISTORY_DETAIL, { balanceId }),
  booking_complain: (complaintId) => service.navigate(name.COMPLAINT_DETAIL, { complaintId }),
  complain_reject: (complaintId) => service.navigate(name.COMPLAINT_DETAIL, { complaintId }),
  need_confirmation: () =>
    service.navigate(name.MYTICKET_LIST, {
      statusCode: 'all',
      statusText: translator.t('waiting_for_confirmation'),
    }),
  booking_rejected: (orderId) => service.navigate(name.ORDER_DETAIL, { orderId }),
  detail_broadcast: (broadcastId) => service.navigate(name.BROADCAST_DETAIL, { broadcastId }),
}

export function openPlace(place_id: Id, dispatch: (action: Action) => void) {
  dispatch({ type: types.SET_PLACE_ID, payload: { place_id } } as Action)
  service.push(name.DETAIL_SUIT, { place_id })
}

/** No screen can be opened over these; the launch replays what waited. */
const parking: (string | undefined)[] = [undefined, name.SPLASHSCREEN, name.ONBOARDING]

export const listenerSlice: Slice = {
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
        parking.includes(service.getCurrentRoute()) ? listener.addListenerPending(action) : action,
      work({ payload }, { dispatch }) {
        const { additionalData } = (payload.data as Opened).notification
        if (!additionalData) return
        const { entity = '', entity_id } = additionalData
        if (Object.hasOwn(open, entity)) open[entity]!(entity_id, dispatch)
        else service.navigate(name.NOTIFICATION)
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
