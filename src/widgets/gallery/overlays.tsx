import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { error } from '@/state/error'
import { tw } from '@/theme'
import { ButtonNew } from '../buttons/ButtonNew'
import { Loading } from '../overlays/Loading'
import { ModalDatePickerRef } from '../overlays/ModalDatePickerRef'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

export function Overlays() {
  const dispatch = useDispatch()
  const [date, setDate] = useState('')
  const fail = () =>
    dispatch(error.addErrorAction({ originAction: null, errMessage: 'No connection to the server.' }))
  const load = () => {
    Loading.show()
    setTimeout(Loading.hide, 2000)
  }
  return (
    <Sample name="Overlays">
      <View style={tw`gap-3`}>
        <ButtonNew mode="ghost" onPress={fail}>
          ModalPanel, as the app shows errors
        </ButtonNew>
        <ButtonNew mode="ghost" onPress={load}>
          Loading, two seconds
        </ButtonNew>
        <ButtonNew
          mode="ghost"
          onPress={() => ModalDatePickerRef.open({ onConfirm: (chosen) => setDate(chosen.toISOString()) })}
        >
          Date
        </ButtonNew>
        <Typography>{date}</Typography>
      </View>
    </Sample>
  )
}
