import { View } from 'react-native'
import { IcStarBlue } from '@/asset/icons/states'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'

interface Props {
  /** 1 to 5; 0 while none is given. */
  value: number
  onChange(value: number): void
  size?: number
  /** What is rated, for screen readers. */
  label: string
}

/** Lets the user give a rating. To show one, use an icon and the number. */
export const Stars = ({ value, onChange, size = 40, label }: Props) => (
  <View accessibilityRole="radiogroup" aria-label={label} style={tw`flex-row gap-1`}>
    {[1, 2, 3, 4, 5].map((star) => (
      <TouchableOpacity
        key={star}
        accessibilityRole="radio"
        accessibilityLabel={`${star}/5`}
        aria-checked={star === value}
        hitSlop={{ top: 12, bottom: 12, left: 2, right: 2 }}
        onPress={() => onChange(star)}
      >
        <IcStarBlue width={size} height={size} fill={star <= value ? colors.blue50 : colors.blue20} />
      </TouchableOpacity>
    ))}
  </View>
)
