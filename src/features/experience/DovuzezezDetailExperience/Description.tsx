import { useState } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { colors, tw } from '../../../theme'
import { TouchableOpacity, Typography } from '../../../widgets'

const lines = 3
const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height

/** A text that shows its first lines, and the rest on request. */
export function Description({ children }: { children: string }) {
  const [descMore, setDescMore] = useState(false)
  const [whole, setWhole] = useState(0)
  const [cut, setCut] = useState(0)
  const canDescMore = cut > 0 && whole > cut + 1
  const Chevron = descMore ? IcChevronUp : IcChevronDown
  return (
    <>
      <View onLayout={(event) => !descMore && setCut(heightOf(event))}>
        <Typography
          type="Small-Regular"
          color="black50"
          style="leading-5"
          numberOfLines={descMore ? 0 : lines}
        >
          {children}
        </Typography>
      </View>
      {/* Not every platform tells how many lines a text has: an unseen one shows how high all of it is. */}
      <View
        aria-hidden
        style={[tw`absolute inset-x-0 opacity-0`, { pointerEvents: 'none' }]}
        onLayout={(event) => setWhole(heightOf(event))}
      >
        <Typography type="Small-Regular" style="leading-5">
          {children}
        </Typography>
      </View>
      {canDescMore && (
        <TouchableOpacity
          style={tw`-mb-3 self-start`}
          boxProps={{ style: tw`min-h-11 flex-row items-center gap-1` }}
          onPress={() => setDescMore(!descMore)}
        >
          <Typography type="Small-Semibold" color="blue">
            {translator.t(descMore ? 'show_less' : 'show_more')}
          </Typography>
          <Chevron width={18} height={18} stroke={colors.blue} />
        </TouchableOpacity>
      )}
    </>
  )
}
