import dayjs from 'dayjs'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcArrowDown } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import type { Count } from './tickets'

interface Props {
  /** Stands below the chosen value and says what the button is for. */
  title?: string
  label: string
  onPress(): void
}

function ChoiceBox({ title, label, onPress, children }: Props & { children: ReactNode }) {
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      style={tw`flex-1 rounded-4 border border-outline bg-white`}
      boxProps={{ style: tw`fill px-4 py-3` }}
      onPress={onPress}
    >
      <View style={tw`min-h-10 flex-row items-center justify-between`}>
        {children}
        <IcArrowDown width={20} height={20} />
      </View>
      {title && (
        <Typography type="xSmall-Regular" color="black40" containerStyle="mt-2">
          {title}
        </Typography>
      )}
    </TouchableOpacity>
  )
}

interface DateProps extends Omit<Props, 'label'> {
  /** "YYYY-MM-DD"; empty while it is not known. */
  date: string
  isLoading: boolean
}

export function DateButton({ date, isLoading, onPress, title }: DateProps) {
  const day = date && dayjs(date).format('DD MMM')
  const isWaiting = isLoading || !day
  return (
    <ChoiceBox
      title={title}
      label={[translator.t('label_choose_date'), day].filter(Boolean).join(', ')}
      onPress={() => !isWaiting && onPress()}
    >
      {isWaiting ? <ActivityIndicator unFull /> : <Typography type="Heading3">{day}</Typography>}
    </ChoiceBox>
  )
}

interface GuestProps extends Omit<Props, 'label'> {
  adult: Count
  child: Count
}

export function GuestButton({ adult, child, ...props }: GuestProps) {
  const { t, count } = translator
  const lines = [count(adult || 1, 'adult'), count(child || 0, 'child')]
  return (
    <ChoiceBox {...props} label={`${t('label_choose_guest')}, ${lines.join(', ')}`}>
      <Typography type="Small-Semibold">{lines.join('\n')}</Typography>
    </ChoiceBox>
  )
}
