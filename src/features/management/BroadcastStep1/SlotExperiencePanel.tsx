import { useState } from 'react'
import { View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { Typography } from '@/widgets/text/Typography'
import { hasAll, type SlotChoice } from '../broadcast/slotChoice'

interface Props {
  choice: SlotChoice
  onPress(row: number | 'all'): void
}

/** The slots of an experience: the guests of those that are ticked get the message. */
export function SlotExperiencePanel({ choice, onPress }: Props) {
  const [isOpen, setOpen] = useState(true)
  const { slots, ticked } = choice
  const Chevron = isOpen ? IcChevronDown : IcChevronUp
  return (
    <View style={tw`overflow-hidden rounded-3 border border-outline`}>
      <TouchableOpacity
        aria-expanded={isOpen}
        style={tw`bg-black10`}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-3 px-4 py-2` }}
        onPress={() => setOpen(!isOpen)}
      >
        <Typography type="Small-Semibold" numberOfLines={2} containerStyle="flex-1">
          {choice.name}
        </Typography>
        <Chevron width={20} height={20} />
      </TouchableOpacity>
      {isOpen && slots.length > 0 && (
        <View style={tw`px-4 py-2`}>
          <CheckBoxCell
            title={translator.t('broadcast_all_slots')}
            active={hasAll(choice)}
            onPress={() => onPress('all')}
          />
          {slots.map(({ slot_id, open_time, close_time, day_name }, i) => (
            <CheckBoxCell
              key={slot_id.join()}
              title={`${open_time} - ${close_time}`}
              desc={[day_name].flat().join(', ')}
              active={ticked[i]}
              onPress={() => onPress(i)}
            />
          ))}
        </View>
      )}
    </View>
  )
}
