import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { place } from '../place/actions'
import type { PlaceAddressRecord } from '../records'

interface Field {
  text: string
  setText(text: string): void
  /** Puts a message under the field. */
  tell(message: 'place_not_found'): void
  /** Another address than the chosen one is typed. */
  onLeave(): void
}

/** An address that is typed, chosen among suggestions, or found on the map. */
export function useAddress({ text, setText, tell, onLeave }: Field) {
  const dispatch = useDispatch()
  const [listAddress, setList] = useState<string[]>([])
  const [selectedAddress, setSelected] = useState('')
  const [fullAddress, setFull] = useState<PlaceAddressRecord>({})
  // Answers to what has changed since are late.
  const latest = useRef(text)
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
          setSelected(keyword)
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
      setSelected('')
      setFull({})
      if (next) onSearch(next)
    },
    onChoose(address: string) {
      write(address)
      setSelected(address)
      let isFound = false
      dispatch(
        place.searchPlaceAddress({
          data: { address },
          cb({ data = {} }) {
            if (latest.current !== address) return
            isFound = !!data.formatted_address
            if (!isFound) return tell('place_not_found')
            setFull(data)
            write(data.formatted_address!)
          },
          // Without an answer it is not chosen either: the suggestions are there again.
          onDone() {
            if (!isFound && latest.current === address) setSelected('')
          },
          onStart: () => setSelected(address),
        }),
      )
    },
    /** The pin was put somewhere else. */
    onPin(address: PlaceAddressRecord) {
      write(address.formatted_address ?? '')
      setFull(address)
    },
  }
}
