import { useEffect } from 'react'
import { BackHandler, Image, View } from 'react-native'
import { ImgLogo } from '@/asset/images'
import { colors } from '@/theme/colors'

/** The logo on the brand colour, while the slices are restored and until the first screen opens. */
export function SplashScreen() {
  useEffect(() => BackHandler.addEventListener('hardwareBackPress', () => true).remove, [])
  return (
    <View style={{ flex: 1, backgroundColor: colors.blue, alignItems: 'center', justifyContent: 'center' }}>
      <Image
        source={ImgLogo}
        resizeMode="contain"
        style={{ width: 216, height: 116 }}
        accessibilityLabel="Kelvaro"
      />
    </View>
  )
}
