import type { ReactNode } from 'react'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  text: string
  /** The star of a rating, shown before the number. */
  icon?: ReactNode
  isChosen: boolean
  onPress(): void
}

/** A choice of the review filter. */
export const TextBorderCell = ({ text, icon, isChosen, onPress }: Props) => {
  const color = isChosen ? 'blue50' : 'black60'
  return (
    <TouchableOpacity
      aria-selected={isChosen}
      hitSlop={4}
      style={[tw`rounded-full border border-black20`, isChosen && tw`border-blue50`]}
      boxProps={{ style: tw`min-h-9 flex-row items-center gap-1.5 px-4 py-2` }}
      onPress={onPress}
    >
      {icon && text === '5' && (
        <Typography type="Small-Regular" color={color}>
          {translator.tCA('only')}
        </Typography>
      )}
      {icon}
      <Typography type="Small-Regular" color={color}>
        {text}
      </Typography>
    </TouchableOpacity>
  )
}
