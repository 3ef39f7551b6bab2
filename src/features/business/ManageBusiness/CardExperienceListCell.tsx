import { View } from 'react-native'
import { IcChevronRight } from '@/asset/icons/actions'
import { IcChartBar } from '@/asset/icons/orders'
import { IcInfo } from '@/asset/icons/states'
import { type TextKey, translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { type ColorName, colors, themeStyles, tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageBackgroundAlt } from '@/widgets/images/ImageBackgroundAlt'
import { Typography } from '@/widgets/text/Typography'
import type { BusinessExperience } from '../records'

const badges: Record<string, [ground: ColorName, text: ColorName]> = {
  Published: ['green50', 'white'],
  'In Progress': ['yellow60', 'white'],
  Rejected: ['black20', 'black60'],
  Suspended: ['black20', 'black60'],
}
const notices: Record<string, TextKey> = {
  Rejected: 'experience_rejected',
  Suspended: 'your_experience_has_been_suspend',
}

export const ExperiencesPlaceholder = () => (
  <Shimmer>
    {[1, 2].map((key) => (
      <View key={key} style={tw`mb-4 overflow-hidden rounded-4 border border-outline`}>
        <Grey style="h-64" />
        <View style={tw`h-[52px] flex-row items-center justify-between px-4`}>
          <Grey style="h-4 w-1/4 rounded-1" />
          <Grey style="h-4 w-1/3 rounded-1" />
        </View>
      </View>
    ))}
  </Shimmer>
)

/** One of the business's own experiences; a tap on the picture opens its menu. */
export function CardExperienceListCell({ data }: { data: BusinessExperience }) {
  const { experience_id, name: title, image, total_view = 0 } = data
  const { t, tCA } = translator
  return (
    <View {...groupLabel(title)} style={[tw`mx-4 mb-4 rounded-4 bg-white`, themeStyles.boxShadow]}>
      <Banner {...data} />
      <View style={tw`flex-row flex-wrap items-center justify-between gap-x-3 px-4 py-1`}>
        <View style={tw`min-h-11 flex-row items-center gap-2`}>
          <IcChartBar width={20} height={20} />
          <Typography type="Small-Bold">{total_view}</Typography>
          <Typography type="Small-Regular" containerStyle="-ml-1">
            {t('seen')}
          </Typography>
        </View>
        <TouchableOpacity
          boxProps={{ style: tw`min-h-11 flex-row items-center gap-1` }}
          onPress={() =>
            service.push(name.EXPERIENCE_STATISTIC, {
              experienceId: experience_id,
              experienceName: title,
              experienceImage: image,
            })
          }
        >
          <Typography type="Small-Semibold" color="blue50">
            {tCA('see_statistics')}
          </Typography>
          <IcChevronRight width={20} height={20} stroke={colors.blue50} />
        </TouchableOpacity>
      </View>
    </View>
  )
}

function Banner({ experience_id, name: title, image, status, status_name }: BusinessExperience) {
  const [ground, text] = badges[status] ?? ['black40', 'white']
  const notice = notices[status]
  return (
    <TouchableOpacity
      accessibilityLabel={`${title}, ${status_name}`}
      onPress={() => service.push(name.MENU_EXPERIENCE, { screen: 'edit', experienceId: experience_id })}
    >
      <ImageBackgroundAlt
        url={image}
        resizeMode="cover"
        style={tw`min-h-64 justify-between overflow-hidden rounded-t-4`}
      >
        {notice ? (
          <View style={tw`m-3 flex-row items-center gap-2 rounded-2 border border-red50 bg-red40 p-3`}>
            <IcInfo width={16} height={16} fill={colors.red50} />
            <Typography type="xSmall-Regular" containerStyle="flex-1">
              {translator.t(notice)}
            </Typography>
          </View>
        ) : (
          <View />
        )}
        <View style={[tw`items-start gap-2 px-4 pb-4 pt-10`, shade]}>
          <View style={tw`rounded-full px-3 py-1 bg-${ground}`}>
            <Typography type="xSmall-Semibold" color={text}>
              {status_name}
            </Typography>
          </View>
          <View style={tw`w-full flex-row items-center justify-between gap-3`}>
            <Typography type="Body-Semibold" color="white" numberOfLines={2} containerStyle="flex-1">
              {title}
            </Typography>
            <IcChevronRight stroke={colors.white} />
          </View>
        </View>
      </ImageBackgroundAlt>
    </TouchableOpacity>
  )
}

const shade = {
  backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.32) 40%, rgba(0,0,0,0.58))',
} as object
