import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { colors, fonts } from '../../../theme'
import { ImageBackgroundAlt, TouchableOpacity } from '../../../widgets'
import type { ExperienceArea } from '../records'

interface Props {
  area: ExperienceArea
  /** Its size. */
  style: StyleProp<ViewStyle>
}

/** An area's picture and name; a tap shows what there is to do there. */
export const AreaTile = ({ area: { area_id, area_name, image, image_s3 }, style }: Props) => (
  <TouchableOpacity onPress={() => service.navigate(name.EXPERIENCE_HOME_SEARCH, { area_id, area_name })}>
    <ImageBackgroundAlt url={image_s3} urlAlt={image} style={[styles.picture, style]}>
      <View style={styles.band}>
        <Text numberOfLines={2} style={styles.name}>
          {area_name}
        </Text>
      </View>
    </ImageBackgroundAlt>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  picture: { borderRadius: 12, overflow: 'hidden', justifyContent: 'flex-end' },
  band: {
    paddingTop: 28,
    paddingBottom: 12,
    paddingHorizontal: 12,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.5) 45%, rgba(0,0,0,0.7))',
  } as ViewStyle,
  name: { fontFamily: fonts.poppinsSemibold, fontSize: 14, lineHeight: 18, color: colors.white },
})
