import IconBell from '@tabler/icons-react-native/IconBell'
import IconMessage from '@tabler/icons-react-native/IconMessage'
import IconMessageStar from '@tabler/icons-react-native/IconMessageStar'
import IconSpeakerphone from '@tabler/icons-react-native/IconSpeakerphone'
import { icon, neverRerendered, outline } from './icon'
import {
  at,
  bell,
  blue,
  box,
  cream,
  disc,
  gear,
  line,
  percent,
  type Shape,
  solid,
  white,
  yellow,
} from './shapes'

export const IcBroadcastList = outline(IconSpeakerphone, blue, 16)
export const IcNotification = outline(IconBell)
export const IcRateReview = outline(IconMessageStar)
export const IcReview = outline(IconMessage)

const lid = [
  line(blue, 'M8.25 6.5V5a2 2 0 0 1 2-2h3.5a2 2 0 0 1 2 2v1.5', 2),
  solid(blue, 'M5 6h14a3 3 0 0 1 3 3v3.2H2V9a3 3 0 0 1 3-3z'),
]
export const IcBusiness = icon(24, [
  ...lid,
  solid(yellow, 'M2 13.7h8.5v.8a1.5 1.5 0 0 0 3 0v-.8H22V18a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3z'),
])

export const IcSettings = neverRerendered(
  icon(24, [line(white, gear(8, 9.25, 7, 8, 13) + disc(12, 12, 3))], { viewBox: null }),
)

// Fewer teeth than in the settings icon: at this size they would run together.
const cog = solid(blue, gear(6, 9.5, 6.75, 13, 21) + disc(12, 12, 3.25))
export const IcBusinessSetting = neverRerendered(
  icon(
    [24, 25],
    [
      ...lid,
      solid(yellow, 'M2 13.7h20V18a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3z'),
      solid(white, disc(17.5, 18.25, 7)),
      ...at(9.58, 10.33, [{ ...cog, stroke: white, strokeWidth: 0.95 }], 0.66),
    ],
    { open: true },
  ),
)

const answer =
  'M4 1h8a3 3 0 0 1 3 3v3.5a3 3 0 0 1-3 3H7.3l-2.8 2.7a.8.8 0 0 1-1.3-.6v-2.2A3 3 0 0 1 1 7.5V4a3 3 0 0 1 3-3z'
const question =
  'M12.5 11.5H20a3 3 0 0 1 3 3v3a3 3 0 0 1-2.2 2.9v2.2a.8.8 0 0 1-1.3.6l-2.8-2.7h-4.2a3 3 0 0 1-3-3v-3a3 3 0 0 1 3-3z'
const letterA = 'M7.15 3h1.7l2.1 5.5H9.3l-.35-1H7l-.35 1H5.05zM8 4.8l-.5 1.5h1z'
const letterQ = `M17.995 18.385a2.9 2.9 0 1 1 .99-.99l.84.84-.99.99z${disc(16.5, 15.9, 1.45)}`
export const IcFAQ = icon(24, [solid(yellow, answer + letterA), solid(blue, question + letterQ)])

const backBubble =
  'M4.75 2.5h9.5A2.75 2.75 0 0 1 17 5.25V7h-6.5a4 4 0 0 0-4 4v3.1l-2.8 2.2a1 1 0 0 1-1.7-.8V5.25A2.75 2.75 0 0 1 4.75 2.5z'
const frontBubble =
  'M10.75 8.5h8.5A2.75 2.75 0 0 1 22 11.25v9.5a1 1 0 0 1-1.7.8l-2.7-2.05h-6.85A2.75 2.75 0 0 1 8 16.75v-5.5a2.75 2.75 0 0 1 2.75-2.75z'
const typing = disc(11.75, 14, 1) + disc(15, 14, 1) + disc(18.25, 14, 1)
const chat = (front: string) => [solid(yellow, backBubble), solid(front, frontBubble + typing)]
export const IcChatting = icon([25, 24], at(0.5, 0, chat(white)))
export const IcChattingBlue = icon(24, chat(blue))

/** White, for the blue support buttons. */
export const IcChatCS = icon(24, [
  line(white, 'M4.75 13v-1.75a7.25 7.25 0 0 1 14.5 0V17a3.5 3.5 0 0 1-3.5 3.5H13'),
  solid(yellow, box(2.25, 11.75, 5, 7, 2) + box(16.75, 11.75, 5, 7, 2)),
])

const writer = `${disc(6.5, 8.5, 3.25)}M.5 17.25c0-2.7 2.4-4.5 6-4.5s6 1.8 6 4.5a1.5 1.5 0 0 1-1.5 1.5H2a1.5 1.5 0 0 1-1.5-1.5z`
const remark =
  'M12.75.5h5.5a2.25 2.25 0 0 1 2.25 2.25v3.5a2.25 2.25 0 0 1-2.25 2.25h-2.5l-2.5 2.2a.7.7 0 0 1-1.15-.5V8.4a2.25 2.25 0 0 1-1.6-2.15v-3.5A2.25 2.25 0 0 1 12.75.5z'
