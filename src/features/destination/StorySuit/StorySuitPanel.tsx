import { useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { maxAppWidth } from '@/platform/page'
import { colors, tw } from '@/theme'
import { isNative } from '@/widgets/base/animation'
import { Image } from '@/widgets/base/Image'
import { Typography } from '@/widgets/text/Typography'
import { faceAt, turns } from './cube'

export interface Story {
  id: string
  source: number
  user: string
}

/** An empty scroll view covers the stories and takes the swipes; they turn as far as it has scrolled. */
export function StorySuitPanel({ stories }: { stories: readonly Story[] }) {
  const width = Math.min(useWindowDimensions().width, maxAppWidth)
  const [x] = useState(() => new Animated.Value(0))
  return (
    <View style={tw`fill overflow-hidden bg-fullBlack`}>
      {stories.map((story, i) => (
        <StorySuitCell key={story.id} story={story} x={x} at={i * width} width={width} />
      ))}
      <Animated.ScrollView
        horizontal
        tabIndex={0}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={StyleSheet.absoluteFill}
        contentContainerStyle={{ width: width * stories.length }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x } } }], { useNativeDriver: isNative })}
      />
    </View>
  )
}

interface CellProps {
  story: Story
  x: Animated.Value
  at: number
  width: number
}

function StorySuitCell({ story, x, at, width }: CellProps) {
  const faces = turns.map((turn) => faceAt(turn, width))
  const follow = <Value extends string | number>(outputRange: Value[]) =>
    x.interpolate({ inputRange: turns.map((turn) => at + turn * width), outputRange, extrapolate: 'clamp' })
  const transform = [
    { perspective: width },
    { translateX: follow(faces.map(({ shift }) => shift)) },
    { rotateY: follow(faces.map(({ rotation }) => `${rotation}rad`)) },
    { translateX: follow(faces.map(({ back }) => back)) },
  ]
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform }]}>
      <Image source={story.source} resizeMode="cover" style={styles.picture} />
      <Typography color="white" containerStyle="absolute left-5 top-5">
        {story.user}
      </Typography>
      <Animated.View style={[styles.shade, { opacity: follow(faces.map(({ shade }) => shade)) }]} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', borderRadius: 5 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.fullBlack },
})
