import type { ComponentProps } from 'react'
import { type TextKey, translator } from '@/i18n'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { FormFooter } from '@/widgets/inputs/FormScreen'

interface Props {
  text?: TextKey
  missing?: ComponentProps<typeof FormFooter>['missing']
  disabled: boolean
  onPress(): void
}

export const SaveFooter = ({ text = 'save', missing, ...button }: Props) => (
  <FormFooter missing={missing}>
    <ButtonNew full={false} containerStyle="justify-center" {...button}>
      {translator.tCA(text)}
    </ButtonNew>
  </FormFooter>
)
