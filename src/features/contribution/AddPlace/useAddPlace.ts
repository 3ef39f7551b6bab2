import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useDidMount } from '@/utilities/hooks'
import { useForm } from '@/widgets/inputs/useForm'
import { place } from '../place/actions'
import { useStep } from '../place/useStep'
import type { PlaceCategory } from '../records'
import { useAddress } from './useAddress'

const blank = {
  place_name: '',
  subCategory: [] as PlaceCategory[],
  address: '',
  address_detail: '',
  desc_address: '',
}

export function useAddPlace() {
  const dispatch = useDispatch()
  const [category, setCategory] = useState<PlaceCategory>()
  const { form, setForm, field, submit, tell, isBusy, sending } = useForm(blank, { remindsOfMissing: true })
  const { t } = translator
  const address = useAddress({
    setText: (text) => setForm('address', text),
    tell: (message) => tell({ address: t(message) }, false),
    onLeave: () => setForm('address_detail', ''),
  })
  const { isChosen, fullAddress } = address
  useStep(1)
  useDidMount(() => dispatch(place.clearDataPlace()))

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
            const isKnown = !!data?.data.length
            const step1 = { ...draft, ...(isKnown && data) }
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
          setCategory(chosen.category)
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
