import { withoutNulls } from './reply'

test('null becomes an empty list where one belongs, and is left out elsewhere, at any depth', () => {
  const sent = { code: 200, error: null, data: { reviews: [{ reply: null, merchant: null }, null], page: 1 } }
  expect(withoutNulls(sent)).toEqual({ code: 200, data: { reviews: [{ reply: [] }], page: 1 } })
})
