import { IcFilter, IcFilterActive } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'

interface Props {
  /** A filter is set. */
  isActive: boolean
  onPress(): void
}

/** Opens the filter screen. It is the first one in a row of chips. */
export const FilterButton = ({ isActive, onPress }: Props) => (
  <TouchableOpacity
    accessibilityLabel={translator.t('filter')}
    aria-selected={isActive || undefined}
    hitSlop={6}
    style={tw`h-9 w-11 items-center justify-center rounded-full border border-black20`}
    onPress={onPress}
  >
    {isActive ? <IcFilterActive /> : <IcFilter />}
  </TouchableOpacity>
)
