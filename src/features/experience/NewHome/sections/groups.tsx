import { ThemeGrid } from '@/features/experience/cards/ThemeGrid'
import type { ExperienceTheme } from '@/features/experience/records'
import { translator } from '@/i18n'

interface Props {
  data: readonly ExperienceTheme[]
  /** How many places it keeps while it is empty. */
  places?: number
}

export const KelvaroTodayCategory = (props: Props) => (
  <ThemeGrid title={translator.t('kelvaro_today')} {...props} />
)

export const SurpriseMeCategory = (props: Props) => (
  <ThemeGrid title={translator.t('surprise_me')} {...props} />
)
