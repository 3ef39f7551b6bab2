import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, visit, writeLoosely } from './app.ts'
import { table } from './table.ts'

for (const person of new Set(table.map(([, , as]) => as)))
  test(`${person ?? 'a guest'} sees the same when numbers and texts come as each other, and what is empty doesn't come`, async () => {
    const page = await openApp({ as: person })
    await page.getByRole('tab').first().waitFor()
    const [loose, ordinary]: Record<string, string[]>[] = [{}, {}]
    for (const [route, params, , before] of table.filter(([, , as]) => as === person))
      for (const seen of [loose!, ordinary!]) {
        writeLoosely(seen === loose)
        await visit(page, route, params, before)
        const text = await page.locator('body').innerText()
        // Countdowns differ between the two visits.
        seen[route] = text.replace(/(\d\d\s*:\s*)+\d\d/g, '').split('\n')
      }
    assert.deepEqual(loose, ordinary)
  })
