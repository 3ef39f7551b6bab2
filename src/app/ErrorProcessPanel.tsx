import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { sendPosition } from '@/features/destination/location/sendPosition'
import { translator, useLanguage } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { location } from '@/platform/location'
import { system } from '@/platform/system'
import { error } from '@/state/error'
import {
  activeLocationError,
  canRetryError,
  getReqErrMessage,
  isErrPanelOpen,
  mustSignIn,
} from '@/state/globalSelectors'
import type { RootState } from '@/state/slices'
import { useAppReturn } from '@/utilities/hooks'
import { Button } from '@/widgets/buttons/Button'
import { ModalPanel } from '@/widgets/overlays/ModalPanel'
import { Typography } from '@/widgets/text/Typography'

/** Shows what went wrong, with the one way out that helps: the settings, the sign-in, another try, or ok. */
export function ErrorProcessPanel() {
  // An error at the start may show before the Indonesian texts are loaded: then this renders again.
  useLanguage()
  const dispatch = useDispatch()
  const isOpen = useSelector(isErrPanelOpen)
  // A new function each time, so that `useSelector` reads the message again in another language.
  const message = useSelector((root: RootState) => getReqErrMessage(root))
  const canRetry = useSelector(canRetryError)
  const needsLocation = useSelector(activeLocationError)
  const needsMember = useSelector(mustSignIn)

  useLocationOnReturn(needsLocation)

  const close = () => void dispatch(error.clear())
  function signIn() {
    close()
    service.push(name.LOGIN)
  }
  const [label, press] = needsLocation
    ? (['active_location', () => void system.openSettings()] as const)
    : needsMember
      ? (['sign_in', signIn] as const)
      : canRetry
        ? (['retry', () => void dispatch(error.retryActions())] as const)
        : (['ok', close] as const)

  return (
    <ModalPanel
      forceVisible={isOpen}
      type="component"
      title={translator.t('oops')}
      routeName={service.getCurrentRoute()}
      onClose={close}
      contentComponent={
        <View style={{ gap: 24 }}>
          <Typography>{message}</Typography>
          <Button text={translator.tCA(label)} onPress={press} />
        </View>
      }
    />
  )
}

/** After the user has allowed the position in the settings, sends it, and then the failed requests again. */
function useLocationOnReturn(isNeeded: boolean) {
  const dispatch = useDispatch()
  useAppReturn(async () => {
    if (!isNeeded) return
    try {
      const reason = { title: 'Kelvaro', text: translator.t('location_permission') }
      if ((await location.requestPermission(true, reason)) !== 'granted') return
      await sendPosition(dispatch, () => dispatch(error.retryActions()))
    } catch {
      // No position: the panel stays as it is.
    }
  })
}
