import { translator } from '@/i18n'
import type { ExperienceTheme } from '../records'
import { ThemeGrid } from './ThemeGrid'

interface Props {
  data: readonly ExperienceTheme[]
  placeholderCount?: number
}

export const KelvaroTodayCategory = (props: Props) => (
  <ThemeGrid title={translator.t('kelvaro_today')} {...props} />
)

export const SurpriseMeCategory = (props: Props) => (
  <ThemeGrid title={translator.t('surprise_me')} {...props} />
)
