import { useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { useDraft } from '@/widgets/drafts/useDraft'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { place } from '../place/actions'
import type { PlaceStep3 } from '../place/slice'
import { closeSteps, useStep } from '../place/useStep'
import type { AmenityGroup, MoodList } from '../records'

const nothing: PlaceStep3 = { openHour: [], popularHour: [], selectedAmenities: [], selectedMood: [] }

export function useListAmenities() {
  const dispatch = useDispatch()
  const step1 = useSelector(selectors.getPlaceStep1)
  const step2 = useSelector(selectors.getPlaceStep2)
  // It is still there when the traveller goes a step back.
  const form: PlaceStep3 = { ...nothing, ...useSelector(selectors.getPlaceStep3) }
  const { subCategory = [] } = step1
  useStep(3)
  const { send, change } = useDraft('new place', {})
  const skipSheet = useRef<SheetHandle>(null)
  const moods = useAnswer<MoodList>((callbacks) => place.getMoodList(callbacks))
  const amenities = useAnswer<{ groups: AmenityGroup[] }>((callbacks) =>
    place.getListAmenities({
      data: { category_id: subCategory.map(({ category_id }) => category_id).join(',') },
      ...callbacks,
    }),
  )
  useDidMount(() => {
    moods.load()
    if (subCategory.length) amenities.load()
  })

  const write = (fields: Partial<PlaceStep3>) =>
    void dispatch(place.setStep3({ data: { ...form, ...fields } }))
  const toggle = (field: 'selectedAmenities' | 'selectedMood') => (id: number) =>
    write({
      [field]: form[field].includes(id) ? form[field].filter((each) => each !== id) : [...form[field], id],
    })

  const add = (step3: PlaceStep3) =>
    send<{ place_id: number }>(
      (callbacks) => place.addPlace({ data: { step1, step2, step3 }, ...callbacks }),
      (reply) => {
        const data = isAccepted(reply) && reply.data
        if (!data) return
        change()
        closeSteps()
        service.navigate(name.THANK_YOU_PLACE, { data })
      },
    )

  return {
    ...{ form, moods, amenities, skipSheet },
    /** They depend on the kinds of place that were chosen. */
    hasAmenities: subCategory.length > 0,
    toggleAmenity: toggle('selectedAmenities'),
    toggleMood: toggle('selectedMood'),
    gotoHours: () =>
      service.navigate(name.ADD_POPULAR_HOURS, {
        data: form,
        cb: ({ openHour, openPopularHour }) => write({ openHour, popularHour: openPopularHour }),
      }),
    _onNext: () => add(form),
    /** The place is added without what this page asks. */
    _onSkip() {
      skipSheet.current?._onClose()
      add(nothing)
    },
  }
}
