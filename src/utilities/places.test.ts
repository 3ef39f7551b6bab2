import { getDistanceLocation } from './places'

test.each([
  ['nowhere', [-8.65, 115.21, -8.65, 115.21], 0],
  ['a degree northwards', [0, 115, 1, 115], 111195],
  ['from Denpasar to Jakarta', [-8.65, 115.2167, -6.2088, 106.8456], 962014],
  ['to the other end of the earth', [-8.65, 115.21, 8.65, -64.79], 20015087],
] as const)('%s', (_, [latitude1, longitude1, latitude2, longitude2], metres) => {
  expect(getDistanceLocation(latitude1, longitude1, latitude2, longitude2)).toBe(metres)
})
