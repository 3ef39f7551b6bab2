import { StyleSheet, View, type ViewStyle } from 'react-native'
import { IcArrowRightCircle } from '@/asset/icons/actions'
import { ImgMenuExperience } from '@/asset/images'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageBackgroundAlt } from '@/widgets/images/ImageBackgroundAlt'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { Typography } from '@/widgets/text/Typography'

/** A banner that leads to the experiences. */
export function HomeExperiencePanel({ onPress }: { onPress(): void }) {
  const { t } = translator
  return (
    <View>
      <SectionHeading title={t('find_experience')} />
      <ImageBackgroundAlt url={ImgMenuExperience} style={styles.picture}>
        <View style={styles.band}>
          <Typography type="Heading3" color="white">
            {t('desc_find_experience')}
          </Typography>
          <TouchableOpacity
            style={tw`self-start rounded-6 border border-white`}
            boxProps={{ style: tw`min-h-11 flex-row items-center gap-3 px-4 py-2` }}
            onPress={onPress}
          >
            <Typography type="Small-Semibold" color="white" containerStyle="shrink">
              {t('find_experience')}
            </Typography>
            <IcArrowRightCircle stroke={colors.white} />
          </TouchableOpacity>
        </View>
      </ImageBackgroundAlt>
    </View>
  )
}

const styles = StyleSheet.create({
  picture: {
    height: 286,
    marginHorizontal: 20,
    borderRadius: 20,
    overflow: 'hidden',
    justifyContent: 'flex-end',
  },
  band: {
    gap: 16,
    padding: 20,
    paddingTop: 60,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.5) 40%, rgba(0,0,0,0.75))',
  } as ViewStyle,
})
