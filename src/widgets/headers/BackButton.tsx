import type { ReactNode } from 'react'
import { IcLeftBack } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '../base/TouchableOpacity'

interface Props {
  icon?: ReactNode
  onPress?(): void
}

export const BackButton = ({ icon = <IcLeftBack />, onPress = service.goBack }: Props) => (
  <TouchableOpacity
    accessibilityLabel={translator.t('back')}
    style={tw`ml-1.5 rounded-8 p-2.5`}
    onPress={() => onPress()}
  >
    {icon}
  </TouchableOpacity>
)
