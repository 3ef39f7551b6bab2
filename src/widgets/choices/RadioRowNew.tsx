import { useState } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { RadioNew } from './RadioNew'

interface Props {
  labels: string[]
  initialSelected?: number
  /** If given, this option shows as chosen, whatever was tapped; -1 for none. */
  value?: number
  /**
   * Called once at the start with `initialSelected` if there is no `value`, and then for every tap on another
   * option than the chosen one.
   */
  onSelect?(index: number): void
}

/** A few short options side by side. For a longer list use `ChoiceRow`s. */
export function RadioRowNew({ labels, initialSelected = 0, value, onSelect }: Props) {
  const [own, setOwn] = useState(initialSelected)
  const chosen = value ?? own
  useDidMount(() => value === undefined && onSelect?.(initialSelected))
  const choose = (index: number) => {
    if (index === chosen) return
    setOwn(index)
    onSelect?.(index)
  }
  return (
    <View accessibilityRole="radiogroup" style={tw`flex-row flex-wrap gap-y-3`}>
      {labels.map((label, index) => (
        <TouchableOpacity
          key={label}
          accessibilityRole="radio"
          aria-checked={index === chosen}
          hitSlop={{ top: 13, bottom: 13 }}
          boxProps={{ style: tw`flex-row items-center` }}
          onPress={() => choose(index)}
        >
          <RadioNew value={index === chosen} />
          <Typography type="Small-Regular" containerStyle="ml-3 mr-4">
            {label}
          </Typography>
        </TouchableOpacity>
      ))}
    </View>
  )
}
