import type { ComponentProps } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'

interface Props extends ComponentProps<typeof Button> {
  /** Gives the button a line of its own. */
  isWide?: boolean
}

/** One of the buttons at the end of a card: as wide and as high as the one beside it. */
export function CardAction({ isWide, ...props }: Props) {
  const { fontScale } = useWindowDimensions()
  // Wide enough for a long word, also with large letters.
  const flexBasis = isWide ? '100%' : 50 + 80 * fontScale
  return (
    <View style={[tw`grow`, { flexBasis }]}>
      <Button {...props} style={tw`grow justify-center px-2 py-3`} loaderStyle={tw`items-center`} />
    </View>
  )
}
