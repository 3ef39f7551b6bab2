import { feature, sendData, type With } from '@/state/feature'
import type { Status } from '@/state/slices'
import { types } from '@/state/types'
import type { ContactUs } from '../records'

const initial = { status: '' as Status, message: '' as unknown, totalUnread: 0 }

type Chat = typeof initial

declare module '@/state/slices' {
  interface Slices {
    chat: Chat
  }
}

const { creators, register } = feature({
  key: 'chat',
  initial,
  rows: (request) => ({
    /** Starts a conversation with customer service. The complaint feature loads and sends its messages. */
    createContactUs: request<With<ContactUs>, { service_id: number }>({
      type: types.CREATE_CONTACT_US,
      endpoint: 'CreateContactUs',
      cb: 'both',
      coversApp: true,
      addsOne: true,
      send: sendData,
    }),
  }),
})

export const chat = creators
export const chatSlice = register()
