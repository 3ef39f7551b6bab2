import { isNeedUpdate, isNewer } from './versions'

test.each([
  ['1.2', '1.2.1', [false, false, true]],
  ['1.9.0', '1.10.0', [false, true, false]],
  ['2.0.0', '1.5.3', [false, true, true]],
  ['1.0.0', undefined, [false, false, false]],
])('from %s to %s', (currentVersion, updateVersion, needed) => {
  const indexes = [0, 1, 2] as const
  expect(
    indexes.map((versionIndex) => isNeedUpdate({ currentVersion, updateVersion, versionIndex })),
  ).toEqual(needed)
})

test.each([
  ['1.10.0', '1.9.5', true],
  ['1.9.5', '1.10.0', false],
  ['1.1.0', '2.0.5', false],
  ['1.2', '1.2.0', false],
])('%s after %s: %s', (update, current, newer) => expect(isNewer(update, current)).toBe(newer))
