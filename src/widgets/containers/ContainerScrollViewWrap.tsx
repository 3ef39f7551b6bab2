import { type ComponentProps, memo, type ReactNode } from 'react'
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { type FrameProps, KeyboardFrame } from './KeyboardFrame'
import { type ScrollingProps, scrolling } from './scrolling'

interface Props extends FrameProps, ScrollingProps {
  children?: ReactNode
  /** The fixed regions stay while the keyboard shows, as a message bar must. */
  register?: boolean
  extraKeyboardPadding?: boolean
  /** What scrolls begins behind the system's bar at the top. */
  isUnderStatusBar?: boolean
  scrollViewStyle?: StyleProp<ViewStyle>
  onScrollScrollView?: ScrollViewProps['onScroll']
  scrollViewProps?: ComponentProps<typeof ScrollView>
}

/** A screen that scrolls as a whole: forms, details. */
export const ContainerScrollViewWrap = memo((props: Props) => (
  <KeyboardFrame
    ListHeaderComponent={props.ListHeaderComponent}
    ListFooterComponent={props.ListFooterComponent}
    disableKeyboardListener={props.disableKeyboardListener || props.register}
    extraKeyboardPadding={props.extraKeyboardPadding}
    isUnderStatusBar={props.isUnderStatusBar}
    safeAreaViewStyle={[tw`bg-white`, props.safeAreaViewStyle]}
  >
    <ScrollView
      // Where nothing in it takes the focus, the arrow keys need the list itself.
      tabIndex={0}
      {...scrolling(props, props.scrollViewStyle)}
      onScroll={props.onScrollScrollView}
      {...props.scrollViewProps}
    >
      {props.children}
    </ScrollView>
  </KeyboardFrame>
))
