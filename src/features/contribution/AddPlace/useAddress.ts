import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { place } from '../place/actions'
import type { PlaceAddressRecord } from '../records'

interface Field {
  setText(text: string): void
  /** Puts a message under the field. */
  tell(message: 'place_not_found'): void
  /** Called when people type something else after they have chosen an address. */
  onLeave(): void
}

/** An address that is typed, chosen among suggestions, or found on the map. */
export function useAddress({ setText, tell, onLeave }: Field) {
  const dispatch = useDispatch()
  const [listAddress, setList] = useState<string[]>([])
  /** One of the suggestions, or what is typed when there are none. */
  const [selectedAddress, select] = useState('')
  /** What the server knows about the chosen address, such as its position. */
  const [fullAddress, setFullAddress] = useState<PlaceAddressRecord>({})
  // The newest text of the field: responses to an older one are ignored.
  const latest = useRef('')
  const write = (next: string) => {
    latest.current = next
    setText(next)
  }

  const onSearch = (keyword: string) =>
    void dispatch(
      place.searchPlace({
        data: { keyword },
        cb({ data }) {
          if (latest.current !== keyword) return
          if (data?.address?.length) return setList(data.address)
          tell('place_not_found')
          select(keyword)
        },
      }),
    )

  return {
    /** Suggestions, while none of them is chosen. */
    suggestions: selectedAddress ? [] : listAddress,
    isChosen: !!selectedAddress,
    fullAddress,
    onSearch,
    onType(next: string) {
      if (next === latest.current) return
      write(next)
      if (selectedAddress) onLeave()
      select('')
      setFullAddress({})
      if (next) onSearch(next)
    },
    onChoose(address: string) {
      write(address)
      select(address)
      dispatch(
        place.searchPlaceAddress({
          data: { address },
          cb({ data = {} }) {
            if (latest.current !== address) return
            if (data.formatted_address) {
              setFullAddress(data)
              write(data.formatted_address)
            } else {
              tell('place_not_found')
              select('')
            }
          },
        }),
      )
    },
    /** Called when people have chosen another position on the map. */
    onPin(address: PlaceAddressRecord) {
      write(address.formatted_address ?? '')
      setFullAddress(address)
    },
  }
}
