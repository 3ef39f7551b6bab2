import type { Headers } from '@/api/doRequest'
import { selectors } from './selectors'
import type { RootState } from './slices'

const isKnown = (language: unknown) => language === 'id' || language === 'en'

/** The one language of texts, dates and requests: the member's as soon as it is known, else the device's. */
export function languageOf(state: RootState) {
  const own = selectors.isLogin(state) && selectors.appLanguage(state)
  return own && isKnown(own) ? own : selectors.getLang(state)
}

export const buildRequestHeadersNoCache = (state: RootState): Headers => ({
  'Content-Type': 'application/json',
  'Cache-Control': 'no-cache',
  Pragma: 'no-cache',
  Expires: 0,
  lang: languageOf(state),
})

/** For pictures and files fetched by storage key. */
export const buildRequestHeadersImage = (state: RootState): Headers => ({
  vodovuvodo: selectors.apiToken(state) ?? '',
})

export const buildRequestHeaders = (state: RootState): Headers => ({
  ...buildRequestHeadersImage(state),
  ...buildRequestHeadersNoCache(state),
})

export const buildRequestHeadersFormData = (state: RootState): Headers => ({
  ...buildRequestHeaders(state),
  Accept: 'application/json',
  'Content-Type': 'multipart/form-data',
})
