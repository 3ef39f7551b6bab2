import { translator } from '@/i18n'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'

interface Props {
  value: string
  onChangeText(text: string): void
  /** Adds "optional" to the label. */
  optional?: boolean
}

/** The field for the text of a review, which can also be opened in a larger editor. */
export const ReviewText = ({ optional, ...props }: Props) => (
  <InputTextNew<string>
    {...props}
    label={`${translator.t('give_full_review')}${optional ? ` (${translator.t('optional')})` : ''}`}
    placeholder={translator.t('write_your_review_here')}
    maxLength={150}
    multiline
    minHeight={120}
    withMaximize
    editorTitle={translator.t('write_review')}
    containerStyle="mt-6"
  />
)
