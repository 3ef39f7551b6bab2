import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import { Thumbnails } from '../complaints/Thumbnails'
import type { Complaint } from '../records'

interface Props {
  complaintText?: string
  complaintImage?: Complaint['files']
  onPressImage?(all: Complaint['files']): void
}

/** The traveller's description of the complaint, and the pictures attached to it. */
export const ComplaintDetailCell = ({ complaintText = '', complaintImage = [], onPressImage }: Props) => (
  <View style={tw`gap-4 py-5`}>
    <View style={tw`gap-2`}>
      <Typography type="Body-Semibold" role="heading">
        {translator.tCA('complain_detail')}
      </Typography>
      <Typography type="Small-Regular">{complaintText}</Typography>
    </View>
    {complaintImage.length > 0 && (
      <View style={tw`gap-2`}>
        <Typography type="Small-Semibold">{translator.t('media')}</Typography>
        <Thumbnails
          pictures={complaintImage.slice(0, 5).map(({ thumbnail }) => thumbnail)}
          more={complaintImage.length - 5}
          onPress={() => onPressImage?.(complaintImage)}
        />
      </View>
    )}
  </View>
)
