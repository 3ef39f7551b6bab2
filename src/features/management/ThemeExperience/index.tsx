import { useWindowDimensions, View } from 'react-native'
import { ImgOtherCategory } from '@/asset/images'
import { experience } from '@/features/experience/actions'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { maxAppWidth } from '@/platform/page'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Loaded } from '@/widgets/empty/Loaded'
import { PictureTile } from '@/widgets/images/PictureTile'
import type { EditedExperience } from '../ChooseTypeExperience'
import { WizardPage } from '../wizard/WizardPage'

/** A main theme, or "other", which businesses name themselves. */
export interface MainTheme {
  theme_id: number | 'other'
  theme_name: string
  image?: string
  image_s3?: string
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CHOOSE_THEME_EXPERIENCE]: EditedExperience & { type: 'offline' | 'online' }
  }
}

const other = (): MainTheme => ({ theme_id: 'other', theme_name: translator.t('other'), image: '' })

/** The second step of a new experience: its main theme. */
export default function ThemeExperience({ route }: ScreenProps<typeof name.CHOOSE_THEME_EXPERIENCE>) {
  const { type, screen, data } = route.params
  const themes = useAnswer<MainTheme[]>((callbacks) => experience.getTheme(callbacks as object))
  useDidMount(themes.load)
  const { width: window, fontScale } = useWindowDimensions()
  const page = Math.min(window, maxAppWidth) - 32
  // Three tiles in a row, or two where a word wouldn't fit into a third of the page.
  const inRow = page < 300 * fontScale ? 2 : 3
  const width = Math.floor((page - 12 * (inRow - 1)) / inRow)
  const size = { width, height: 130 }

  return (
    <WizardPage label={translator.t('activity_category')}>
      <Loaded
        of={themes}
        placeholder={
          <Shimmer style="flex-row flex-wrap gap-3">
            {[0, 1, 2, 3, 4, 5].map((i) => (
              <Grey key={i} style={[tw`rounded-3`, size]} />
            ))}
          </Shimmer>
        }
      >
        <View style={tw`flex-row flex-wrap gap-3`}>
          {[...(themes.data ?? []), other()].map((theme) => (
            <PictureTile
              key={theme.theme_id}
              label={theme.theme_name}
              source={theme.image_s3 || ImgOtherCategory}
              sourceAlt={theme.image || ImgOtherCategory}
              style={size}
              onPress={() =>
                service.push(name.CHOOSE_DETAIL_THEME_EXPERIENCE, {
                  ...{ type, screen, data },
                  id: theme.theme_id,
                  theme_name: theme.theme_name,
                  datas: theme,
                })
              }
            />
          ))}
        </View>
      </Loaded>
    </WizardPage>
  )
}
