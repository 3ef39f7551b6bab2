import { Hono } from 'hono'
import type { GoogleToken } from '../../src/features/authentication/records.ts'
import { on } from '../api.ts'
import { fontFaces } from '../pages.ts'
import { refuse } from '../refusal.ts'
import { seeded } from '../world.ts'

/** The latest access token of each user. */
const state = seeded(() => ({ tokens: {} as Record<number, string> }))

const callback = '/api/merchant/callback'

/**
 * The stand-in for Google's pages, on which a business lets Kelvaro use its calendar. The last page sends its
 * address to the app.
 */
export const consent = new Hono()
  .get(callback, ({ html }) =>
    html(
      `<!doctype html><script>parent.postMessage({ webview: 'navigation', url: location.href }, '*')</script>`,
    ),
  )
  .get('/api/google/consent', ({ html }) =>
    html(`<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Google</title>
<style>${fontFaces}
  body { margin: 0; padding: 32px 24px; font: 16px/1.5 Poppins, sans-serif; color: #333 }
  h1 { font-weight: 600; font-size: 22px; line-height: 1.3 }
  a { display: block; margin-top: 16px; padding: 12px; border-radius: 24px; text-align: center; text-decoration: none; color: #0080c9 }
  a:first-of-type { margin-top: 32px; background: #0080c9; color: #fff }
</style>
<h1>Kelvaro wants to use your Google Calendar</h1>
<p>It will add meeting links to the bookings that you confirm.</p>
<a href="${callback}?code=4%2Fconsent" onclick="location.replace(this.href); return false">Allow</a>
<a href="${callback}?error=access_denied" onclick="location.replace(this.href); return false">Cancel</a>`),
  )

on('GoogleSignIn', 'member', ({ origin }) => `${origin}/api/google/consent`)
on('CheckGoogleConnection', 'member', ({ user }) => ({ is_connect_google: user.is_connect_google }))
on<{ code: string }>('GetGoogleToken', 'member', ({ data, user }): GoogleToken => {
  if (!data.code) refuse(['Google refused the connection', 'Google menolak sambungan ini'])
  user.is_connect_google = true
  state.tokens[user.user_id] = `access-${data.code}`
  return {
    tokens: { access_token: `access-${data.code}`, refresh_token: `refresh-${data.code}` },
    profile: { name: user.name, email: user.email || `${user.username}@example.com` },
  }
})
/** Only the latest token ends the connection, not one of an account that was replaced. */
on<{ access_token: string }>('RemoveGoogleAccessToken', 'member', ({ data, user }) => {
  if (data.access_token === state.tokens[user.user_id]) user.is_connect_google = false
})
