import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, visit, writeLoosely } from './app.ts'
import { table } from './table.ts'

for (const person of new Set(table.map(([, , as]) => as)))
  test(`${person ?? 'a guest'} sees the same when numbers come as texts and empty lists don't come`, async () => {
    const page = await openApp({ as: person })
    await page.getByRole('tab').first().waitFor()
    const differences: object[] = []
    for (const [route, params, , before] of table.filter(([, , as]) => as === person)) {
      const seen: string[] = []
      for (const isLoose of [true, false]) {
        writeLoosely(isLoose)
        await visit(page, route, params, before)
        const text = await page.locator('body').innerText()
        // Time goes on.
        seen.push(text.replace(/\d\d:\d\d/g, ''))
      }
      if (seen[0] !== seen[1]) differences.push({ route, loose: seen[0], ordinary: seen[1] })
    }
    assert.deepEqual(differences, [])
  })
