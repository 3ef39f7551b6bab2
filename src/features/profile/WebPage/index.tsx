import { useRef } from 'react'
import { useSelector } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { selectors } from '@/state/selectors'
import { useDidMount } from '@/utilities/hooks'
import { WebView } from '@/widgets/base/WebView'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { useFaqAddress } from '../help/useFaqAddress'

interface Page {
  /** Empty until the server has told it. */
  url?: string
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.TNC]: Page
    [name.PRIVACYPOLICY]: Page
    [name.FAQ]: Page
  }
}

type Routes = typeof name.TNC | typeof name.PRIVACYPOLICY | typeof name.FAQ
interface Props {
  route: ScreenProps<Routes>['route'] & { name: Routes }
}

/** The terms, the privacy policy and the frequent questions. An address that comes late opens its page then. */
export default function WebPage({ route }: Props) {
  const given = route.params?.url
  const faq = useFaqAddress()
  const late = {
    [name.TNC]: useSelector(selectors.tncLink),
    [name.PRIVACYPOLICY]: useSelector(selectors.privacyPolicyLink),
    [name.FAQ]: faq.address,
  }
  useDidMount(() => given || route.name !== name.FAQ || faq.load())
  // Whoever reads stays on his page.
  const opened = useRef('')
  opened.current ||= given || late[route.name]
  const uri = opened.current
  return <ContainerSafeAreaViewWrap>{!!uri && <WebView source={{ uri }} />}</ContainerSafeAreaViewWrap>
}
