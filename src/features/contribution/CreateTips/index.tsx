import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { MediaInput } from '@/widgets/media/MediaInput'
import { useCreateTips } from './useCreateTips'

/** The form for a new tip about a place. */
export default function CreateTips({ route }: ScreenProps<typeof name.CREATE_TIPS>) {
  const { form, setForm, field, onSubmit } = useCreateTips(route)
  const { t, tCA } = translator
  return (
    <FormScreen button={{ text: tCA('add_tips'), onPress: onSubmit }}>
      <InputTextNew<string>
        {...field('title')}
        label={t('what_title_for_tips')}
        placeholder={t('example_title_tips')}
        maxLength={50}
        wraps
        minHeight={72}
        withMaximize
        containerStyle="mb-6"
      />
      <InputTextNew<string>
        {...field('text')}
        label={t('what_detail_for_tips')}
        placeholder={t('explain_your_tips')}
        maxLength={200}
        multiline
        minHeight={120}
        withMaximize
        containerStyle="mb-6"
      />
      <LabelPlaceCell
        title={t('share_photo_for_tips')}
        textRight={`${form.medias.length}/10 ${t('photos')}`}
      />
      <MediaInput withVideo inOrder media={form.medias} onChange={(medias) => setForm('medias', medias)} />
    </FormScreen>
  )
}
