import { View } from 'react-native'
import { RadioButtonOptionCell } from '@/widgets/cells/RadioButtonOptionCell'
import type { ExperienceTheme } from '../records'

interface Props {
  themes?: readonly ExperienceTheme[]
  selected?: number | string
  onSelect(theme: ExperienceTheme): void
}

export const ThemeOptions = ({ themes = [], selected, onSelect }: Props) => (
  <View role="radiogroup">
    {themes.map((theme) => (
      <RadioButtonOptionCell
        key={theme.theme_id}
        label={theme.theme_name}
        active={String(theme.theme_id) === String(selected)}
        onPress={() => onSelect(theme)}
      />
    ))}
  </View>
)
