import {
  createNavigatorFactory,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import {
  type createNativeStackNavigator,
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
  type NativeStackNavigatorProps,
  NativeStackView,
} from '@react-navigation/native-stack'
import { type ReactNode, useEffect, useReducer, useRef, useState } from 'react'
import { Animated, Keyboard, View, type ViewInstance } from 'react-native'
import { tw } from '@/theme'
import { isNative } from '@/widgets/base/animation'
import { outOfReach } from '@/widgets/overlays/layers'
import { readFrom } from '@/widgets/overlays/readFrom'

interface Modal {
  key: string
  content: ReactNode
}

/** A transparent modal. Fades in when it opens, and out before it is removed. */
function ClearCard({ isOpen, onGone, children }: { isOpen: boolean; onGone(): void; children: ReactNode }) {
  const box = useRef<ViewInstance>(null)
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (!isOpen) return
    // Otherwise a phone's keyboard stays open above the modal, and types into the screen below.
    Keyboard.dismiss()
    return readFrom(box)
  }, [isOpen])
  useEffect(() => {
    Animated.timing(opacity, { toValue: isOpen ? 1 : 0, duration: 150, useNativeDriver: isNative }).start(
      ({ finished }) => finished && !isOpen && onGone(),
    )
  }, [isOpen])
  return (
    <Animated.View
      ref={box}
      // Fades the modal as one picture. Otherwise Android fades each part by itself.
      needsOffscreenAlphaCompositing
      aria-hidden={!isOpen}
      style={[tw`absolute inset-0`, { opacity, pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      {children}
    </Animated.View>
  )
}

/** Draws the open modals, and at their old places those that still fade out. */
function Modals({ open }: { open: Modal[] }) {
  const [, redraw] = useReducer((round: number) => round + 1, 0)
  const drawn = useRef<Modal[]>([])
  const find = (modals: Modal[], key: string) => modals.find((modal) => modal.key === key)
  const added = open.filter(({ key }) => !find(drawn.current, key))
  drawn.current = [...drawn.current.map((modal) => find(open, modal.key) ?? modal), ...added]
  return drawn.current.map(({ key, content }) => (
    <ClearCard
      key={key}
      isOpen={!!find(open, key)}
      onGone={() => {
        drawn.current = drawn.current.filter((modal) => modal.key !== key)
        redraw()
      }}
    >
      {content}
    </ClearCard>
  ))
}

/**
 * The system's stack for cards. The app draws transparent modals above it by itself: on iOS, the system's are
 * separate windows, which would cover our sheets, messages and spinners.
 */
function ClearModalStack(props: NativeStackNavigatorProps) {
  const { state, descriptors, describe, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    any,
    any,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props)
  const isModal = ({ key }: { key: string }) => descriptors[key]?.options.presentation === 'transparentModal'
  const cards = state.routes.filter((route) => !isModal(route))
  const open = state.routes.filter(isModal).map(({ key }) => ({ key, content: descriptors[key]!.render() }))
  return render(
    <>
      <View style={tw`fill`} {...outOfReach(open.length > 0)}>
        <NativeStackView
          state={{ ...state, routes: cards, index: cards.length - 1 }}
          descriptors={descriptors}
          describe={describe}
          navigation={navigation}
        />
      </View>
      <Modals open={open} />
    </>,
  )
}

export const createStack = () =>
  createNavigatorFactory(ClearModalStack)() as ReturnType<typeof createNativeStackNavigator<any>>
