import { AppConfig } from '@/api/AppConfig'
import { device } from '@/platform/device'
import { google } from '@/platform/google'

export const initGoogleSignIn = () =>
  google.configure(device.os === 'android' ? AppConfig.WEB_CLIENT_ID_ANDROID : AppConfig.WEB_CLIENT_ID_IOS)

/** Hands over the one-time server code of the chosen account, unless the sign-in is cancelled or fails. */
export async function googleSignIn(onGetToken: (serverCode: string) => void, isSignOutFirst = false) {
  const account = await google.signIn(isSignOutFirst).catch(() => undefined)
  if (account?.serverAuthCode) onGetToken(account.serverAuthCode)
}

/** The `code` in an address; undefined if there is none or it can't be decoded. */
export function codeOf(url: string) {
  const code = [...url.matchAll(/[?&]code=([^&#]*)/g)].at(-1)?.[1]
  try {
    return code && decodeURIComponent(code)
  } catch {
    return undefined
  }
}
