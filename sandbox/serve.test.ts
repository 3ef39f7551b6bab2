import { readInside } from './serve'

test.each([
  ['sandbox/index.ts', true],
  ['../package.json', false],
  ['sandbox/../../package.json', false],
  ['..', false],
])('of %s the folder gives out: %s', async (path, isGiven) => {
  const folder = __dirname
  expect(!!(await readInside(folder, path.replace('sandbox/', '')))).toBe(isGiven)
})
