import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import { detailDestination } from '../actions'
import type { PlaceId } from '../detail/slice'
import type { DestinationDetails } from '../records'
import { bandNow, dayNow } from './hours'

/** How crowded a place usually is at a chosen time: at first that of now, as the clocks there show it. */
export function useCrowdMeter(place_id: PlaceId, { today, diff_time }: DestinationDetails) {
  const dispatch = useDispatch()
  const [selectedDay, setDay] = useState(() => dayNow(today))
  const [selectedTime, setTime] = useState(() => bandNow(diff_time))
  const { id: day } = selectedDay
  const { hours_start, hours_end } = selectedTime
  useEffect(() => {
    dispatch(detailDestination.getCrowdLevel({ data: { place_id, day, hours_start, hours_end } }))
  }, [place_id, day, hours_start])

  return {
    selectedDay,
    selectedTime,
    crowdLevel: useSelector(selectors.crowdLevelDestionation),
    chooseDay: () => service.navigate(name.MODAL_CHOOSE_DAYS, { selectedDay, cb: setDay }),
    chooseTime: () => service.navigate(name.MODAL_CHOOSE_TIMES, { selectedTime, cb: setTime }),
  }
}
