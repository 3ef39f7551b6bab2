import { useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { AppConfig } from '@/api/AppConfig'
import { authentication } from '@/features/authentication/actions'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { codeOf } from '@/utilities/googleSignIn'
import { useDidMount } from '@/utilities/hooks'
import { ActivityIndicator } from '@/widgets/base/ActivityIndicator'
import { WebView } from '@/widgets/base/WebView'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'

interface LoadRequest {
  url: string
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.GOOGLE_SIGN_IN]: {
      title: string
      /** Gets the address to which Google's pages return. It has a `code` if the user has agreed. */
      callback(request: LoadRequest): void
    }
  }
}

/** Google refuses to show its sign-in inside apps, so the web view calls itself a phone's browser. */
const userAgent =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 13_2_3 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/13.0.3 Mobile/15E148 Safari/604.1'

/** Google's own pages, on which a business lets Kelvaro use its calendar. */
export default function GoogleSignin({ route }: ScreenProps<typeof name.GOOGLE_SIGN_IN>) {
  const dispatch = useDispatch()
  const address = useSelector(selectors.googleOAuthUrl)
  const hasEnded = useRef(false)

  const answer = useAnswer(authentication.googleSignIn)
  useDidMount(answer.load)

  function mayLoad(request: LoadRequest) {
    const [page, query] = request.url.split('?', 2)
    if (query === undefined || page !== `${AppConfig.API_HOST}/api/merchant/callback`) return true
    if (hasEnded.current) return false
    hasEnded.current = true
    route.params.callback(request)
    if (codeOf(request.url)) dispatch(authentication.setRefreshTokenGoogle({ request }))
    service.pop()
    return false
  }

  return (
    <ContainerSafeAreaViewWrap>
      {!address ? (
        <Loaded of={{ ...answer, isLoaded: false }} placeholder={<ActivityIndicator />} />
      ) : (
        <WebView
          source={{ uri: address }}
          originWhitelist={['*']}
          userAgent={userAgent}
          onShouldStartLoadWithRequest={mayLoad}
        />
      )}
    </ContainerSafeAreaViewWrap>
  )
}
