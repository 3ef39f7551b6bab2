// Starts the stand-in API server and the app in the browser, and installs what is missing first. Both answer this machine
// only, or with the setting LAN=1 phones in its network, too.
import { connect } from 'node:net'
import { install, run, start } from './tools.mjs'

const api = Number(process.env.API_PORT ?? 4010)
const web = Number(process.env.WEB_PORT ?? 8081)

const isTaken = (port) =>
  new Promise((answer) => {
    const call = connect(port, 'localhost', () => {
      call.destroy()
      answer(true)
    }).on('error', () => answer(false))
  })

for (const [setting, port] of Object.entries({ API_PORT: api, WEB_PORT: web }))
  if (await isTaken(port)) {
    console.log(
      `Something answers at port ${port} already. End it, or choose another port: ${setting}=${port + 1} npm start`,
    )
    process.exit(1)
  }

// These signals alone would leave the server and the bundler running: `start` ends them on `exit`.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit())

install()
await run('node scripts/prepare-web.mjs && node scripts/answers.mjs')
start(`node --watch --disable-warning=MODULE_TYPELESS_PACKAGE_JSON sandbox/index.ts ${api}`)
start(`expo start ${process.env.LAN ? '--lan' : '--localhost'} --port ${web}`, {
  env: {
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    EXPO_PUBLIC_API_HOST: process.env.EXPO_PUBLIC_API_HOST ?? `http://localhost:${api}`,
    EXPO_PUBLIC_OTP_ALERT: 'true',
  },
})

/** The first request makes the bundler read the whole app; afterwards the browser needn't wait for it. */
async function warmUp() {
  for (;;) {
    try {
      const page = await (await fetch(`http://localhost:${web}`)).text()
      const script = page.match(/<script src="([^"]+)"/)?.[1]
      if (script)
        return await (await fetch(new URL(script.replaceAll('&amp;', '&'), `http://localhost:${web}`))).text()
    } catch {}
    await new Promise((done) => setTimeout(done, 300))
  }
}

console.log('Getting the app ready …')
await warmUp()
console.log(`
  The app:      http://localhost:${web}
  Its server:   http://localhost:${api}   (its log: /sandbox/log)

  Sign in as    ayu    a traveller
                bima   with a business
                citra  whose name is long
                dewa   whose account is suspended
                eka    without an e-mail address
  Password      Kelvaro#2026

  Codes that would go to a phone are shown and filled in by the app. Stop with Ctrl+C.
`)
