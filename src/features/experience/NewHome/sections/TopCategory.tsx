import { memo, useState } from 'react'
import { translator } from '../../../../i18n'
import { useAnswer } from '../../../../state/useAnswer'
import { experience } from '../../actions'
import { seeAllTile, ThemeGrid } from '../../cards/ThemeGrid'
import type { ExperienceTheme } from '../../records'
import { Section } from './Section'
import { useLasting } from './useLasting'
import { useReload } from './useReload'

/** Two rows of four; where there are more, the last place is that of the way to all. */
const places = 8

export const TopCategory = memo(() => {
  const [themes, setThemes] = useState<ExperienceTheme[]>([])
  const { isLoading, load } = useAnswer(experience.getTopCategories, ({ data, error }) => {
    if (!error?.errors) setThemes(data ?? [])
  })
  useReload(load)

  const isSlow = useLasting(isLoading)
  if (!themes.length && !isLoading) return null
  const shown = themes.length >= places ? [...themes.slice(0, places - 1), seeAllTile()] : themes
  return (
    <Section>
      <ThemeGrid
        title={themes.length ? translator.tCA('top_category') : undefined}
        data={shown}
        loading={isSlow}
        places={places}
      />
    </Section>
  )
})
