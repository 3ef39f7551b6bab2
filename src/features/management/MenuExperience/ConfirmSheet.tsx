import type { Ref } from 'react'
import { type TextKey, translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  ref: Ref<SheetHandle>
  title: TextKey
  desc: TextKey
  onConfirm(): void
}

/** Stays open while the request runs: success closes the whole screen, and a failure can be tried again. */
function ConfirmSheet({ ref, title, desc, onConfirm }: Props) {
  const { t, tCA } = translator
  return (
    <Sheet ref={ref} margin={40} label={t(title)}>
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mt-4`}>{t(title)}</SheetTitle>
          <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="my-5">
            {t(desc)}
          </Typography>
          <Button text={tCA('confirmation')} onPress={onConfirm} />
          <ButtonNew mode="link" containerStyle="mt-2" onPress={close}>
            {t('cancel2')}
          </ButtonNew>
        </>
      )}
    </Sheet>
  )
}

interface DeleteProps {
  ref: Ref<SheetHandle>
  deleteExperience(): void
}
export const ComfirmDeleteExperienceSheet = ({ ref, deleteExperience }: DeleteProps) => (
  <ConfirmSheet
    ref={ref}
    title="info_delete_experience"
    desc="info_desc_delete_experience"
    onConfirm={deleteExperience}
  />
)

interface UnpublishProps {
  ref: Ref<SheetHandle>
  unpublishExperience(): void
}
export const ConfirmUnpublisExperienceSheet = ({ ref, unpublishExperience }: UnpublishProps) => (
  <ConfirmSheet
    ref={ref}
    title="info_unpublist_experience"
    desc="info_desc_unpublist_experience"
    onConfirm={unpublishExperience}
  />
)
