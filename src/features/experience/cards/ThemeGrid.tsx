import { StyleSheet, Text, View } from 'react-native'
import { IcSeeAll } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { colors, fonts, size, tw } from '../../../theme'
import { Grey, ImageAlt, Shimmer, TouchableOpacity } from '../../../widgets'
import type { ExperienceTheme } from '../records'
import { SectionHeading } from './SectionHeading'

/** Of the tile that leads to all categories. */
const seeAllId = 99999

export const seeAllTile = (): ExperienceTheme => ({
  theme_id: seeAllId,
  theme_name: translator.tCA('seeAll'),
})

const open = ({ theme_id, theme_name }: ExperienceTheme) =>
  theme_id === seeAllId
    ? service.navigate(name.ALL_CATEGORIES)
    : service.navigate(name.EXPERIENCE_HOME_SEARCH, { theme_id, theme_name })

interface Props {
  title?: string
  data: readonly ExperienceTheme[]
  loading?: boolean
  /** How many places an empty grid keeps. */
  places?: number
}

/** Categories, four in a row. */
export const ThemeGrid = ({ title, data, loading, places = 4 }: Props) => (
  <View>
    <SectionHeading title={title} />
    <View style={styles.grid}>
      {data.length
        ? data.map((theme) =>
            loading ? <LoadingTile key={theme.theme_id} /> : <Tile key={theme.theme_id} {...theme} />,
          )
        : Array.from({ length: places }, (_, place) => <LoadingTile key={place} />)}
    </View>
  </View>
)

const Tile = (theme: ExperienceTheme) => (
  <TouchableOpacity onPress={() => open(theme)} boxProps={{ style: styles.tile }}>
    <View style={[styles.square, tw`bg-blue10`]}>
      {theme.theme_id === seeAllId ? (
        <IcSeeAll />
      ) : (
        <ImageAlt source={theme.icon_s3} sourceAlt={theme.icon} resizeMode="contain" style={tw`h-6 w-6`} />
      )}
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {theme.theme_name}
    </Text>
  </TouchableOpacity>
)

const LoadingTile = () => (
  <Shimmer style={styles.tile}>
    <Grey style={styles.square} />
    <Grey style="mt-[10px] h-3 w-12 rounded-1" />
  </Shimmer>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20, rowGap: 16 },
  tile: { width: (size.fullWidth - 40) / 4, height: 96, alignItems: 'center' },
  square: {
    width: 56,
    height: 56,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: {
    marginTop: 8,
    paddingHorizontal: 4,
    fontFamily: fonts.poppinsRegular,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.black60,
  },
})
