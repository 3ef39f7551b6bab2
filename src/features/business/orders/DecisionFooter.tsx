import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { FooterBar } from '@/widgets/containers/FooterBar'

interface Props {
  onReject(): void
  onConfirm(): void
  /** The decision that is being sent. */
  sending?: 'reject' | 'confirm' | false
}

/** The buttons to reject or confirm an order. */
export const DecisionFooter = ({ onReject, onConfirm, sending }: Props) => (
  <FooterBar style={tw`flex-row gap-3`}>
    <View style={tw`flex-1`}>
      <Button
        onlyBorder
        text={translator.tCA('reject')}
        isLoading={sending === 'reject'}
        disabled={sending === 'confirm'}
        loaderStyle={tw`items-center`}
        onPress={onReject}
      />
    </View>
    <View style={tw`flex-1`}>
      <Button
        text={translator.tCA('confirmation')}
        isLoading={sending === 'confirm'}
        disabled={sending === 'reject'}
        loaderStyle={tw`items-center`}
        onPress={onConfirm}
      />
    </View>
  </FooterBar>
)
