import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { size, tw } from '@/theme'
import { Grey, Shimmer } from '../base/Shimmer'
import type { PictureValue } from '../images/files'
import { PictureTile } from '../images/PictureTile'
import { Typography } from '../text/Typography'
import type { TextType } from '../text/textType'
import { areaGrid } from './areaGrid'

export interface Area {
  area_id: number
  area_name: string
  /** The storage key of the area's picture, and an address to use if that one fails. */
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

/** The first eight areas as small tiles, up to four in a row. */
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
                <PictureTile
                  key={area.area_id}
                  isSmall
                  source={area.image_s3}
                  sourceAlt={area.image}
                  label={area.area_name}
                  selected={area.area_id === props.selectedArea}
                  style={square}
                  onPress={() => props.onPress?.(area.area_id, area.area_name)}
                />
              ))}
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 14 } })
