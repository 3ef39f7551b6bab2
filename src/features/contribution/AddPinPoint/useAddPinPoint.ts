import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { location } from '@/platform/location'
import type { Position } from '@/platform/types'
import { useDidMount } from '@/utilities/hooks'
import { useSending } from '@/widgets/inputs/useSending'
import { place } from '../place/actions'
import type { PlaceAddressRecord } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ADD_PIN_POINT]: {
      /** The address at which the map opens. */
      address?: string
      screen?: 'place' | 'experience'
      cb?(chosen: { address: PlaceAddressRecord }): void
    }
  }
}

export function useAddPinPoint({ params }: ScreenProps<typeof name.ADD_PIN_POINT>['route']) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const [center, setCenter] = useState<Position>()
  const [pin, setPin] = useState<Position>()
  const [address, setAddress] = useState<PlaceAddressRecord>({})
  const [text, setText] = useState('')
  const { isBusy, sending } = useSending()
  const [suggestions, setSuggestions] = useState<string[]>([])
  // The number of the newest request for an address: responses to older ones are ignored.
  const newestRequest = useRef(0)

  const getAddress = (data: { keyword: string }) =>
    void dispatch(
      place.searchPlace({
        data,
        cb: (reply) => setSuggestions(reply.data?.address ?? []),
      }),
    )

  /** Opens the map at the traveller's position, if an address was not found and no map is shown yet. */
  const showHere = () =>
    void location.position().then(
      (here) => setCenter((shown) => shown ?? here),
      () => undefined,
    )

  function find(text: string) {
    setSuggestions([])
    const request = ++newestRequest.current
    const cb = ({ data = {} }: { data?: PlaceAddressRecord }) => {
      if (request !== newestRequest.current) return
      const { lat, lng } = data
      if (lat === undefined || lng === undefined) return showHere()
      const found = { latitude: lat, longitude: lng }
      setAddress(data)
      setText(data.formatted_address ?? text)
      setCenter(found)
      setPin(found)
    }
    dispatch(place.searchPlaceAddress({ data: { address: text }, ...sending, cb }))
  }

  useDidMount(() => {
    navigation.setParams({ getAddress } as object)
    if (params?.address) find(params.address)
  })

  return {
    ...{ center, pin, text, suggestions, find, isBusy },
    canSave: address.lat !== undefined,
    onMove(to: Position) {
      setPin(to)
      // The address belongs to the pin's old position.
      setAddress({})
      setText('')
      const request = ++newestRequest.current
      dispatch(
        place.searchPlaceLatlong({
          data: { lat: to.latitude, lng: to.longitude },
          ...sending,
          cb({ data = {} }) {
            if (request !== newestRequest.current) return
            setAddress(data)
            setText(data.formatted_address ?? '')
          },
        }),
      )
    },
    onSave() {
      params?.cb?.({ address })
      service.goBack()
    },
  }
}
