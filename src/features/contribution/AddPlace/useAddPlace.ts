import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useDidMount } from '@/utilities/hooks'
import { useDraft } from '@/widgets/drafts/useDraft'
import { useForm } from '@/widgets/inputs/useForm'
import { place } from '../place/actions'
import type { PlaceStep1 } from '../place/slice'
import { useStep } from '../place/useStep'
import type { PlaceAddressRecord, PlaceCategory } from '../records'
import { useAddress } from './useAddress'

const blank = {
  typed: {
    place_name: '',
    subCategory: [] as PlaceCategory[],
    address: '',
    address_detail: '',
    desc_address: '',
  },
  category: undefined as PlaceCategory | undefined,
  selectedAddress: '',
  fullAddress: {} as PlaceAddressRecord,
}

export function useAddPlace() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { written, write } = useDraft('new place', blank)
  const { typed, category, selectedAddress } = written
  const { form, setForm, field, submit, tell, isBusy, sending } = useForm(typed, {
    remindsOfMissing: true,
    keep: (next) => write({ typed: next }),
  })
  const { t } = translator
  const address = useAddress({
    ...{ selectedAddress, fullAddress: written.fullAddress, choose: write },
    text: form.address,
    setText: (text) => setForm('address', text),
    tell: (message) => tell({ address: t(message) }, false),
    onLeave: () => setForm('address_detail', ''),
  })
  const { isChosen, fullAddress } = address

  useStep(1)
  // One that was interrupted, by the camera of a small phone for example, goes on with all its steps.
  useDidMount(() => typed === blank.typed && dispatch(place.clearDataPlace()))
  const interrupted = useRef<Partial<PlaceStep1> | undefined>(useSelector(selectors.getPlaceStep1))

  const onNext = () =>
    submit(({ address: _, ...typed }) => {
      if (!typed.subCategory.length) return tell({ subCategory: t('required') })
      const draft = { ...typed, ...fullAddress, desc_address: typed.desc_address }
      const { lat, lng } = draft
      dispatch(
        place.searchPlaceSimilar({
          data: { name: draft.place_name, lat, lng },
          ...sending,
          cb({ data }) {
            if (!navigation.isFocused()) return
            const isKnown = !!data?.data.length
            const step1 = { ...draft, ...(isKnown && data) }
            // With another place written over it, its photos and its review would appear under that one.
            const before = interrupted.current ?? draft
            if (before.place_name !== draft.place_name && before.desc_address !== draft.desc_address)
              dispatch(place.clearDataPlace())
            interrupted.current = undefined
            dispatch(place.setStep1({ data: step1 }))
            if (isKnown) service.navigate(name.SIMILAR_LOCATION, { data: step1 })
            else service.navigate(name.RATING_AND_REVIEW)
          },
        }),
      )
    })

  return {
    ...{ form, setForm, field, isBusy, category, address, onNext },
    canGoOn: isChosen && !!form.address && !!form.desc_address && fullAddress.lat !== undefined,
    onCategory: () =>
      service.navigate(name.LIST_CATEGORY, {
        cb(chosen) {
          write({ category: chosen.category })
          setForm('subCategory', chosen.subCategory)
        },
      }),
    onPinPoint: () =>
      service.navigate(name.ADD_PIN_POINT, {
        address: form.address,
        screen: 'place',
        cb: (chosen) => address.onPin(chosen.address),
      }),
  }
}
