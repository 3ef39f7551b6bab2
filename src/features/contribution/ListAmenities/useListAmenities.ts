import { useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { cancellableUpload } from '@/widgets/media/useUpload'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { place } from '../place/actions'
import type { PlaceStep3 } from '../place/slice'
import { useStep } from '../place/useStep'
import type { AmenityGroup, MoodList } from '../records'

const nothing: PlaceStep3 = { openHour: [], popularHour: [], selectedAmenities: [], selectedMood: [] }

export function useListAmenities() {
  const dispatch = useDispatch()
  const step1 = useSelector(selectors.getPlaceStep1)
  const step2 = useSelector(selectors.getPlaceStep2)
  const [form, setForm] = useState(nothing)
  const { subCategory = [] } = step1
  useStep(3)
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

  const toggle = (field: 'selectedAmenities' | 'selectedMood') => (id: number) => {
    const chosen = form[field]
    const others = chosen.filter((each) => each !== id)
    setForm({ ...form, [field]: others.length < chosen.length ? others : [...chosen, id] })
  }

  function add(step3: PlaceStep3) {
    dispatch(place.setStep3({ data: step3 }))
    dispatch(
      place.addPlace({
        data: { step1, step2, step3 },
        ...cancellableUpload(),
        cb: ({ data }) => data && service.dispatch(reset([name.THANK_YOU_PLACE, { data }])),
      }),
    )
  }

  return {
    ...{ form, moods, amenities, skipSheet },
    /** The server lists facilities by the place's categories: without a category there are none. */
    hasAmenities: subCategory.length > 0,
    toggleAmenity: toggle('selectedAmenities'),
    toggleMood: toggle('selectedMood'),
    gotoHours: () =>
      service.navigate(name.ADD_POPULAR_HOURS, {
        data: form,
        cb: ({ openHour, openPopularHour }) => setForm({ ...form, openHour, popularHour: openPopularHour }),
      }),
    _onNext: () => add(form),
    /** Adds the place without the answers of this step. */
    _onSkip() {
      skipSheet.current?._onClose()
      add(nothing)
    },
  }
}
