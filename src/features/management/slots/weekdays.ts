import { translator } from '@/i18n'

/** The week as it is shown, Monday first, under the server's numbers: Sunday is 0. */
export const weekdays = [
  { id: 1, short: 'label_monday', name: 'monday' },
  { id: 2, short: 'label_tuesday', name: 'tuesday' },
  { id: 3, short: 'label_wednesday', name: 'wednesday' },
  { id: 4, short: 'label_thursday', name: 'thursday' },
  { id: 5, short: 'label_friday', name: 'friday' },
  { id: 6, short: 'label_saturday', name: 'saturday' },
  { id: 0, short: 'label_sunday', name: 'sunday' },
] as const

export const dayNameOf = (day: number) =>
  translator.t(weekdays.find(({ id }) => id === Number(day))?.name ?? 'sunday')
