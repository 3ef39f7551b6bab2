import type TablerIcon from '@tabler/icons-react-native/*'
import { type ComponentType, memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { blue, type Shape } from './shapes'

interface Inks {
  fill?: string
  stroke?: string
  fill1?: string
  fill2?: string
}

/** `viewBox` and `style` reach only the icons that hand their properties on to the canvas. */
export interface IconProps extends Inks {
  width?: number
  height?: number
  viewBox?: string
  style?: StyleProp<ViewStyle>
}

export type Icon = ComponentType<IconProps>

interface Canvas {
  /** The SVG's `viewBox`: by default that of the natural size; with null the drawing is not scaled. */
  viewBox?: string | null
  /** The colours that a caller may replace; `tint` is replaced by the stroke or the fill, whichever is passed. */
  inks?: Inks & { tint?: string }
  /** Hands every property on to the canvas. */
  open?: boolean
}

export const icon = (size: number | [number, number], shapes: Shape[], canvas: Canvas = {}): Icon => {
  const [naturalWidth, naturalHeight] = typeof size === 'number' ? [size, size] : size
  const { viewBox = `0 0 ${naturalWidth} ${naturalHeight}`, inks = {}, open } = canvas
  return ({ width = naturalWidth, height = naturalHeight, ...props }) => {
    const passed: Canvas['inks'] = { ...props, tint: props.stroke ?? props.fill }
    const paint = (colour = '') => passed[colour as keyof Inks] ?? inks[colour as keyof Inks] ?? colour
    return (
      <Svg
        aria-hidden
        strokeLinecap="round"
        strokeLinejoin="round"
        viewBox={viewBox ?? undefined}
        {...(open && (props as object))}
        width={width}
        height={height}
      >
        {shapes.map((shape, index) => (
          <Path key={index} {...shape} fill={paint(shape.fill)} stroke={paint(shape.stroke) || undefined} />
        ))}
      </Svg>
    )
  }
}

/** An icon of the Tabler package, with the line width of our own icons. */
export const outline =
  (Outline: typeof TablerIcon, colour: string = blue, size = 24): Icon =>
  ({ width = size, height = size, fill, stroke }) => (
    <Outline aria-hidden width={width} height={height} color={stroke ?? fill ?? colour} strokeWidth={1.5} />
  )

/** Such an icon keeps the size and colours that it is first given. */
export const neverRerendered = (Drawn: Icon): Icon => memo(Drawn, () => true)
