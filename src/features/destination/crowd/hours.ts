import { translator } from '@/i18n'

export interface WeekdayChoice {
  /** 1 for Monday to 7 for Sunday. */
  id: number
  name: string
}

/** Two hours of a day. */
export interface PopularHourBand {
  /** 1 for the two hours after midnight, 12 for the last of the day. */
  id: number
  name: string
  hours_start: string
  hours_end: string
}

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const

export const weekdayChoices = (): WeekdayChoice[] =>
  weekdays.map((day, i) => ({ id: i + 1, name: translator.t(day) }))

const two = (number: number) => String(number).padStart(2, '0')

export const bands = Array.from({ length: 12 }, (_, i): PopularHourBand => {
  const from = i * 2
  return {
    id: i + 1,
    name: `${two(from)}.00 - ${two((from + 2) % 24)}.00`,
    hours_start: `${two(from)}:00`,
    hours_end: `${two(from + 1)}:59`,
  }
})

/** The weekday that `today` stands for: "1" is Monday, and anything but "1" to "6" is Sunday. */
export function dayNow(today: string | undefined) {
  const choices = weekdayChoices()
  return choices[Number(today) - 1] ?? choices.at(-1)!
}

/** The band of the present hour at a place whose clocks are `ahead` hours ahead of the device's. */
export function bandNow(ahead: number | undefined, hour = new Date().getHours()) {
  const there = Math.floor(hour + (Number(ahead) || 0))
  return bands[Math.floor((((there % 24) + 24) % 24) / 2)]!
}
