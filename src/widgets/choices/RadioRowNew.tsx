import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { tw } from '../../theme'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'
import { RadioNew } from './RadioNew'

interface Props {
  labels: string[]
  initialSelected?: number
  /** Holds over what was tapped. */
  value?: number
  /** Called at once with the initial choice, and by every new function: hand over one that stays the same. */
  onSelect?(index: number): void
}

export function RadioRowNew({ labels, initialSelected = 0, value, onSelect }: Props) {
  const [own, setOwn] = useState(initialSelected)
  useEffect(() => onSelect?.(own), [own, onSelect])
  return (
    <View accessibilityRole="radiogroup" style={tw`flex-row`}>
      {labels.map((label, index) => {
        const checked = index === (value ?? own)
        return (
          <TouchableOpacity
            key={label}
            accessibilityRole="radio"
            aria-checked={checked}
            hitSlop={{ top: 13, bottom: 13 }}
            boxProps={{ style: tw`flex-row items-center` }}
            onPress={() => setOwn(index)}
          >
            <RadioNew value={checked} />
            <Typography type="Small-Regular" containerStyle="ml-3 mr-4">
              {label}
            </Typography>
          </TouchableOpacity>
        )
      })}
    </View>
  )
}
