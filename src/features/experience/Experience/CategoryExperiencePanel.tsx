import { ScrollView, StyleSheet, View } from 'react-native'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { LoadState } from '@/state/useLoadState'
import { colors, tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { Typography } from '@/widgets/text/Typography'
import type { ExperienceListItem, ExperienceTheme } from '../records'

interface Props {
  answer: LoadState & { data?: readonly ExperienceTheme[] }
  type: ExperienceListItem['type']
}

/** The categories in two rows that scroll sideways together. */
export function CategoryExperiencePanel({ answer, type }: Props) {
  const { data = [], isLoaded, hasFailed } = answer
  const columns = Math.ceil(data.length / 2)
  const open = (theme_id: number) =>
    service.navigate(name.SEARCH_EXPERIENCE, {
      data: { type, theme_id: String(theme_id) },
      screen: 'category',
    })
  if (!data.length && isLoaded) return null
  return (
    <View style={tw`pt-8`}>
      <SectionHeading title={data.length || hasFailed ? translator.t('category_experience') : undefined} />
      <Loaded of={answer} placeholder={<Placeholder />}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={tw`px-5`}>
          <View style={tw`gap-3`}>
            {[data.slice(0, columns), data.slice(columns)].map((row, i) => (
              <View key={i} style={tw`flex-row gap-3`}>
                {row.map(({ theme_id, theme_name, icon, icon_s3 }) => (
                  <TouchableOpacity
                    key={theme_id}
                    boxProps={{ style: styles.box }}
                    onPress={() => open(theme_id)}
                  >
                    <ImageAlt source={icon} sourceAlt={icon_s3} resizeMode="contain" style={tw`h-11 w-11`} />
                    <Typography type="Small-Semibold" numberOfLines={2} containerStyle="flex-1">
                      {theme_name}
                    </Typography>
                  </TouchableOpacity>
                ))}
              </View>
            ))}
          </View>
        </ScrollView>
      </Loaded>
    </View>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-3 pl-5">
    {[0, 1].map((row) => (
      <View key={row} style={tw`flex-row gap-3`}>
        {[0, 1, 2].map((box) => (
          <Grey key={box} style={styles.box} />
        ))}
      </View>
    ))}
  </Shimmer>
)

const styles = StyleSheet.create({
  box: {
    width: 160,
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.border,
  },
})