export const IcFeedback = icon([21, 19], [solid(blue, writer), solid(yellow, remark)])

const helpBubble =
  'M4 1.5h12a3 3 0 0 1 3 3v8.25a3 3 0 0 1-3 3h-3l-2.3 2.6a1 1 0 0 1-1.4 0L7 15.75H4a3 3 0 0 1-3-3V4.5a3 3 0 0 1 3-3z'
const questionMark = `M7.1 6.5a2.9 2.9 0 1 1 3.65 2.8v.8h-1.5V7.95H10A1.45 1.45 0 1 0 8.55 6.5z${disc(10, 12.1, 1)}`
export const IcHelp = icon(20, [solid(blue, helpBubble + questionMark)])

const page =
  'M3 .5h6.25v3.7a2.4 2.4 0 0 0 2.4 2.4h3.85V18a2.5 2.5 0 0 1-2.5 2.5H3A2.5 2.5 0 0 1 .5 18V3A2.5 2.5 0 0 1 3 .5z'
const fold = solid(yellow, 'M10.75 1.2a.6.6 0 0 1 1-.4l3.4 3.4a.5.5 0 0 1-.4.9h-3.1a.9.9 0 0 1-.9-.9z')
export const IcOrderComplaint = icon(
  [16, 21],
  [solid(blue, page + box(7.1, 9, 1.8, 4.75, 0.9) + disc(8, 16.2, 1.1)), fold],
)
export const IcOrderList2 = icon(
  [16, 21],
  [solid(blue, page), fold, line(white, 'M4 10h8m-8 3.25h8M4 16.5h4.5')],
)

export const IcPersonalInfo = icon(24, [
  solid(blue, box(1.5, 4, 21, 16, 3)),
  solid(yellow, `${disc(8, 10, 2.25)}M4.5 16.25c0-1.7 1.4-2.8 3.5-2.8s3.5 1.1 3.5 2.8z`),
  line(white, 'M14.5 10h4.5m-4.5 4h3'),
])
export const IcPadLock = icon(24, [
  line(blue, 'M7.5 10V7a4.5 4.5 0 0 1 9 0v3', 2),
  solid(blue, box(3.5, 9.5, 17, 12.5, 3)),
  solid(yellow, disc(12, 14.5, 1.75)),
  line(yellow, 'M12 15v2.75'),
])
export const IcProfileBell = icon(24, bell)

const envelope =
  'M23.5 5H4a3 3 0 0 0-3 3v14a3 3 0 0 0 3 3h21a3 3 0 0 0 3-3V10.5M1.8 6.3l11 8.7a2.75 2.75 0 0 0 3.4 0l8.3-6.6'
export const IcUnreadEmail = icon([33, 26], [line(blue, envelope), solid(blue, disc(28.5, 4.5, 4))])

const patch = solid(cream, 'M4 12C4 3.5 11 1 20 1s18 2.5 18 10.5S32 28 21 28 4 21 4 12z')
/** 4 taller than the promotion icon beside them: their pale patch lies 4 lower, level with that icon's. */
const shortcut = (shapes: Shape[]) => icon([41, 34], [...at(0, 4, [patch]), ...shapes])
export const IcOrderList = shortcut([
  solid(blue, box(11, 4.5, 19, 25, 3.5)),
  solid(yellow, box(15.5, 2, 10, 5.5, 2)),
  line(white, 'M15.5 13.5h10m-10 5h10m-10 5h6'),
])
export const IcAgenda = shortcut([
  solid(blue, box(8.5, 6, 24, 23.5, 3.5)),
  solid(white, 'M11 13h19v12a2 2 0 0 1-2 2H13a2 2 0 0 1-2-2z'),
  line(blue, 'M14.5 3.5v5m12-5v5', 2.5),
  solid(yellow, box(21.5, 19, 5.5, 5, 1)),
  line(blue, 'M14.5 17h.01m5 0h.01m5.5 0h.01m-10.5 5h.01m5 0h.01', 2.25),
])
export const IcBroadcast = shortcut([
  line(blue, 'm14 21 2 7', 4),
  solid(
    blue,
    'M12.5 12H19v9.5h-6.5a4.75 4.75 0 0 1 0-9.5zM20.5 11.8l7.7-6a1.5 1.5 0 0 1 2.4 1.2v19.5a1.5 1.5 0 0 1-2.4 1.2l-7.7-6z',
  ),
  line(yellow, 'M33.5 13a5.5 5.5 0 0 1 0 7.5', 2.5),
])

const tag =
  'M20.5 1.5h8.3a3 3 0 0 1 3 3v8.3a3 3 0 0 1-.9 2.1L19.7 26.1a3 3 0 0 1-4.2 0l-8.3-8.3a3 3 0 0 1 0-4.2L18.4 2.4a3 3 0 0 1 2.1-.9z'
export const IcPromoMenu = icon(
  [41, 30],
  [patch, solid(blue, tag), solid(white, disc(27.688, 5.312, 1.438)), ...at(18.5, 15, percent(yellow), 1.15)],
  { viewBox: null },
)
