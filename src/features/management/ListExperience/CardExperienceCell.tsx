import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

export interface ExperienceRow {
  icon: ReactNode
  label: string
  status: string
}

interface Props extends ExperienceRow {
  lastIndex: boolean
  onPress?(): void
}

const chips: Record<string, string> = { Approved: 'bg-green', Canceled: 'bg-black20' }

/** An experience and its status. */
export const CardExperienceCell = ({ icon, label, status, lastIndex, onPress }: Props) => (
  <TouchableOpacity
    boxProps={{
      style: tw.style('min-h-16 flex-row items-center gap-3 py-3', !lastIndex && 'border-b border-outline'),
    }}
    onPress={onPress}
  >
    <View style={tw`h-10 justify-center`}>{icon}</View>
    <View style={tw`flex-1 items-start gap-1`}>
      <Typography type="Small-Semibold" color={status === 'Canceled' ? 'black40' : 'black60'}>
        {label}
      </Typography>
      <View style={tw.style('rounded-full px-2 py-0.5', chips[status] ?? 'bg-yellow50')}>
        <Typography type="xSmall-Regular" color="white">
          {status}
        </Typography>
      </View>
    </View>
    <IcChevronRight width={18} height={18} />
  </TouchableOpacity>
)
