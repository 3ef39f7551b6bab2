/**
 * Opens every screen of the app on a phone, and reports what looks wrong there. This saves pictures of them
 * all, in Indonesian on a small phone: `SHOTS=folder LOCALE=id-ID SIZE=360x640 npm test phone`.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { resetWorld } from '../../sandbox/world.ts'
import { name } from '../../src/navigation/name.ts'
import { table } from '../table.ts'
import { createPhone } from './phone.ts'
import type { Platform } from './types.ts'

const locale = process.env.LOCALE ?? 'en-US'

export function everyScreen(platform: Platform) {
  for (const person of new Set(table.map(([, , as]) => as)))
    test(`${platform}: ${person ?? 'a guest'} sees every screen whole`, async () => {
      resetWorld()
      const phone = createPhone(platform, { as: person, locale })
      const faults: string[] = []
      await phone.settled()
      for (const [route, params, , before] of table.filter(([, , as]) => as === person)) {
        if (before) await phone.dispatch(before)
        await phone.go(name[route], params)
        faults.push(...(await phone.faults()).map((fault) => `${route}: ${fault}`))
        await phone.shoot(route)
      }
      phone.end()
      assert.deepEqual([...faults, ...phone.errors], [])
    })
}
