import { translator } from '../../../../i18n'
import { ThemeGrid } from '../../cards/ThemeGrid'
import type { ExperienceTheme } from '../../records'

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
