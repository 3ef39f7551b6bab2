import { ImgBannerAfternoon, ImgBannerMorning, ImgBannerNight } from '@/asset/images'

/** The text key of the word after "Good". Only Indonesian has two words for "midDay" and "afternoon". */
export function greetingOf(hour: number) {
  if (hour >= 5 && hour < 12) return 'morning'
  if (hour >= 12 && hour < 18) return 'midDay'
  return hour >= 18 && hour < 20 ? 'afternoon' : 'evening'
}

/** The banner, and the colour of its upper edge, which fills its place until it is loaded. */
export function bannerOf(hour: number) {
  if (hour >= 5 && hour < 18) return { picture: ImgBannerMorning, sky: 'rgb(10,120,188)' }
  if (hour >= 18 && hour < 20) return { picture: ImgBannerAfternoon, sky: 'rgb(55,51,110)' }
  return { picture: ImgBannerNight, sky: 'rgb(14,26,64)' }
}
