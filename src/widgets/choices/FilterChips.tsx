import { View } from 'react-native'
import { type ColorName, tw } from '@/theme'
import { Chip } from '../cells/Chip'

interface ChipOption<Id> {
  id: Id
  label: string
  disabled?: boolean
}

interface Props<Id> {
  options: readonly ChipOption<Id>[]
  selected?: Id | readonly Id[]
  onPress(id: Id): void
  /** The colour of the labels that are not selected. */
  color?: ColorName
}

/** Choices in a wrapping row, of which one or several can be selected. */
export const FilterChips = <Id extends number | string>(props: Props<Id>) => (
  <View style={tw`flex-row flex-wrap gap-2`}>
    {props.options.map(({ id, label, disabled }) => {
      const isSelected = [props.selected].flat().includes(id)
      return (
        <View key={id} style={disabled && tw`opacity-40`}>
          <Chip
            label={label}
            type="Small-Regular"
            border={isSelected ? 'blue50' : 'black20'}
            color={isSelected ? 'blue50' : (props.color ?? 'black60')}
            selected={isSelected}
            disabled={disabled}
            onPress={() => props.onPress(id)}
          />
        </View>
      )
    })}
  </View>
)
