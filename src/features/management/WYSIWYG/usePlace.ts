import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { place } from '@/features/contribution/place/actions'
import type { PlaceAddressRecord } from '@/features/contribution/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { location } from '@/platform/location'
import { useDidMount } from '@/utilities/hooks'
import type { PlaceSuggestion } from '../editor/SelectedMapsSheet'
import type { EditorState } from '../experience/editor'

/** Where the experience takes place: searched by its address, chosen on the map, or the phone's position. */
export function usePlace(change: (fields: Partial<EditorState>) => void) {
  const dispatch = useDispatch()
  const [here, setHere] = useState('')
  const [maps, setMaps] = useState('')
  const [found, setFound] = useState<PlaceSuggestion[]>([])

  useDidMount(async () => {
    try {
      const { latitude: lat, longitude: lng } = await location.position()
      dispatch(
        place.searchPlaceLatlong({
          data: { lat, lng },
          cb: ({ data }) => setHere(data?.formatted_address ?? ''),
        }),
      )
    } catch {
      // Without the phone's position, people can still search for an address.
    }
  })

  function choose(address: PlaceAddressRecord = {}) {
    const { city_name, state_name, formatted_address } = address
    const text = [city_name, state_name].filter(Boolean).join(', ') || formatted_address
    if (text) change({ dataLocation: address, location: text })
  }

  const atHere = here ? [{ title: translator.t('your_current_location'), formatted_address: here }] : []
  return {
    maps,
    listMaps: maps ? found : atHere,
    search(keyword: string) {
      setMaps(keyword)
      if (!keyword) return setFound([])
      dispatch(
        place.searchPlace({
          data: { keyword },
          cb: ({ data }) =>
            setFound(
              (data?.address ?? []).map((text) => ({ title: text.split(',')[0]!, formatted_address: text })),
            ),
        }),
      )
    },
    chooseSuggestion: ({ formatted_address: address }: PlaceSuggestion) =>
      dispatch(place.searchPlaceAddress({ data: { address }, cb: ({ data }) => choose(data) })),
    openMap: () =>
      service.push(name.ADD_PIN_POINT, {
        address: here,
        screen: 'experience',
        cb: ({ address }) => choose(address),
      }),
  }
}
