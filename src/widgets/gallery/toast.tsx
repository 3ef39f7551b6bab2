import { View } from 'react-native'
import { IcHeart } from '@/asset/icons/tabs'
import { colors, tw } from '@/theme'
import { ButtonNew } from '../buttons/ButtonNew'
import { Toast, type ToastProps } from '../overlays/Toast'
import { Sample } from './Sample'

const toasts: ToastProps[] = [
  { text: 'A plain message' },
  { type: 'success', text: 'Copied Successfully', icon: true },
  { type: 'warning', text: 'A warning that needs a little more room than one line has to offer' },
  { type: 'error', text: 'Sorry.. An error occurred. Please Try Again' },
  { type: 'white', text: 'Saved to your wishlist', icon: <IcHeart fill={colors.blue50} /> },
]

export const Toasts = () => (
  <Sample name="Toast">
    <View style={tw`gap-3`}>
      {toasts.map((props) => (
        <ButtonNew key={props.text} mode="ghost" onPress={() => Toast.show({ type: 'default', props })}>
          {props.type ?? 'default'}
        </ButtonNew>
      ))}
    </View>
  </Sample>
)
