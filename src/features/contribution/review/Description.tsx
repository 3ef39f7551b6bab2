import { useState } from 'react'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { CutText } from './CutText'

const previewLines = 3

/** A text that shows its first lines, and the rest on request. */
export function Description({ children }: { children: string }) {
  const [descMore, setDescMore] = useState(false)
  const [canDescMore, setCanDescMore] = useState(false)
  const Chevron = descMore ? IcChevronUp : IcChevronDown
  return (
    <>
      <CutText
        lines={descMore ? 0 : previewLines}
        onMeasure={(lines) => setCanDescMore(lines > previewLines)}
      >
        {children}
      </CutText>
      {canDescMore && (
        <TouchableOpacity
          style={tw`-mb-3 self-start`}
          boxProps={{ style: tw`min-h-11 flex-row items-center gap-1` }}
          onPress={() => setDescMore(!descMore)}
        >
          <Typography type="Small-Semibold" color="blue">
            {translator.t(descMore ? 'show_less' : 'show_more')}
          </Typography>
          <Chevron width={18} height={18} stroke={colors.blue} />
        </TouchableOpacity>
      )}
    </>
  )
}
