import type { name, ScreenProps } from '@/navigation/name'
import { WebView } from '@/widgets/base/WebView'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'

interface Page {
  /** Empty if the server has not sent the address yet: then the page stays blank. */
  url?: string
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.TNC]: Page
    [name.PRIVACYPOLICY]: Page
    [name.FAQ]: Page
  }
}

/** The terms, the privacy policy and the frequent questions. */
export default function WebPage({ route }: ScreenProps<typeof name.TNC>) {
  const uri = route.params?.url
  return <ContainerSafeAreaViewWrap>{!!uri && <WebView source={{ uri }} />}</ContainerSafeAreaViewWrap>
}
