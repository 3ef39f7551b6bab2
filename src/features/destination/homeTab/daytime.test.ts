import { ImgBannerAfternoon, ImgBannerMorning, ImgBannerNight } from '@/asset/images'
import { bannerOf, greetingOf } from './daytime'

test.each([
  [4, 'evening', ImgBannerNight],
  [5, 'morning', ImgBannerMorning],
  [11, 'morning', ImgBannerMorning],
  [12, 'midDay', ImgBannerMorning],
  [17, 'midDay', ImgBannerMorning],
  [18, 'afternoon', ImgBannerAfternoon],
  [19, 'afternoon', ImgBannerAfternoon],
  [20, 'evening', ImgBannerNight],
  [0, 'evening', ImgBannerNight],
])('at %i o’clock: %s', (hour, greeting, picture) => {
  expect(greetingOf(hour)).toBe(greeting)
  expect(bannerOf(hour).picture).toBe(picture)
})
