import { useEffect } from 'react'
import { BackHandler, Image, View } from 'react-native'
import type { Store } from 'redux'
import { ImgLogo } from '@/asset/images'
import { authentication } from '@/features/authentication/actions'
import { readStored } from '@/features/authentication/storedSession'
import { profile } from '@/features/profile/user/actions'
import { main } from '@/state/main'
import { selectors } from '@/state/selectors'
import type { RootState } from '@/state/slices'
import { colors } from '@/theme/colors'
import { initGoogleSignIn } from '@/utilities/googleSignIn'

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

/** What follows from the stored session, and the launch. */
export async function begin({ dispatch, getState }: Store<RootState>) {
  const { session, tags, user } = await readStored(selectors.isLogin(getState()))
  dispatch(session?.token_code ? authentication.setToken(session) : authentication.getToken())
  if (tags) dispatch(authentication.tags(tags.tags))
  if (user) dispatch(profile.setUserID(user.user_id))
  initGoogleSignIn()
  dispatch(main.lauchApp())
}
