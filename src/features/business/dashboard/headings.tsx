import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ImgDashboardHeader, ImgNoProfilePict } from '@/asset/images'
import { selectors } from '@/state/selectors'
import { colors, size, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { BalanceCell } from '@/widgets/cells/BalanceCell'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import type { MerchantBusiness } from '../records'

/** The round upper corners of the white page, drawn over the blue heading. */
const Strip = () => <View style={styles.strip} />

const Picture = ({ source, width }: { source?: string; width: number }) => (
  <ImageAlt
    source={source || ImgNoProfilePict}
    sourceAlt={ImgNoProfilePict}
    style={{ width, height: width, borderRadius: 16 }}
  />
)

/** The heading of the dashboard: the business with its picture, name and balance. */
export function DashboardBalancePanel() {
  const { bussiness }: Partial<MerchantBusiness> = useSelector(selectors.getMerchantBusinessData)
  return (
    <View style={styles.dashboard}>
      <Image source={ImgDashboardHeader} style={styles.ground} />
      <View style={tw`flex-row items-center gap-4 px-4`}>
        <Picture source={bussiness?.bussiness_profile} width={64} />
        <View style={tw`flex-1 gap-1.5`}>
          <Typography
            type="Body-Semibold"
            color="white"
            role="heading"
            numberOfLines={1}
            containerStyle="min-h-5"
          >
            {bussiness?.bussiness_name}
          </Typography>
          <BalanceCell
            amount={useSelector(selectors.businessBalance) || undefined}
            style={tw`rounded-2 px-3`}
          />
        </View>
      </View>
      <Strip />
    </View>
  )
}

interface Experience {
  /** A storage key. */
  image?: string
  name?: string
}

/** The heading of an experience's statistics. */
export const ExperienceStatisticPreviewPanel = ({ image, name }: Experience) => (
  <View style={tw`bg-blue pb-10 pt-3`}>
    <View style={tw`flex-row items-center gap-4 px-4`}>
      <Picture source={image} width={60} />
      <Typography type="Body-Semibold" color="white" role="heading" numberOfLines={2} containerStyle="flex-1">
        {name}
      </Typography>
    </View>
    <Strip />
  </View>
)

// The height of the part of the picture that lies behind the screen's header.
const covered = 40
const styles = StyleSheet.create({
  dashboard: {
    minHeight: size.fullWidth / 2.3 - covered,
    justifyContent: 'flex-end',
    paddingTop: 12,
    paddingBottom: 40,
  },
  ground: { position: 'absolute', top: -covered, bottom: 0, left: 0, width: '100%' },
  strip: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
})
