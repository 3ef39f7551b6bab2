import { isAccepted } from '@/api/reply'
import { ImgSuccessTips } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import type { PickedMedia } from '@/utilities/media'
import { useDraft } from '@/widgets/drafts/useDraft'
import { useForm } from '@/widgets/inputs/useForm'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { tips } from '../tips/actions'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CREATE_TIPS]: { place_id: number | string }
  }
}

const blank = { title: '', text: '', medias: [] as PickedMedia[] }

export function useCreateTips({ params: { place_id } }: ScreenProps<typeof name.CREATE_TIPS>['route']) {
  const { written, write, send, arrive } = useDraft(`tip ${place_id}`, blank)
  const { submit, tell, form, setForm, field } = useForm(written, { remindsOfMissing: true, keep: write })
  const { t } = translator

  const onSubmit = () =>
    submit((values) => {
      const required = t('required')
      if (!values.title || !values.text)
        return tell({ title: values.title ? '' : required, text: values.text ? '' : required })
      send(
        (callbacks) => tips.createTips({ ...values, place_id, ...callbacks }),
        (reply) => {
          if (!isAccepted(reply)) return
          arrive(name.CREATE_TIPS)
          SheetInfo.open({
            closeButton: true,
            image: ImgSuccessTips,
            title: t('success_add_tips'),
            description: t('thanks_has_add_tips'),
          })
        },
      )
    })

  return { form, setForm, field, onSubmit }
}
