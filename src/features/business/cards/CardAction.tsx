import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'

interface Props extends ComponentProps<typeof Button> {
  /** Alone in its line. */
  isWide?: boolean
}

/** One of the buttons at the end of a card: as wide and as high as the one beside it. */
export const CardAction = ({ isWide, ...props }: Props) => (
  <View style={[tw`grow`, { flexBasis: isWide ? '100%' : 130 }]}>
    <Button {...props} style={tw`grow justify-center px-2 py-3`} loaderStyle={tw`items-center`} />
  </View>
)
