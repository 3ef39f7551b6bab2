import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { PanResponder, type RefreshControlProps, View, type ViewStyle } from 'react-native'
import { themeStyles, tw } from '@/theme'
import { AppEvent } from '../events'
import { ActivityIndicator } from './ActivityIndicator'

const far = 64

/** Browsers have no such control: this one wraps the scrolling element and watches for a pull at its top. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, style, children } = props
  const latest = useRef(props)
  latest.current = props
  const box = useRef<ComponentRef<typeof View>>(null)
  const [pulled, setPulled] = useState(0)

  const isAtTop = () => !(box.current as unknown as HTMLElement).firstElementChild?.scrollTop
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dy > 8 && dy > 2 * Math.abs(dx) && isAtTop(),
      onPanResponderMove: (_, { dy }) => setPulled(Math.min(Math.max(dy / 2, 0), far)),
      onPanResponderRelease: (_, { dy }) => {
        setPulled(0)
        if (dy / 2 < far || latest.current.refreshing) return
        AppEvent.send('PULLED_DOWN')
        latest.current.onRefresh?.()
      },
      onPanResponderTerminate: () => setPulled(0),
    }),
  )

  // Without this, a mouse that pulls the list down selects text.
  useEffect(() => {
    const element = box.current as unknown as HTMLElement
    const pull = (event: Event) => {
      const isField = event.target instanceof Element && event.target.matches('input, textarea')
      if (!isField && isAtTop()) event.preventDefault()
    }
    element.addEventListener('selectstart', pull)
    return () => element.removeEventListener('selectstart', pull)
  }, [])

  const shift = refreshing ? far : pulled
  return (
    <View ref={box} {...panHandlers} style={[style, frame]}>
      {children}
      {shift > 0 && (
        <View
          style={[
            tw`absolute -top-10 self-center rounded-full bg-white p-2`,
            themeStyles.bottomShadow,
            { transform: [{ translateY: shift }] },
          ]}
        >
          <ActivityIndicator unFull size={24} />
        </View>
      )}
    </View>
  )
}

/** Keeps the browser from reloading the page on a pull. */
const frame = { overflow: 'hidden', overscrollBehavior: 'contain' } as ViewStyle
