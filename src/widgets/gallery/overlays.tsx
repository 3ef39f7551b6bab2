import { useRef, useState } from 'react'
import { View } from 'react-native'
import { tw } from '../../theme'
import { Button } from '../buttons/Button'
import { ButtonNew } from '../buttons/ButtonNew'
import { Loading } from '../overlays/Loading'
import { ModalDatePickerRef } from '../overlays/ModalDatePickerRef'
import { ModalPanel, type ModalPanelHandle } from '../overlays/ModalPanel'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

export function Overlays() {
  const panel = useRef<ModalPanelHandle>(null)
  const [isVisible, setVisible] = useState(false)
  const [date, setDate] = useState('')
  const retry = () => {
    setVisible(false)
    panel.current?.onDismiss()
  }
  const load = () => {
    Loading.show()
    setTimeout(Loading.hide, 2000)
  }
  return (
    <Sample name="Overlays">
      <View style={tw`gap-3`}>
        <ButtonNew mode="ghost" onPress={() => setVisible(true)}>
          Panel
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
      <ModalPanel
        ref={panel}
        forceVisible={isVisible}
        type="component"
        title="Sorry ..."
        onClose={() => setVisible(false)}
        contentComponent={
          <View style={tw`gap-6`}>
            <Typography>No connection to the server.</Typography>
            <Button text="Retry" onPress={retry} />
          </View>
        }
      />
    </Sample>
  )
}
