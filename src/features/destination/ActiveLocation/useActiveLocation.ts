import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { reset, service } from '@/navigation/service'
import { location } from '@/platform/location'
import { main } from '@/state/main'
import { showMessageError } from '@/utilities/messages'
import { home } from '../homeTab/actions'

export function useActiveLocation(isSkip = false) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const [isReading, setReading] = useState(false)

  const leave = (toHome: () => void) => {
    dispatch(authentication.setFlagLocation())
    toHome()
  }
  const toTabs = () => service.dispatch(reset())
  const reject = () => leave(toTabs)

  async function activate() {
    if (isReading) return
    const permission = await location.requestPermission().catch(() => {
      showMessageError(translator.t('cannot_access_location'))
    })
    if (!permission || !navigation.isFocused()) return
    if (permission !== 'granted') return reject()
    setReading(true)
    const position = await location.position().catch(() => undefined)
    // If another screen has been opened meanwhile, it stays open and the position is not used.
    if (!navigation.isFocused()) return
    setReading(false)
    if (!position) return
    const { latitude, longitude } = position
    dispatch(main.setLocation({ data: { lat: latitude, lng: longitude } }))
    dispatch(home.setLocationUser({ data: { latitude, longitude } }))
    leave(isSkip ? toTabs : () => service.navigate(name.HOME))
  }
  return { isReading, activate, reject }
}
