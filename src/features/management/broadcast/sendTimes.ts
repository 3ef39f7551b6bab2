import { type TextKey, translator } from '@/i18n'
import type { DeadlineOption } from '../experience/setup'

/** When a broadcast is sent: at once, or this long before each guest's slot. */
const times: [id: string, text: TextKey][] = [
  ['immediately', 'label_limit_option_0'],
  ['1 hours', 'label_limit_option_2'],
  ['2 hours', 'label_limit_option_3'],
  ['3 hours', 'label_limit_option_4'],
  ['4 hours', 'label_limit_option_5'],
  ['6 hours', 'label_limit_option_6'],
  ['8 hours', 'label_limit_option_7'],
  ['12 hours', 'label_limit_option_8'],
  ['18 hours', 'label_limit_option_9'],
  ['1 days', 'label_limit_option_10'],
  ['2 days', 'label_limit_option_11'],
  ['3 days', 'label_limit_option_12'],
  ['4 days', 'label_limit_option_13'],
  ['5 days', 'label_limit_option_14'],
  ['6 days', 'label_limit_option_15'],
  ['1 weeks', 'label_limit_option_16'],
]

export const limitSendTime = () =>
  times.map(([id, text]): DeadlineOption => ({ id, name: translator.t(text) }))
