import dayjs from 'dayjs'
import { View } from 'react-native'
import { IcClose2, IcPlusCircle } from '@/asset/icons/actions'
import { IcPerson } from '@/asset/icons/people'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ErrorInput } from '@/widgets/inputs/ErrorInput'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import { Typography } from '@/widgets/text/Typography'
import { AmountBox } from '../prices/AmountBox'
import { DatePickerInput } from './DatePickerInput'
import { isReversed } from './hours'
import type { SlotEditor } from './useBookingSlot'

interface Props {
  editor: SlotEditor
  /** The name of the day; absent where the slots are set for all days at once. */
  title?: string
}

/** The slots of a day: from when to when, and for how many guests. */
export function SlotRows({ editor, title }: Props) {
  const { rows } = editor
  const { t, tCA } = translator
  const labelOf = (i: number) => [title, `Slot ${i + 1}`].filter(Boolean).join(' ')
  const time = (i: number, end: 'open_time' | 'close_time') => (
    <DatePickerInput
      label={`${labelOf(i)} ${t(end === 'open_time' ? 'start2' : 'end_of')}`}
      textValue={dayjs(rows[i]![end]).format('HH.mm')}
      onChange={(chosen) => editor.setTime(i, end, chosen)}
    />
  )
  return (
    <View style={tw`gap-3 rounded-4 border border-black20 p-3`}>
      {title && (
        <Typography type="Small-Semibold" role="heading">
          {title}
        </Typography>
      )}
      <View style={tw`flex-row justify-between gap-3`}>
        <Typography type="xSmall-Regular" color="black40">
          Slot
        </Typography>
        <Typography type="xSmall-Regular" color="black40" containerStyle="min-w-[104px]">
          {t('max_visitor')}
        </Typography>
      </View>
      {rows.map((row, i) => (
        <View key={i}>
          <View style={tw`flex-row flex-wrap items-center justify-between gap-y-2`}>
            <View style={tw`flex-row items-center gap-1`}>
              <Typography type="Small-Regular" containerStyle="min-w-3">
                {i + 1}
              </Typography>
              {time(i, 'open_time')}
              <Typography type="Small-Regular">-</Typography>
              {time(i, 'close_time')}
            </View>
            <View style={tw`ml-auto flex-row items-center`}>
              <AmountBox
                label={`${t('max_visitor')} ${labelOf(i)}`}
                icon={<IcPerson width={16} height={16} />}
                maxLength={3}
                value={row.quota}
                onChangeText={(text) => editor.setQuota(i, text)}
                style="w-18"
              />
              {i > 0 ? (
                <TouchableOpacity
                  accessibilityLabel={`${t('delete')} ${labelOf(i)}`}
                  boxProps={{ style: tw`h-11 w-8 items-center justify-center` }}
                  onPress={() => editor.remove(i)}
                >
                  <IcClose2 width={14} height={14} />
                </TouchableOpacity>
              ) : (
                <View style={tw`w-8`} />
              )}
            </View>
          </View>
          {isReversed(row) && <ErrorInput error={[tCA('error_open_time')]} style={tw`ml-0`} />}
        </View>
      ))}
      <DoubleTapShield key={rows.length} />
      <TouchableOpacity
        accessibilityLabel={[t('add_slot'), title].filter(Boolean).join(' ')}
        style={tw`self-start`}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}
        onPress={editor.add}
      >
        <IcPlusCircle width={20} height={20} stroke={colors.blue} />
        <Typography type="Small-Semibold" color="blue50">
          {t('add_slot')}
        </Typography>
      </TouchableOpacity>
    </View>
  )
}
