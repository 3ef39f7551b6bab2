import { feature } from '../../state/feature'
import { only } from '../../state/persistence'
import type { Status } from '../../state/slices'
import { types } from '../../state/types'
import { formOf } from '../../utilities/forms'
import { appendMedia, type PickedMedia } from '../../utilities/media'
import type { ServiceChat } from './records'

interface Service {
  service_id: number | string
}

const initial = {
  message: '' as unknown,
  statusGetListChat: '' as Status,
  statusCreateChat: '' as Status,
  dataChatList: {} as Partial<ServiceChat & Service>,
}

declare module '../../state/slices' {
  interface Slices {
    complaint: typeof initial
  }
}

interface Answer extends Service {
  description: string
  media: PickedMedia[]
  role?: 'dovuzezez' | 'merchant'
}

const { creators, register } = feature({
  key: 'complaint',
  initial,
  stored: only('dataChatList'),
  rows: (request) => ({
    getListChat: request<Service, ServiceChat>({
      type: types.GET_LIST_CHAT,
      endpoint: 'GetListChat',
      status: 'statusGetListChat',
      timing: { latest: true },
      send: ({ service_id }) => ({ service_id }),
      // Answers must not go to another conversation than the one that is read.
      keep: ({ data }, _, { service_id }) => ({ dataChatList: { ...data, service_id } }),
    }),
    createChat: request<Answer>({
      type: types.CREATE_CHAT,
      endpoint: 'CreateChat',
      status: 'statusCreateChat',
      once: true,
      async send({ service_id, description, media, role }) {
        const form = formOf({ service_id, description })
        await appendMedia(form, 'media', media)
        if (role) form.append('role', role)
        return form
      },
    }),
  }),
})

export const complaint = creators
export const complaintSlice = register()
