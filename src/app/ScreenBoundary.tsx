import type { ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { container, reset, service } from '@/navigation/service'
import { main } from '@/state/main'
import { tw } from '@/theme'
import { Boundary } from '@/widgets/base/Boundary'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { LoadFailed } from '@/widgets/empty/LoadFailed'

interface Props {
  text: string
  onRetry(): void
}

/** Replaces a screen that can't be shown, with a button to try again and one to leave. */
export function LostScreen({ text, onRetry }: Props) {
  const canGoBack = container.isReady() && container.canGoBack()
  function leave() {
    // If the navigator itself has broken, only another try leads home.
    if (!container.isReady()) onRetry()
    else if (canGoBack) service.goBack()
    else service.dispatch(reset([name.MAIN]))
  }
  return (
    <ContainerSafeAreaViewWrap viewStyle={tw`justify-center`}>
      <LoadFailed text={text} onRetry={onRetry} />
      <ButtonNew mode="link" onPress={leave}>
        {translator.t(canGoBack ? 'back' : 'back_to_home')}
      </ButtonNew>
    </ContainerSafeAreaViewWrap>
  )
}

export function ScreenBoundary({ children }: { children: ReactNode }) {
  const dispatch = useDispatch()
  const lost = (retry: () => void) => (
    <LostScreen
      text={translator.t('screen_broken')}
      onRetry={() => {
        // Clears what the server has sent: the screen may have broken on it, and would break again.
        dispatch(main.startAnew())
        // If the navigator itself has broken, it starts at the splash screen, which only a launch leaves.
        if (!container.isReady()) dispatch(main.lauchApp())
        retry()
      }}
    />
  )
  return <Boundary fallback={lost}>{children}</Boundary>
}
