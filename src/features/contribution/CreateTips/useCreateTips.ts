import { useDispatch } from 'react-redux'
import { ImgSuccessTips } from '@/asset/images'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import type { PickedMedia } from '@/utilities/media'
import { useForm } from '@/widgets/inputs/useForm'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import type { PlaceId } from '../destination/records'
import { tips } from '../tips/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CREATE_TIPS]: { place_id: PlaceId }
  }
}

const blank = { title: '', text: '', medias: [] as PickedMedia[] }

export function useCreateTips({ params: { place_id } }: ScreenProps<typeof name.CREATE_TIPS>['route']) {
  const dispatch = useDispatch()
  const { submit, tell, form, setForm, field } = useForm(blank, { remindsOfMissing: true })
  const { t } = translator

  const onSubmit = () =>
    submit((values) => {
      const required = t('required')
      if (!values.title || !values.text)
        return tell({ title: values.title ? '' : required, text: values.text ? '' : required })
      dispatch(
        tips.createTips({
          ...values,
          place_id,
          ...cancellableUpload(),
          cb() {
            service.pop()
            SheetInfo.open({
              closeButton: true,
              image: ImgSuccessTips,
              title: t('success_add_tips'),
              description: t('thanks_has_add_tips'),
            })
          },
        }),
      )
    })

  return { form, setForm, field, onSubmit }
}
