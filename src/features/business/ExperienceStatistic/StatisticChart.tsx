import dayjs from 'dayjs'
import { useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import Svg, { Circle, Line, Path, Text } from 'react-native-svg'
import { colors, fonts, tw } from '@/theme'
import { groupThousands } from '@/utilities/money'
import { formatThousand } from '@/utilities/numbers'
import { Typography } from '@/widgets/text/Typography'
import { nearest, scaleOf } from './scale'

export interface ChartSeries {
  /** Shown before the value; empty if the chart has only one series. */
  name: string
  color: string
  /** Milliseconds since 1970, and the value. */
  data: [time: number, value: number][]
}

const height = 200
const frame = { top: 12, right: 12, bottom: 24, left: 44 }
const line = '#0080C9'

/** A line chart of figures over time. A touch shows the values of one day. */
export function StatisticChart({ series }: { series: ChartSeries[] }) {
  const [width, setWidth] = useState(0)
  const [time, setTime] = useState<number>()
  const points = series.flatMap(({ data }) => data)
  const { x, y, ticks, days } = scaleOf(points, {
    left: frame.left,
    right: width - frame.right,
    top: frame.top,
    bottom: height - frame.bottom,
  })
  const touch = ({ nativeEvent }: GestureResponderEvent) => setTime(nearest(points, x, nativeEvent.locationX))

  return (
    <View
      style={styles.chart}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => points.length > 0}
      onResponderGrant={touch}
      onResponderMove={touch}
    >
      {width > 0 && (
        <Svg width={width} height={height} pointerEvents="none">
          {ticks.map((value) => (
            <Grid key={value} x1={frame.left} x2={width - frame.right} y1={y(value)} y2={y(value)} />
          ))}
          {ticks.map((value) => (
            <Label key={value} x={frame.left - 6} y={y(value) + 3} textAnchor="end">
              {formatThousand(value)}
            </Label>
          ))}
          {days.map((day) => (
            <Grid key={day} x1={x(day)} x2={x(day)} y1={frame.top} y2={height - frame.bottom} />
          ))}
          {days.map((day) => (
            <Label key={day} x={x(day)} y={height - 8} textAnchor="middle">
              {dayjs(day).format('D MMM')}
            </Label>
          ))}
          {series.map(({ color, data }, i) => {
            const path = data.map(([at, value]) => `${x(at)} ${y(value)}`).join('L')
            const [first, last] = [data[0], data.at(-1)]
            if (!first || !last) return null
            const bottom = height - frame.bottom
            return [
              <Path
                key={`area ${i}`}
                d={`M${x(first[0])} ${bottom}L${path}L${x(last[0])} ${bottom}Z`}
                fill={color}
                fillOpacity={0.1}
              />,
              <Path key={`line ${i}`} d={`M${path}`} fill="none" stroke={line} strokeWidth={1} />,
              ...data.map(([at, value]) => (
                <Circle key={`${i} ${at}`} cx={x(at)} cy={y(value)} r={3} fill={color} />
              )),
            ]
          })}
          {time !== undefined && (
            <Line
              x1={x(time)}
              x2={x(time)}
              y1={frame.top}
              y2={height - frame.bottom}
              stroke={colors.black40}
            />
          )}
        </Svg>
      )}
      {time !== undefined && (
        <View style={[styles.reading, x(time) > width / 2 ? { left: frame.left } : { right: frame.right }]}>
          <Typography type="xSmall-Semibold">{dayjs(time).format('D MMMM YYYY')}</Typography>
          {series.map(({ name, color, data }) => (
            <View key={name} style={tw`flex-row items-center gap-1.5`}>
              <View style={[tw`h-2 w-2 rounded-full`, { backgroundColor: color }]} />
              <Typography type="xSmall-Regular">
                {`${name} ${groupThousands(String(data.find(([at]) => at === time)?.[1] ?? 0))}`.trim()}
              </Typography>
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const Grid = (ends: { x1: number; x2: number; y1: number; y2: number }) => (
  <Line {...ends} stroke={colors.black20} strokeWidth={1} strokeDasharray="3 3" />
)

interface LabelProps {
  x: number
  y: number
  textAnchor: 'middle' | 'end'
  children: string | number
}
const Label = (props: LabelProps) => (
  <Text {...props} fill={colors.black50} fontSize={10} fontFamily={fonts.poppinsRegular} />
)

const styles = StyleSheet.create({
  chart: { height, width: '100%' },
  reading: {
    position: 'absolute',
    top: frame.top,
    gap: 2,
    padding: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.outline,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
})
