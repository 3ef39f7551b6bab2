import type { DestinationRecord } from '../../src/features/contribution/destination/records.ts'
import { getDistanceLocation } from '../../src/utilities/places.ts'
import type { Ask } from '../api.ts'
import { opinionOf } from '../contribution/store.ts'
import { isSaved } from '../saved.ts'
import type { Place } from './destinations.ts'
import { crowdAt, crowdWord, isCertified, localTime } from './hours.ts'

interface Position {
  lat: number
  lng: number
}

/** Kilometres with one decimal; missing while the traveller's position is unknown. */
export function kilometresTo({ at: [lat, lng] }: Place, from: Position | undefined) {
  if (!from) return
  return Math.max(1, Math.round(getDistanceLocation(from.lat, from.lng, lat, lng) / 100)) / 10
}

/** Pictures from the outside directory have a full address, all others a storage key. */
export const pictureOf = (place: Place, key: string, address: Ask['address']) =>
  place.place_id % 4
    ? ({ source: 'kelvaro', file: key } as const)
    : ({ source: 'foursquare', file: address(key) } as const)

export function recordOf(
  place: Place,
  { user, lang, address, session }: Ask,
  from: Position | undefined = session.position,
): DestinationRecord {
  const { place_id, name, town, state } = place
  const picture = pictureOf(place, place.pictures[0]!, address)
  return {
    place_id,
    name,
    address: `${town}, ${state}`,
    state_name: state,
    distance: kilometresTo(place, from),
    ...opinionOf(place),
    crowd_level: crowdWord(crowdAt(place, localTime(place)), lang),
    has_chse_certificate: isCertified(place) ? 1 : 0,
    main_image: picture.file,
    image_source: picture.source,
    is_wishlist: isSaved(user, { kind: 'place_id', id: place_id }),
    share_link: `https://kelvaro.example/destination?entity=destination_detail&entity_id=${place_id}`,
  }
}
