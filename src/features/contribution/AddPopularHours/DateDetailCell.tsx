import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  label: string
  date: string
}

/** A line with one or several weekdays and their hours. */
export const DateDetailCell = ({ label, date }: Props) => (
  <View style={tw`flex-row justify-between gap-4 border-b border-black20 py-3`}>
    <Typography type="Small-Regular" containerStyle="shrink">
      {label}
    </Typography>
    <Typography type="Small-Regular" color="black50">
      {date}
    </Typography>
  </View>
)

const days = [
  ...(['sunday', 'monday', 'tuesday', 'wednesday'] as const),
  ...(['thursday', 'friday', 'saturday'] as const),
]

/** The name of a weekday, 1 for Monday to 7 for Sunday. */
export const dayName = (day: number) => translator.t(days[day % 7]!)

interface Hours {
  open_time: string
  close_time: string
}

export const hoursText = ({ open_time, close_time }: Hours) =>
  close_time ? `${open_time} - ${close_time}` : translator.t('close')
