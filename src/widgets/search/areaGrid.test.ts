import { areaGrid } from './areaGrid'

test.each([
  [0, [], 75.5],
  [3, [3], 75.5],
  [4, [4], 75.5],
  [5, [3, 2], 106],
  [7, [4, 3], 75.5],
  [9, [4, 4], 75.5],
])('%i areas', (count, rows, tile) => {
  const grid = areaGrid(Array(count).fill('Bali'), 390)
  expect(grid.rows.map((row) => row.length)).toEqual(rows)
  expect(grid.tile).toBe(tile)
})
