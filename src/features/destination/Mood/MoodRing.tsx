import { type GestureResponderEvent, Pressable, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import type { MoodRecord } from '@/features/contribution/records'
import { colors, tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { MoodFace } from './MoodFace'
import { Pop } from './Pop'
import { middleOf, segmentAt, segmentPath } from './ring'

interface Props {
  label: string
  side: number
  moods: MoodRecord[]
  selected: MoodRecord
  onSelect(mood: MoodRecord): void
}

/** A ring of moods around the face of the chosen one. Sliding a finger along the ring changes the choice. */
export function MoodRing({ label, side, moods, selected, onSelect }: Props) {
  const ring = { side, count: moods.length }
  const isSelected = (mood: MoodRecord) => mood.mood_id === selected.mood_id
  // Browsers don't shrink a word that is too long for its place, as phones do.
  const typeOf = (mood: MoodRecord) =>
    side < 260 ? 'xSmall-Regular' : isSelected(mood) ? 'Small' : 'Small-Regular'

  function touch({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) {
    const mood = moods[segmentAt(ring, locationX, locationY) ?? -1]
    if (mood && !isSelected(mood)) onSelect(mood)
  }

  return (
    <Pop>
      <View
        role="radiogroup"
        aria-label={label}
        style={{ width: side, height: side }}
        onStartShouldSetResponder={() => true}
        onResponderGrant={touch}
        onResponderMove={touch}
      >
        <View aria-hidden style={[tw`absolute inset-0 items-center justify-center`, untouched]}>
          <MoodFace moods={moods} selected={selected} />
          <View style={tw`absolute`}>
            <Svg width={side} height={side}>
              {moods.map((mood, index) => (
                <Path
                  key={mood.mood_id}
                  d={segmentPath(ring, index)}
                  fill={isSelected(mood) ? colors.blue : '#EDF7FF'}
                  stroke={colors.white}
                  strokeWidth={2.7}
                />
              ))}
            </Svg>
          </View>
        </View>
        {moods.map((mood, index) => {
          const { x, y } = middleOf(ring, index)
          return (
            // The ring handles touches; these buttons are for screen readers and the keyboard.
            <Pressable
              key={mood.mood_id}
              accessibilityRole="radio"
              accessibilityLabel={mood.name}
              aria-checked={isSelected(mood)}
              onPress={() => onSelect(mood)}
              style={[
                tw`absolute items-center justify-center h-11`,
                { width: side * 0.3, left: x - side * 0.15, top: y - 22 },
                untouched,
              ]}
            >
              <Typography
                type={typeOf(mood)}
                color={isSelected(mood) ? 'white' : 'black'}
                style="text-center"
                numberOfLines={2}
                adjustsFontSizeToFit
                maxFontSizeMultiplier={1.1}
                selectable={false}
              >
                {mood.name}
              </Typography>
            </Pressable>
          )
        })}
      </View>
    </Pop>
  )
}

const untouched = { pointerEvents: 'none' } as const
