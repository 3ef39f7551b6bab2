import { nearest, scaleOf } from './scale'

const box = { left: 40, right: 340, top: 10, bottom: 170 }

test.each([
  [
    [0, 0],
    [0, 1],
  ],
  [
    [3, 2],
    [0, 1, 2, 3],
  ],
  [
    [0, 786_000],
    [0, 200_000, 400_000, 600_000, 800_000],
  ],
  [
    [-30, 50],
    [-40, -20, 0, 20, 40, 60],
  ],
])('values %j get the ticks %j, and all lie in the box', (values, ticks) => {
  const points = values.map((value, i): [number, number] => [1000 * i, value])
  const scale = scaleOf(points, box)
  expect(scale.ticks).toEqual(ticks)
  expect([scale.x(0), scale.x(1000), scale.y(ticks[0]!), scale.y(ticks.at(-1)!)]).toEqual([40, 340, 170, 10])
})

test('a touch tells the point beside it; without points there is nothing to name', () => {
  const points = [0, 10, 20, 30].map((time): [number, number] => [time, 1])
  const { x, days } = scaleOf(points, box)
  expect([0, 195, 400].map((position) => nearest(points, x, position))).toEqual([0, 20, 30])
  expect(days).toEqual([0, 10, 20, 30])
  expect(scaleOf([], box)).toMatchObject({ days: [], ticks: [0, 1] })
})
