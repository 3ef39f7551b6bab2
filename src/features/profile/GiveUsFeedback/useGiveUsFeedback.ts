import { useDispatch, useSelector } from 'react-redux'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useDidMount } from '@/utilities/hooks'
import { useForm } from '@/widgets/inputs/useForm'
import type { PickedMedia } from '@/widgets/media/MediaInput'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { helpCenter } from '../help/actions'

export function useGiveUsFeedback(onSent: () => void) {
  const dispatch = useDispatch()
  const { form, setForm, field, submit } = useForm({
    category_id: 0,
    description: '',
    media: [] as PickedMedia[],
  })
  const topics = useSelector(selectors.feedbackCategoryList)

  const askTopics = () => void dispatch(helpCenter.getFeedbackCategoryList())
  useDidMount(askTopics)

  const send = () =>
    submit((values) => dispatch(helpCenter.createFeedback({ ...values, ...cancellableUpload(), cb: onSent })))

  return {
    ...{ form, setForm, field, topics, send },
    topicsLoad: useLoadState((root) => root.help_center.statusGetFeedbackCategoryList, askTopics),
  }
}
