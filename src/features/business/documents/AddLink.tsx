import { IcPlusCircle } from '@/asset/icons/actions'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

/** A link below a list, which adds an entry to it. */
export const AddLink = ({ text, onPress }: { text: string; onPress(): void }) => (
  <TouchableOpacity onPress={onPress} boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}>
    <IcPlusCircle />
    <Typography type="Small-Semibold" color="blue50">
      {text}
    </Typography>
  </TouchableOpacity>
)
