import type { ReactNode } from 'react'
import { translator } from '@/i18n'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** What is chosen here. */
  label: string
  canGoOn?: boolean
  /** A step without it has no button: a tap on a choice opens the next step. */
  onNext?(): void
  children: ReactNode
}

/** A step on the way to a new experience. */
export const WizardPage = ({ label, canGoOn, onNext, children }: Props) => (
  <FormScreen button={onNext && { text: translator.t('go_on'), disabled: !canGoOn, onPress: onNext }}>
    <Typography type="Heading2" role="heading">
      {translator.t('choose_best_theme')}
    </Typography>
    <Typography type="Body-Semibold" containerStyle="mb-4 mt-6">
      {label}
    </Typography>
    {children}
  </FormScreen>
)
