import type { Language } from '@/i18n'
import { device } from '@/platform/device'
import { feature, sendData, type With } from './feature'
import { only } from './persistence'
import { selectors } from './selectors'
import { types } from './types'

export interface DeeplinkData {
  entity?: string
  entity_id?: string
  title?: string
}

export const deviceLanguage = (): Language => (device.locale() === 'in_ID' ? 'id' : 'en')

const initial = {
  lang: deviceLanguage(),
  setLang: false,
  phoneType: '',
  systemVersion: '',
  statusGetConfig: false as string | false,
  configData: null as unknown,
  message: '' as unknown,
  entityName: null as string | null | undefined,
  entityId: null as string | null | undefined,
  entityTitle: null as string | null | undefined,
  /** Goes up when "Try Again" on a broken screen clears the slices. Open screens are rebuilt then. */
  timesStartedAnew: 0,
  /** Counts the links that were opened: the same one may come twice, and is followed twice. */
  linkCount: 0,
}

declare module './slices' {
  interface Slices {
    main: typeof initial
  }
}

const { creators, register } = feature({
  key: 'main',
  initial,
  stored: only('setLang', 'lang'),
  rows: (request, setter) => ({
    clearData: setter(types.CLEAR_DATA),
    /** Clears what the server has sent: a screen that has broken on it would break again. */
    startAnew: setter(types.START_ANEW),
    onScreenNavigate: setter(types.ON_SCREEN_NAVIGATE),
    onAppActive: setter(types.ON_APP_ACTIVE),
    set: setter<Partial<typeof initial>>(types.MAIN_SET, (_, fields) => fields),
    lauchApp: setter(types.LAUNCH_APP),
    finishLang: setter(types.FINISH_LANG),
    togglePushNotification: setter<unknown>(types.TOGGLE_PUSH_NOTIFICATION),
    saveDeviceInfo: setter<{ phoneType?: string; systemVersion?: string }>(
      types.SAVE_DEVICE_INF0,
      (_, { phoneType = '', systemVersion = '' }) => ({ phoneType, systemVersion }),
    ),
    getFile: request<{ data: object }>({
      type: types.GET_FILE_S3,
      endpoint: 'GetFileS3',
      send: ({ data }) => data,
      timing: { debounce: 100 },
    }),
    getConfig: request<{ key: string }, unknown>({
      type: types.GET_CONFIG,
      endpoint: 'GetConfig',
      status: 'statusGetConfig',
      forInstallation: true,
      send: ({ key }) => ({ key }),
      keep: ({ data }) => ({ configData: data }),
    }),
    /** Tells the server where the device is. */
    setLocation: request<With<{ lat: number; lng: number }>>({
      type: types.SET_LOCATION,
      endpoint: 'SavedLocation',
      timing: { debounce: 10 },
      send: sendData,
    }),
    setDeeplinkData: setter<DeeplinkData>(
      types.SET_DEEPLINK_DATA,
      ({ linkCount }, { entity, entity_id, title }) => ({
        entityName: entity,
        entityId: entity_id,
        entityTitle: title,
        linkCount: linkCount + 1,
      }),
    ),
    clearDeeplinkData: setter(types.CLEAR_DEEPLINK_DATA, () => ({
      entityName: null,
      entityId: null,
      entityTitle: null,
    })),
  }),
  handlers: {
    // Signing out clears nothing here: the language and the device stay the same.
    [types.CLEAR_DATA]: (slice) => slice,
    [types.START_ANEW]: (slice) => ({ ...slice, timesStartedAnew: slice.timesStartedAnew + 1 }),
  },
})

export const main = {
  ...creators,
  toggleLang: (selectedLang?: Language) => ({ type: types.TOGGLE_LANG, selectedLang }),
}

export const mainSlice = register(
  {},
  { types: types.ON_SCREEN_NAVIGATE, latest: true },
  {
    types: types.ON_APP_ACTIVE,
    latest: true,
    check: (action, { getState }) => (selectors.isLogin(getState()) ? action : undefined),
  },
  { types: types.TOGGLE_PUSH_NOTIFICATION, latest: true },
  {
    types: [types.TOGGLE_LANG, types.FINISH_LANG],
    latest: true,
    cancelTypes: [types.CLEAR_DATA],
    work({ selectedLang }, { dispatch, getState }) {
      const lang: Language = selectedLang ?? (selectors.getLang(getState()) === 'id' ? 'en' : 'id')
      dispatch(main.set({ lang, setLang: true }))
    },
  },
)
