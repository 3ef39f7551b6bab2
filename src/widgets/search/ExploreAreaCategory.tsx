import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { translator } from '../../i18n'
import { colors, fonts, size, tw } from '../../theme'
import { Grey, Shimmer } from '../base/Shimmer'
import { TouchableOpacity } from '../base/TouchableOpacity'
import type { PictureValue } from '../images/files'
import { ImageBackgroundAlt } from '../images/ImageBackgroundAlt'
import { Typography } from '../text/Typography'
import type { TextType } from '../text/textType'
import { areaGrid } from './areaGrid'

export interface Area {
  area_id: number
  area_name: string
  /** The key of its picture, and the picture's address, which stands in for it. */
  image_s3?: string
  image?: PictureValue
}

interface Props {
  data?: readonly Area[]
  loading?: boolean
  onPress?(areaId: number, areaName: string): void
  title?: string
  titleType?: TextType
  selectedArea?: number
  containerStyle?: StyleProp<ViewStyle>
}

export function ExploreAreaCategory({ data = [], title, titleType = 'Body-Semibold', ...props }: Props) {
  const { rows, tile } = areaGrid(data, size.fullWidth)
  const square = { width: tile, height: tile }
  return (
    <View style={props.containerStyle}>
      <Typography type={titleType} role="heading" containerStyle="mb-4">
        {title ?? translator.t('explore_the_area')}
      </Typography>
      {props.loading || !rows.length ? (
        <Shimmer>
          <View style={styles.row}>
            {[1, 2, 3, 4].map((each) => (
              <Grey key={each} style={[tw`rounded-3`, square]} />
            ))}
          </View>
        </Shimmer>
      ) : (
        <View style={tw`gap-4`}>
          {rows.map((areas, index) => (
            <View key={index} style={styles.row}>
              {areas.map((area) => (
                <TouchableOpacity
                  key={area.area_id}
                  accessibilityLabel={area.area_name}
                  aria-selected={area.area_id === props.selectedArea}
                  onPress={() => props.onPress?.(area.area_id, area.area_name)}
                >
                  <ImageBackgroundAlt
                    url={area.image_s3}
                    urlAlt={area.image}
                    style={[tw`justify-end overflow-hidden rounded-3`, square]}
                  >
                    <View style={styles.band}>
                      <Text numberOfLines={2} maxFontSizeMultiplier={1} style={styles.name}>
                        {area.area_name}
                      </Text>
                    </View>
                  </ImageBackgroundAlt>
                  {area.area_id === props.selectedArea && <View style={styles.frame} />}
                </TouchableOpacity>
              ))}
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14 },
  // Android draws no gradient behind a text itself.
  band: {
    paddingTop: 20,
    paddingBottom: 8,
    paddingHorizontal: 2,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.55) 45%, rgba(0,0,0,0.75))',
  },
  name: {
    fontFamily: fonts.poppinsSemibold,
    // "Yogyakarta" and "Labuan Bajo" fit on small phones too.
    fontSize: size.fullWidth < 375 ? 10 : 11,
    lineHeight: 14,
    textAlign: 'center',
    color: colors.white,
  },
  // Around the tile, so that choosing one moves none.
  frame: {
    position: 'absolute',
    inset: -3,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.blue50,
    pointerEvents: 'none',
  },
})
