import { IcUpload } from '@/asset/icons/actions'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

/** An empty box in place of a file; a tap lets people choose one. */
export const UploadBox = ({ text, onPress }: { text: string; onPress(): void }) => (
  <TouchableOpacity
    onPress={onPress}
    style={tw`rounded-3 border border-blue50 bg-blue10`}
    boxProps={{ style: tw`h-36 items-center justify-center gap-2` }}
  >
    <IcUpload width={28} height={28} />
    <Typography type="Small-Regular" color="blue50">
      {text}
    </Typography>
  </TouchableOpacity>
)
