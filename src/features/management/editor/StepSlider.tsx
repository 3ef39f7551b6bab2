import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { colors, tw } from '@/theme'

interface Props {
  /** For screen readers: what is chosen, and the choice in words. */
  label: string
  text: string
  steps: readonly number[]
  value: number
  onChange(value: number): void
}

const thumb = 24
const keys: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }

/** A slider that stops only at the given steps. */
export function StepSlider({ label, text, steps, value, onChange }: Props) {
  const [width, setWidth] = useState(0)
  const last = steps.length - 1
  const index = Math.max(0, steps.indexOf(value))
  const choose = (next: number) => {
    const step = steps[Math.min(last, Math.max(0, next))]!
    if (step !== value) onChange(step)
  }
  const follow = ({ x }: { x: number }) => {
    if (width) choose(Math.round(((x - thumb / 2) / width) * last))
  }
  const pan = usePanGesture({ runOnJS: true, minDistance: 0, onBegin: follow, onUpdate: follow })
  const positionOf = (at: number) => `${(at / last) * 100}%` as const
  return (
    <GestureDetector gesture={pan}>
      <View
        role="slider"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={last}
        aria-valuenow={index}
        aria-valuetext={text}
        accessible
        tabIndex={0}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          choose(index + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        onKeyDown={({ nativeEvent }) => {
          const step = keys[nativeEvent.key]
          if (step) choose(index + step)
        }}
        style={tw`h-11 justify-center px-3`}
      >
        <View
          style={tw`h-1 rounded-full bg-black20`}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <View style={[tw`h-1 rounded-full bg-blue50`, { width: positionOf(index) }]} />
          {steps.map((step, i) => (
            <View
              key={step}
              style={[
                styles.mark,
                { left: positionOf(i), backgroundColor: i < index ? colors.blue50 : colors.black20 },
              ]}
            />
          ))}
          <View style={[styles.thumb, { left: positionOf(index) }]} />
        </View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', top: -2, width: 8, height: 8, marginLeft: -4, borderRadius: 4 },
  thumb: {
    position: 'absolute',
    top: 2 - thumb / 2,
    width: thumb,
    height: thumb,
    marginLeft: -thumb / 2,
    borderRadius: thumb / 2,
    borderWidth: 2,
    borderColor: colors.blue50,
    backgroundColor: colors.white,
  },
})
