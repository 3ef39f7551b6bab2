import { type ComponentProps, memo, type ReactNode, type RefObject, useRef, useState } from 'react'
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { tw } from '@/theme'
import { IsSent } from '../inputs/fieldText'
import { type FrameProps, KeyboardFrame } from './KeyboardFrame'
import { type ScrollingProps, scrolling } from './scrolling'
import { useFocusInView } from './useFocusInView'

interface Props extends FrameProps, ScrollingProps {
  children?: ReactNode
  /** The header and the footer stay while the keyboard shows, for example a bar to write messages. */
  register?: boolean
  extraKeyboardPadding?: boolean
  /** The content begins behind the system's status bar. */
  isUnderStatusBar?: boolean
  /** The form is being sent: it can't be edited until the answer has come. */
  isSent?: boolean
  scrollViewStyle?: StyleProp<ViewStyle>
  onScrollScrollView?: ScrollViewProps['onScroll']
  scrollViewProps?: ComponentProps<typeof ScrollView> & { ref?: RefObject<ScrollViewInstance | null> }
}

/** The style for a last child that reaches the edges of the scrolling area, past its padding. */
function toEdges(content: StyleProp<ViewStyle>): ViewStyle {
  const style = StyleSheet.flatten(content) ?? {}
  const past = (side: 'Left' | 'Right' | 'Bottom', axis: 'Horizontal' | 'Vertical') =>
    -Number(style[`padding${side}`] ?? style[`padding${axis}`] ?? style.padding ?? 0)
  return {
    marginTop: 'auto',
    // Room for the gradient above a `FormFooter`.
    paddingTop: 16,
    marginLeft: past('Left', 'Horizontal'),
    marginRight: past('Right', 'Horizontal'),
    marginBottom: past('Bottom', 'Vertical'),
  }
}

/** A screen that scrolls as a whole: forms, details. */
export const ContainerScrollViewWrap = memo((props: Props) => {
  const { height } = useWindowDimensions()
  const [footerHeight, setFooterHeight] = useState(0)
  const ownRef = useRef<ScrollViewInstance>(null)
  const page = props.scrollViewProps?.ref ?? ownRef
  const focusInView = useFocusInView(page)
  // On a small screen a high footer would leave no room for the fields: there it scrolls with them.
  const isTall = !props.register && footerHeight > height * 0.3
  // A tall footer scrolls with the fields: blocking touches there would block the footer's buttons, too.
  const isLocked = props.isSent && !isTall
  const common = scrolling(props, [props.scrollViewStyle, isLocked && { pointerEvents: 'none' }])
  const footer = props.ListFooterComponent && (
    <View
      style={isTall && toEdges(common.contentContainerStyle)}
      onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
    >
      {props.ListFooterComponent}
    </View>
  )
  return (
    <KeyboardFrame
      ListHeaderComponent={props.ListHeaderComponent}
      ListFooterComponent={!isTall && footer}
      disableKeyboardListener={props.disableKeyboardListener || props.register}
      extraKeyboardPadding={props.extraKeyboardPadding}
      isUnderStatusBar={props.isUnderStatusBar}
      safeAreaViewStyle={[tw`bg-white`, props.safeAreaViewStyle]}
    >
      {/* Stands outside the `ScrollView`, which counts its children to find the sticky one. */}
      <IsSent value={!!props.isSent}>
        <ScrollView
          // Lets the arrow keys scroll a page in which nothing else takes the focus.
          tabIndex={0}
          ref={page}
          {...common}
          {...focusInView}
          onScroll={props.onScrollScrollView}
          {...props.scrollViewProps}
        >
          {props.children}
          {isTall && footer}
        </ScrollView>
      </IsSent>
    </KeyboardFrame>
  )
})
