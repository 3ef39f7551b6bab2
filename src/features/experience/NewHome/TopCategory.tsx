import { memo } from 'react'
import { translator } from '@/i18n'
import { useAnswer } from '@/state/useAnswer'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { useAppEvent } from '@/widgets/events'
import { SectionHeading } from '@/widgets/sections/SectionHeading'
import { experience } from '../actions'
import { seeAllTile, ThemeGrid } from '../category/ThemeGrid'
import { Section } from './Section'

/** Two rows of four. If they are full, the last tile is the link to all categories. */
const mostTiles = 8

export const TopCategory = memo(() => {
  const answer = useAnswer(experience.getTopCategories)
  const { data: themes = [], isLoading, load } = answer
  useAppEvent('REFRESH_HOME', load)

  if (!themes.length && answer.hasFailed)
    return (
      <Section>
        <SectionHeading title={translator.tCA('top_category')} />
        <LoadFailed onRetry={answer.retry} />
      </Section>
    )
  if (!themes.length && !isLoading) return null
  const shown = themes.length >= mostTiles ? [...themes.slice(0, mostTiles - 1), seeAllTile()] : themes
  return (
    <Section>
      <ThemeGrid
        title={themes.length ? translator.tCA('top_category') : undefined}
        data={shown}
        placeholderCount={mostTiles}
      />
    </Section>
  )
})
