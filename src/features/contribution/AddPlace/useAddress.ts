import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useDidMount } from '@/utilities/hooks'
import { place } from '../place/actions'
import type { PlaceAddressRecord } from '../records'

interface Chosen {
  /** One of the suggestions, or what is typed when there are none. */
  selectedAddress: string
  /** Where that is. */
  fullAddress: PlaceAddressRecord
}

interface Field extends Chosen {
  choose(fields: Partial<Chosen>): void
  text: string
  setText(text: string): void
  /** Puts a message under the field. */
  tell(message: 'place_not_found'): void
  /** Another address than the chosen one is typed. */
  onLeave(): void
}

/** An address that is typed, chosen among suggestions, or found on the map. */
export function useAddress({ text, setText, selectedAddress, fullAddress, choose, tell, onLeave }: Field) {
  const dispatch = useDispatch()
  const [listAddress, setList] = useState<string[]>([])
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
          choose({ selectedAddress: keyword })
        },
      }),
    )

  // Of an address that was not chosen before the app was closed.
  useDidMount(() => text && !selectedAddress && onSearch(text))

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
      choose({ selectedAddress: '', fullAddress: {} })
      if (next) onSearch(next)
    },
    onChoose(address: string) {
      write(address)
      choose({ selectedAddress: address })
      let isFound = false
      dispatch(
        place.searchPlaceAddress({
          data: { address },
          cb({ data = {} }) {
            if (latest.current !== address) return
            isFound = !!data.formatted_address
            if (!isFound) return tell('place_not_found')
            choose({ fullAddress: data })
            write(data.formatted_address!)
          },
          // Without an answer it is not chosen either: the suggestions are there again.
          onDone() {
            if (!isFound && latest.current === address) choose({ selectedAddress: '' })
          },
          onStart: () => choose({ selectedAddress: address }),
        }),
      )
    },
    /** The pin was put somewhere else. */
    onPin(address: PlaceAddressRecord) {
      write(address.formatted_address ?? '')
      choose({ fullAddress: address })
    },
  }
}
