import { type TextKey, translator } from '@/i18n'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { FormFooter } from '@/widgets/inputs/FormScreen'

interface Props {
  text?: TextKey
  disabled: boolean
  onPress(): void
}

export const SaveFooter = ({ text = 'save', ...button }: Props) => (
  <FormFooter>
    <ButtonNew full={false} containerStyle="justify-center" {...button}>
      {translator.tCA(text)}
    </ButtonNew>
  </FormFooter>
)
