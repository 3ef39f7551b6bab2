import { render } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { processColor } from 'react-native'
import { colors } from '@/theme/colors'
import * as icons from './all'
import type { Icon, IconProps } from './icon'

interface Host {
  type: string
  props: {
    d?: string
    fill?: { payload: unknown } | null
    stroke?: { payload: unknown }
    matrix?: number[]
  } & IconProps
  children: Host[] | null
}

const set = icons as Record<string, Icon>
const pathsIn = ({ type, props, children }: Host): Host['props'][] =>
  type === 'RNSVGPath' ? [props] : (children ?? []).flatMap(pathsIn)

const draw = async (element: ReactElement) => {
  const { toJSON, rerender } = await render(element)
  const canvas = () => toJSON() as unknown as Host
  const paints = () => pathsIn(canvas()).flatMap(({ fill, stroke }) => [fill?.payload, stroke?.payload])
  return { canvas, rerender, paths: () => pathsIn(canvas()), paints }
}

const red = processColor('#f00')

test('the set has 170 icons, each with valid shapes and real colours', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  expect(Object.keys(set)).toHaveLength(170)
  const faulty: string[] = []
  for (const [name, Drawn] of Object.entries(set)) {
    const shapes = (await draw(<Drawn />)).paths()
    if (!shapes.length || shapes.some(({ d = '' }) => !/^[achlmsvz\d\s.-]+$/i.test(d))) faulty.push(name)
  }
  expect(faulty).toEqual([])
  expect(warn).not.toHaveBeenCalled()
})

test.each([
  ['IcAlertMenu', 20, 20],
  ['IcArrowLeft', 24, 24],
  ['IcAttachmentLine', 14, 20],
  ['IcBankAccount', 24, 24],
  ['IcBankAccountRounded', 40, 40],
  ['IcBusinessSetting', 24, 25],
  ['IcCalendar2', 24, 24],
  ['IcChatting', 25, 24],
  ['IcChattingBlue', 24, 24],
  ['IcDollars', 18, 16],
  ['IcFAQ', 24, 24],
  ['IcFeedback', 21, 19],
  ['IcHalfCircle', 9, 16],
  ['IcHelp', 20, 20],
  ['IcMapPin', 20, 20],
  ['IcOrderComplaint', 16, 21],
  ['IcOrderList2', 16, 21],
  ['IcPromoMenu', 41, 30],
  ['IcSend', 20, 20],
  ['IcSensors', 16, 12],
  ['IcSettings', 24, 24],
  ['IcStarCircle', 20, 20],
  ['IcUnreadEmail', 33, 26],
  ['IcUser', 24, 24],
  ['IcVoucherDiscount', 32, 32],
])('%s is %i by %i unless its caller says otherwise', async (name, width, height) => {
  const Drawn = set[name]!
  expect((await draw(<Drawn />)).canvas().props).toMatchObject({ width, height })
  expect((await draw(<Drawn width={36} />)).canvas().props).toMatchObject({ width: 36, height })
})

const recoloured: [keyof IconProps, string][] = [
  [
    'fill',
    'ArrowDown ArrowRight CheckboxActive Close Heart Home Online RadioButtonActive RadioButtonInactive',
  ],
  ['fill', 'SmallStar Stars SuccessRounded ToggleOn WarningOutline Dollars Send Sensors'],
  [
    'stroke',
    'BroadcastList CheckboxUnactive ChevronDown ChevronRight Close2 EditPencil Info LeftBack QuestionMark',
  ],
  ['stroke', 'RadioButtonActive RadioButtonInactive Search SuccessRounded ThreeDots ArrowLeft Send'],
  ['fill1', 'WishExperience'],
]
test.each(recoloured.flatMap(([property, names]) => names.split(' ').map((name) => [`Ic${name}`, property])))(
  '%s takes its colour from %s',
  async (name, property) => {
    const Drawn = set[name]!
    expect((await draw(<Drawn />)).paints()).not.toContain(red)
    expect((await draw(<Drawn {...{ [property]: '#f00' }} />)).paints()).toContain(red)
  },
)

test('an empty radio button stays empty where a caller colours both forms alike', async () => {
  const { paths } = await draw(<icons.IcRadioButtonInactive stroke="#f00" fill="#f00" />)
  expect(paths().map(({ fill }) => fill)).toEqual([null])
})

test('the ticket notch bulges to the right, is turned round elsewhere, and shows that it is selected', async () => {
  const notch = async (props: Parameters<typeof icons.IcHalfCircle>[0]) => {
    const [half] = (await draw(<icons.IcHalfCircle {...props} />)).paths()
    return { stroke: half?.stroke?.payload, turned: half?.matrix?.[0] === -1 }
  }
  expect(await notch({})).toEqual({ stroke: processColor(colors.black20), turned: false })
  expect(await notch({ position: 'right' })).toEqual({ stroke: processColor(colors.black20), turned: true })
  expect(await notch({ isSelected: true })).toEqual({ stroke: processColor(colors.blue50), turned: false })
})

test('static icons keep their first look', async () => {
  const { paints, rerender } = await draw(<icons.IcDollars fill="#f00" />)
  await rerender(<icons.IcDollars fill="#0f0" />)
  expect(paints()).toContain(red)
})
