import { render, screen } from '@testing-library/react-native'
import { BadgeCardPanel } from './BadgeCardPanel'

test.each([
  [1, 7, 10, 70, 'Submit 10 contributions to get your first badge'],
  [3, 30, 25, 100, 'Contribute more to advance to the next level'],
  [4, 60, 50, 100, 'Congratulations! You have reached the highest level'],
  [undefined, 5, 0, 100, 'Congratulations! You have reached the highest level'],
  [1, 0, 0, 0, 'Submit 10 contributions to get your first badge'],
  [2, undefined, undefined, 0, 'Contribute more to advance to the next level'],
])('level %s with %s of %s fills %s%%', async (id, currentContribute, maxContribute, percent, message) => {
  await render(<BadgeCardPanel id={id} {...{ currentContribute, maxContribute }} badgeLevel="Explorer" />)
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(percent)
  screen.getByText(message)
})
