import { doubleJson, formOf } from '@/utilities/forms'
import { appendMedia } from '@/utilities/media'
import type { PlaceDayHours } from '../records'
import type { PlaceSteps } from './slice'

const hours = (days: PlaceDayHours[] = []) =>
  days
    .filter(({ open_time }) => open_time)
    .map(({ day, open_time, close_time }) => doubleJson({ day, open_time, close_time }))

const joined = (ids: number[] = []) => ids.join(',')

/** The form that adds a place. The server expects the fields in this order, also the empty ones. */
export async function addPlaceForm({ step1, step2, step3 }: PlaceSteps) {
  const form = formOf({
    name: step1.place_name ?? '',
    category_id: joined(step1.subCategory?.map(({ category_id }) => category_id)),
    address: step1.address_detail ?? '',
    postal_code: step1.postal_code ?? '',
    country_id: step1.country_id ?? '',
    state_id: step1.state_id ?? '',
    city_id: step1.city_id ?? '',
    description: step1.desc_address ?? '',
    lat: step1.lat ?? '',
    lng: step1.lng ?? '',
  })
  for (const day of hours(step3.openHour)) form.append('open_hour', day)
  for (const day of hours(step3.popularHour)) form.append('popular_hour', day)
  for (const { rating_id, rating_value } of step2.allRating ?? [])
    form.append('rating', doubleJson({ rating_id, rating_value }))
  form.append('amenities_id', joined(step3.selectedAmenities))
  form.append('text', step2.reviewText ?? '')
  form.append('crowd_level', step2.crowdLevel ?? '')
  await appendMedia(form, 'file', step2.images ?? [])
  form.append('source', 'kelvaro')
  form.append('mood_id', joined(step3.selectedMood))
  form.append('chse', joined(step2.chse))
  form.append('reference_id', '0')
  return form
}
