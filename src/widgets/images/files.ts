import { useCallback } from 'react'
import { shallowEqual, useSelector } from 'react-redux'
import { AppConfig } from '@/api/AppConfig'
import { storedFile } from '@/api/storedFile'
import type { PictureProps, RemoteFile } from '@/platform/types'
import { buildRequestHeadersImage } from '@/state/headers'

export type PictureSource = PictureProps['source'] | null

/** A storage key, an address, a picture of the app, or a source made by the caller. */
export type PictureValue = PictureSource | string

type Headers = Record<string, string>

const isAddress = (text: string) => text.includes('http')

/**
 * Sends the session to our own server only, whatever the caller passes. Storage keys belong to that server,
 * too.
 */
export const safeHeaders = (uri = '', headers?: Headers) =>
  !isAddress(uri) || uri.startsWith(`${AppConfig.API_HOST}/`) ? headers : undefined

function sourceOf(value: PictureValue, headers: Headers): PictureSource {
  if (typeof value !== 'string') return value
  if (!value) return undefined
  return isAddress(value) ? { uri: value } : { uri: storedFile(value), headers }
}

interface ToSource {
  (text: string | undefined): RemoteFile | undefined
  (value: PictureValue): PictureSource
}

/** Returns a function that turns a storage key or an address into a source for pictures and players. */
export function useStoredFile() {
  const headers = useSelector(buildRequestHeadersImage, shallowEqual) as Headers
  return useCallback((value: PictureValue) => sourceOf(value, headers), [headers]) as ToSource
}
