import { useState } from 'react'
import { View } from 'react-native'
import { ImgOtherCategory } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { SubCategoryCell } from '@/widgets/cells/SubCategoryCell'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'
import type { EditedExperience } from '../ChooseTypeExperience'
import { ownExperience } from '../experience/actions'
import type { MainTheme } from '../ThemeExperience'
import { TypeExperiencePanel } from '../wizard/TypeExperiencePanel'
import { WizardPage } from '../wizard/WizardPage'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CHOOSE_DETAIL_THEME_EXPERIENCE]: EditedExperience & {
      type: 'offline' | 'online'
      id: number | 'other'
      theme_name: string
      /** The main theme, for its pictures. */
      datas: MainTheme
    }
  }
}

interface SubTheme {
  theme_id: number
  theme_name: string
}

/** The third step of a new experience: details of its theme, or a theme in the business's own words. */
export default function SubCategoryExperience({
  route,
}: ScreenProps<typeof name.CHOOSE_DETAIL_THEME_EXPERIENCE>) {
  const { type, id, theme_name, screen, data, datas } = route.params
  const isOther = id === 'other'
  const answer = useAnswer<SubTheme[]>((callbacks) =>
    ownExperience.getSubTheme({ data: { parent_id: Number(id) }, ...(callbacks as object) }),
  )
  useDidMount(() => isOther || answer.load())
  const [ticked, setTicked] = useState<number[]>([])
  const [other_theme, setOther] = useState('')
  const themes = answer.data ?? []
  const isWaiting = !isOther && answer.isLoading && !answer.isLoaded
  const { t } = translator

  const toggle = (theme: number) =>
    setTicked(ticked.includes(theme) ? ticked.filter((each) => each !== theme) : [...ticked, theme])

  function onNext() {
    const choice = {
      type,
      theme_id: ticked,
      other_theme: themes.length ? '' : other_theme,
      theme_id_parent: id,
      theme_name_parent: theme_name,
    }
    if (screen && data)
      service.push(name.DETAIL_EXPERIENCE, { ...choice, screen: 'edit', experienceId: data.experience_id })
    else service.push(name.WYSIWYG_EXPERIENCE, choice)
  }

  return (
    <WizardPage
      label={t('activity_category')}
      canGoOn={ticked.length > 0 || (!themes.length && !!other_theme)}
      onNext={onNext}
    >
      <TypeExperiencePanel
        title={theme_name}
        source={datas.image_s3 || ImgOtherCategory}
        sourceAlt={datas.image || ImgOtherCategory}
      />
      {isWaiting ? (
        <Shimmer style="mt-6 gap-4">
          <Grey style="h-5 w-1/2 rounded-1" />
          <Grey style="h-32 w-full rounded-4" />
        </Shimmer>
      ) : (
        <>
          <Typography type="Body-Semibold" containerStyle="mb-4 mt-6">
            {t(themes.length ? 'select_detail_category' : 'category_detail')}
          </Typography>
          {themes.length ? (
            <View style={tw`rounded-4 border border-black20 px-4 py-1`}>
              {themes.map(({ theme_id, theme_name }) => (
                <SubCategoryCell
                  key={theme_id}
                  title={theme_name}
                  active={ticked.includes(theme_id)}
                  onPress={() => toggle(theme_id)}
                />
              ))}
            </View>
          ) : (
            <InputTextNew<string>
              value={other_theme}
              onChangeText={setOther}
              placeholder={t('national_park_night_tour')}
              autoCapitalize="sentences"
            />
          )}
        </>
      )}
    </WizardPage>
  )
}
