import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useForm } from '@/widgets/inputs/useForm'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { businessAccount } from '../account/actions'
import type { BusinessProfile, OwnFile } from '../account/forms'

/** The form of a business's public profile. If `bussiness_profile` is empty, a picture is required, too. */
export function useBusinessForm(initial: BusinessProfile, onSaved: () => void) {
  const dispatch = useDispatch()
  const { form, field, setForm, submit } = useForm(initial)
  const isBusy = useSelector(selectors.isLoadingCreateMerchantBusiness)
  const { bussiness_name, bussiness_profile, description, file, certificate } = form
  const isComplete = bussiness_profile !== '' && !!bussiness_name && !!description && file.length > 0

  const save = () =>
    isComplete &&
    submit((body) =>
      dispatch(businessAccount.createMerchantBusiness({ body, ...cancellableUpload(), cb: onSaved })),
    )

  /** Removes a file from a list. The id of one from the server is added to `deleted`. */
  const without = <File extends OwnFile>(list: File[], gone: File, deleted: number[] = []) => ({
    left: list.filter((each) => each !== gone),
    deleted: gone.id === undefined ? undefined : [...deleted, gone.id],
  })
  const photos = {
    photos: file,
    onAdd: (added: (typeof file)[number]) => setForm('file', [...file, added]),
    onRemove(gone: (typeof file)[number]) {
      const { left, deleted } = without(file, gone, form.deleted_file_id)
      setForm('file', left)
      if (deleted) setForm('deleted_file_id', deleted)
    },
  }
  const certificates = {
    certificates: certificate,
    onAdd: (added: (typeof certificate)[number]) => setForm('certificate', [...certificate, added]),
    onRemove(gone: (typeof certificate)[number]) {
      const { left, deleted } = without(certificate, gone, form.deleted_certificate_id)
      setForm('certificate', left)
      if (deleted) setForm('deleted_certificate_id', deleted)
    },
  }
  return { form, field, setForm, photos, certificates, isComplete, isBusy, save }
}
