import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { AppConfig } from '@/api/AppConfig'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { WebView } from '@/widgets/base/WebView'
import { FormScreen } from '@/widgets/inputs/FormScreen'

declare module '@/navigation/name' {
  interface RouteParams {
    /** `cb` is called when the business agrees. */
    [name.TNC_WEB_EXPERIENCE]: { cb?(): void }
  }
}

const tellHeight = 'window.ReactNativeWebView.postMessage(String(document.body.scrollHeight)); true'

/** The marketplace's terms for businesses that offer experiences. */
export default function TncExperience({ route }: ScreenProps<typeof name.TNC_WEB_EXPERIENCE>) {
  const isLogin = useSelector(selectors.isLogin)
  const langProfile = useSelector(selectors.langProfile)
  const langDevice = useSelector(selectors.langDevice)
  const [height, setHeight] = useState(useWindowDimensions().height)
  const isEnglish = (isLogin ? langProfile : langDevice) === 'en'
  const uri = isEnglish ? AppConfig.TNC_EXPERIENCE_EN : AppConfig.TNC_EXPERIENCE_ID

  function onAgree() {
    if (!route.params?.cb) return
    route.params.cb()
    service.goBack()
  }

  return (
    <FormScreen scrollViewStyle={tw`p-0`} button={{ text: translator.t('agree'), onPress: onAgree }}>
      <View style={{ height }}>
        <WebView
          source={{ uri }}
          injectedJavaScript={tellHeight}
          onMessage={({ nativeEvent }) => {
            const told = Number(nativeEvent.data)
            if (told > 0) setHeight(told + 40)
          }}
        />
      </View>
    </FormScreen>
  )
}
