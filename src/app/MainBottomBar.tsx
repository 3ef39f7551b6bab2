import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'
import {
  IcDestination,
  IcDestinationInActive,
  IcHeart,
  IcHome,
  IcProfileActive,
  IcProfileInactive,
  IcWishExperience,
} from '@/asset/icons/tabs'
import { ImgNoProfilePict } from '@/asset/images'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name, type RouteName } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { colors, size, themeStyles, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

const { blue, blue50, white } = colors

const look = {
  [name.HOME]: ['home', <IcHome key="0" />, <IcHome key="1" fill={blue} />],
  [name.DESTINATION]: ['destination', <IcDestinationInActive key="0" />, <IcDestination key="1" />],
  [name.MYTICKET_DASHBOARD]: [
    'myticket_dashboard',
    <IcWishExperience key="0" />,
    <IcWishExperience key="1" fill1={blue50} fill2={white} />,
  ],
  [name.WISHLIST_NEW]: ['wishlist', <IcHeart key="0" />, <IcHeart key="1" fill={blue} />],
  [name.MYPROFILE]: ['myProfile', <IcProfileInactive key="0" />, <IcProfileActive key="1" />],
} as const

/** The tabs that guests can open. The others ask them to sign in. */
const forGuests: string[] = [name.HOME, name.DESTINATION]

export function MainBottomBar({ state }: BottomTabBarProps) {
  const dispatch = useDispatch()
  const isLogin = useSelector(selectors.isLogin)
  const picture = useSelector(selectors.profilePicture)
  const { bottom } = useSafeAreaInsets()

  const mustSignIn = (route: RouteName) => !isLogin && !forGuests.includes(route)
  const open = (route: RouteName) => () => {
    if (mustSignIn(route)) dispatch(authentication.set({ modalVisible: true }))
    else service.navigate(route)
  }

  const active = state.routeNames[state.index]
  const routes = (Object.keys(look) as (keyof typeof look)[]).filter(
    (route) => state.routeNames.includes(route) || mustSignIn(route),
  )

  return (
    <View style={[tw`bg-white px-2`, themeStyles.topShadow, { paddingBottom: bottom }]} role="tablist">
      <View style={[tw`flex-row items-center justify-between`, { minHeight: size.fullWidth / 6.4 }]}>
        {routes.map((route) => {
          const isActive = route === active
          const [key, inactiveIcon, activeIcon] = look[route as keyof typeof look]
          const icon =
            route === name.MYPROFILE && isLogin ? (
              <ImageAlt
                source={picture || ImgNoProfilePict}
                sourceAlt={ImgNoProfilePict}
                resizeMode="cover"
                style={{ width: 24, height: 24, borderRadius: 38 }}
              />
            ) : isActive ? (
              activeIcon
            ) : (
              inactiveIcon
            )
          return (
            <TouchableOpacity
              key={route}
              accessibilityRole="tab"
              accessibilityLabel={translator.t(key)}
              aria-selected={isActive}
              onPress={open(route)}
              style={{ flex: isActive ? 1.6 : 1 }}
              boxProps={{
                style: tw.style(
                  'items-center justify-center py-1 min-h-11',
                  isActive && 'bg-blue10 rounded-4',
                ),
              }}
            >
              {icon}
              {isActive && (
                <Typography type="xSmall-Semibold" color="blue50" numberOfLines={1}>
                  {translator.t(key)}
                </Typography>
              )}
            </TouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}
