import { useEffect, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useWhenInFront } from '@/navigation/useWhenInFront'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { useUpload } from '@/widgets/media/useUpload'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { place } from '../place/actions'
import { endSteps } from '../place/endSteps'
import type { PlaceStep3 } from '../place/slice'
import { useStep } from '../place/useStep'
import type { AmenityGroup, MoodList } from '../records'

const nothing: PlaceStep3 = { openHour: [], popularHour: [], selectedAmenities: [], selectedMood: [] }

export function useListAmenities() {
  const dispatch = useDispatch()
  const { subCategory = [] } = useSelector(selectors.getPlaceStep1)
  const [form, setForm] = useState<PlaceStep3>({ ...nothing, ...useSelector(selectors.getPlaceStep3) })
  const { isBusy, sending, unlessBusy } = useSending()
  const { upload, progress } = useUpload()
  const whenInFront = useWhenInFront()
  const skipSheet = useRef<SheetHandle>(null)
  const moods = useAnswer<MoodList>((callbacks) => place.getMoodList(callbacks))
  const amenities = useAnswer<{ groups: AmenityGroup[] }>((callbacks) =>
    place.getListAmenities({
      data: { category_id: subCategory.map(({ category_id }) => category_id).join(',') },
      ...callbacks,
    }),
  )
  useStep(3)
  // It is still there when the traveller goes a step back.
  useEffect(() => void dispatch(place.setStep3({ data: form })), [form])
  useDidMount(() => {
    moods.load()
    if (subCategory.length) amenities.load()
  })

  const send = (data: PlaceStep3) =>
    unlessBusy(() => {
      dispatch(place.setStep3({ data }))
      dispatch(
        place.addPlace({
          ...sending,
          ...upload(),
          cb({ data }) {
            if (data) whenInFront(() => endSteps(() => service.navigate(name.THANK_YOU_PLACE, { data })))
          },
        }),
      )
    })
  const toggle = (field: 'selectedAmenities' | 'selectedMood') => (id: number) =>
    setForm((now) => ({
      ...now,
      [field]: now[field].includes(id) ? now[field].filter((each) => each !== id) : [...now[field], id],
    }))

  return {
    ...{ form, moods, amenities, skipSheet },
    /** They depend on the kinds of place that were chosen. */
    hasAmenities: subCategory.length > 0,
    isBusy,
    progress: isBusy ? progress : undefined,
    toggleAmenity: toggle('selectedAmenities'),
    toggleMood: toggle('selectedMood'),
    gotoHours: () =>
      service.navigate(name.ADD_POPULAR_HOURS, {
        data: form,
        cb: ({ openHour, openPopularHour }) =>
          setForm((now) => ({ ...now, openHour, popularHour: openPopularHour })),
      }),
    _onNext: () => send(form),
    /** The place is added without what this page asks. */
    _onSkip() {
      skipSheet.current?._onClose()
      send(nothing)
    },
  }
}
