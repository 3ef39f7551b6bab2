import { type ComponentProps, memo, type ReactNode } from 'react'
import { ScrollView, type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native'
import { tw } from '@/theme'
import { type FrameProps, KeyboardFrame } from './KeyboardFrame'
import { type ScrollingProps, scrolling } from './scrolling'
import { useTallFooter } from './tallFooter'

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
export const ContainerScrollViewWrap = memo((props: Props) => {
  const tallFooter = useTallFooter()
  return (
    <KeyboardFrame
      ListHeaderComponent={props.ListHeaderComponent}
      ListFooterComponent={
        props.ListFooterComponent && <View onLayout={tallFooter.measure}>{props.ListFooterComponent}</View>
      }
      style={tallFooter.frame}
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
        style={[props.scrollViewProps?.style, tallFooter.content]}
      >
        {props.children}
      </ScrollView>
    </KeyboardFrame>
  )
})
