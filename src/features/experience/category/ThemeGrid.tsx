import { StyleSheet, View } from 'react-native'
import { IcSeeAll } from '@/asset/icons/orders'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { IconTile, LoadingTile } from '@/widgets/sections/IconTile'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import type { ExperienceTheme } from '../records'

/** The id of the tile that opens all categories. */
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
  placeholderCount?: number
}

/** Categories, four in a row. */
export const ThemeGrid = ({ title, data, placeholderCount = 4 }: Props) => (
  <View>
    <SectionHeading title={title} />
    <View style={styles.grid}>
      {data.length
        ? data.map((theme) => (
            <IconTile
              key={theme.theme_id}
              name={theme.theme_name}
              icon={theme.theme_id === seeAllId ? <IcSeeAll /> : undefined}
              source={theme.icon_s3}
              sourceAlt={theme.icon}
              onPress={() => open(theme)}
            />
          ))
        : Array.from({ length: placeholderCount }, (_, place) => <LoadingTile key={place} />)}
    </View>
  </View>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20, rowGap: 16 },
})
