import { useEffect, useState } from 'react'
import { detailDestination } from '@/features/contribution/destination/actions'
import type { DestinationDetails, PlaceId } from '@/features/contribution/destination/records'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { bandNow, dayNow } from './hours'

/** How crowded a place usually is at a chosen time. It begins with the present time at the place. */
export function useCrowdMeter(place_id: PlaceId, { today, diff_time }: DestinationDetails) {
  const [selectedDay, setDay] = useState(() => dayNow(today))
  const [selectedTime, setTime] = useState(() => bandNow(diff_time))
  const { id: day } = selectedDay
  const { hours_start, hours_end } = selectedTime
  const level = useAnswer<{ crowd_level: string }>((callbacks) =>
    detailDestination.getCrowdLevel({ data: { place_id, day, hours_start, hours_end }, ...callbacks }),
  )
  useEffect(level.load, [place_id, day, hours_start])

  return {
    selectedDay,
    selectedTime,
    /** Not loaded while a newly chosen time is asked for: the old level doesn't apply to it. */
    level: { ...level, isLoaded: !level.isLoading && !level.hasFailed },
    chooseDay: () => service.navigate(name.MODAL_CHOOSE_DAYS, { selectedDay, cb: setDay }),
    chooseTime: () => service.navigate(name.MODAL_CHOOSE_TIMES, { selectedTime, cb: setTime }),
  }
}
