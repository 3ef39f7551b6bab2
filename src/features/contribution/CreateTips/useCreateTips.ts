import { useRef, useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { translator } from '@/i18n'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { useForm } from '@/widgets/inputs/useForm'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { useUpload } from '@/widgets/media/useUpload'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { tips } from '../tips/actions'

export function useCreateTips() {
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const { getState } = useStore<RootState>()
  // The place from which one came here, also when a message opens another one meanwhile.
  const [place_id] = useState(() => selectors.placeId(getState()))
  const { submit, tell, sending, ...fields } = useForm(
    { title: '', text: '', medias: [] as PickedMedia[] },
    { remindsOfMissing: true },
  )
  const { upload, progress } = useUpload()
  const successSheet = useRef<SheetHandle>(null)

  const _onSubmit = () =>
    submit((values) => {
      const required = translator.t('required')
      if (!values.title || !values.text)
        return tell({ title: values.title ? '' : required, text: values.text ? '' : required })
      dispatch(
        tips.createTips({
          ...values,
          place_id,
          ...sending,
          ...upload(),
          cb: () => whenInFront(() => successSheet.current?._onOpen()),
        }),
      )
    })

  return { ...fields, progress, _onSubmit, successSheet }
}
