import { limitsOf } from './usePartySheet'

test.each([
  ['between the limits', { adult: '2', child: 1 }, 4, 2, [false, false]],
  ['with the last place taken', { adult: 2, child: '2' }, 4, 2, [true, false]],
  ['at the smallest', { adult: '2', child: '' }, 4, 2, [false, true]],
  ['without a minimum', { adult: 1, child: 0 }, 4, undefined, [false, false]],
])('a party %s', (_, party, quota, minimum, expected) => {
  const { isExceedLimit, isExceedMinimalLimit } = limitsOf(party, quota, minimum)
  expect([isExceedLimit, isExceedMinimalLimit]).toEqual(expected)
})
