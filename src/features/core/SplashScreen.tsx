import { useEffect } from 'react'
import { BackHandler, Image, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgLogo } from '../../asset/images'
import { secureStore } from '../../platform/secureStore'
import { main } from '../../state/main'
import { colors } from '../../theme/colors'
import { initGoogleSignIn } from '../../utilities/googleSignIn'
import { authentication } from '../authentication/actions'
import { profile } from '../profile/user/actions'

/** The logo on the brand colour, while the slices are restored and until the first screen opens. */
export function SplashScreenPanel() {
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

/** A stored record; one that cannot be read counts as absent. */
async function stored(key: string) {
  try {
    return JSON.parse((await secureStore.get(key)) || 'null')
  } catch {
    return null
  }
}

export function SplashScreen() {
  const dispatch = useDispatch()
  useEffect(() => {
    async function start() {
      const [session, tags, user] = await Promise.all(['user_session', 'tags', 'user_id'].map(stored))
      dispatch(session?.token_code ? authentication.setToken(session) : authentication.getToken())
      if (tags) dispatch(authentication.tags(tags.tags))
      if (user) dispatch(profile.setUserID(user.user_id))
      initGoogleSignIn()
      dispatch(main.lauchApp())
    }
    start()
  }, [])
  return <SplashScreenPanel />
}
