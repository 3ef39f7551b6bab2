import { fireEvent, render, screen } from '@testing-library/react-native'
import { DayCell } from './DayCell'
import { LabelFilterCell } from './LabelFilterCell'
import { SearchFilterCell } from './SearchFilterCell'

test('a chosen chip that is disabled takes no press', async () => {
  const onPress = jest.fn()
  await render(
    <>
      <DayCell title="M" selected disabled onPress={onPress} />
      <SearchFilterCell label="Nature" selected disabled onPress={onPress} />
      <DayCell title="T" selected onPress={onPress} />
    </>,
  )
  for (const chip of screen.getAllByRole('button', { selected: true })) await fireEvent.press(chip)
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('only a section that can be explained has a button', async () => {
  const { rerender } = await render(<LabelFilterCell label="Sort by" />)
  expect(screen.queryByRole('button')).toBeNull()
  await rerender(<LabelFilterCell label="Sort by" onPress={() => {}} />)
  screen.getByRole('button', { name: 'Sort by' })
})
