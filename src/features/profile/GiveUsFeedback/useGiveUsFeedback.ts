import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { translator } from '@/i18n'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { useForm } from '@/widgets/inputs/useForm'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { useUpload } from '@/widgets/media/useUpload'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import { helpCenter } from '../help/actions'

export function useGiveUsFeedback(onSent: () => void) {
  const dispatch = useDispatch()
  const whenInFront = useWhenInFront()
  const { form, setForm, field, submit, refuse, isBusy, sending } = useForm({
    category_id: 0,
    description: '',
    media: [] as PickedMedia[],
  })
  const { upload, progress } = useUpload()
  const topics = useSelector(selectors.feedbackCategoryList)
  const isLoading = useSelector(selectors.isLoadingCreateFeedback)

  const askTopics = () => void dispatch(helpCenter.getFeedbackCategoryList())
  useDidMount(askTopics)

  const send = () =>
    submit((values) =>
      dispatch(
        helpCenter.createFeedback({
          ...values,
          ...sending,
          ...upload(),
          cb(reply) {
            // The error panel has told already.
            if (!isAccepted(reply)) refuse(reply, true)
            else whenInFront(onSent, () => tellSuccess(translator.t('we_have_received_your_input')))
          },
        }),
      ),
    )

  return {
    ...{ form, setForm, field, topics, send },
    topicsLoad: useLoadState((root) => root.help_center.statusGetFeedbackCategoryList, askTopics),
    isLoading: isLoading || isBusy,
    progress: isBusy ? progress : undefined,
  }
}
