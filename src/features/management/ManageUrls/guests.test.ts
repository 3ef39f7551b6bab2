import { guestsText } from './guests'

test.each([
  [{ total_adult: 20, total_child: 15 }, '35'],
  [{ total_adult: 20, total_child: 16 }, '35+'],
  [{ total_adult: 3 }, '3'],
  [undefined, '0'],
])('%j come', (guests, text) => expect(guestsText(guests)).toBe(text))
