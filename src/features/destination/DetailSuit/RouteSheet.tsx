import type { Ref } from 'react'
import { View } from 'react-native'
import { IcArrowRightCircle } from '@/asset/icons/actions'
import { IcMapsIcon } from '@/asset/icons/places'
import { ImgGojekIcon, ImgGrabIcon } from '@/asset/images'
import { translator } from '@/i18n'
import { device } from '@/platform/device'
import { system } from '@/platform/system'
import { tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { Typography } from '@/widgets/text/Typography'

interface RideApp {
  label: 'go_with_grab' | 'go_with_gojek'
  picture: number
  address: string
  appStore: string
  playStore: string
}

const rides: RideApp[] = [
  {
    label: 'go_with_grab',
    picture: ImgGrabIcon,
    address: 'grab://',
    appStore: 'grab-superapp/id647268330',
    playStore: 'com.grabtaxi.passenger',
  },
  {
    label: 'go_with_gojek',
    picture: ImgGojekIcon,
    address: 'gojek://',
    appStore: 'gojek/id944875099',
    playStore: 'com.gojek.app',
  },
]

const storePage = ({ appStore, playStore }: RideApp) =>
  device.os === 'ios'
    ? `https://apps.apple.com/en/app/${appStore}`
    : `https://play.google.com/store/apps/details?id=${playStore}`

/** Opens the store only if the ride app is missing; after any other refusal nothing happens. */
const openRide = (ride: RideApp) =>
  system
    .open(ride.address)
    .catch(({ code }) => (code === 'EUNSPECIFIED' ? system.open(storePage(ride)) : undefined))
    .catch(() => undefined)

interface Props {
  ref?: Ref<SheetHandle>
  gmaps_url?: string
}

/** Ways to get to a place. */
export function RouteSheet({ ref, gmaps_url = '' }: Props) {
  const { t } = translator
  const title = t('how_to_get_to_the_destination')
  return (
    <Sheet ref={ref} height={340} label={title}>
      <SheetTitle containerStyle={tw`mb-4 mt-2`}>{title}</SheetTitle>
      <Way
        icon={<IcMapsIcon width={32} height={32} />}
        text={t('open_maps')}
        onPress={() => system.browse(gmaps_url).catch(() => undefined)}
      />
      {rides.map((ride) => (
        <Way
          key={ride.label}
          icon={<Image source={ride.picture} style={tw`h-8 w-8`} />}
          text={t(ride.label)}
          onPress={() => openRide(ride)}
        />
      ))}
    </Sheet>
  )
}

const Way = ({ icon, text, onPress }: { icon: React.ReactNode; text: string; onPress(): void }) => (
  <TouchableOpacity boxProps={{ style: tw`min-h-16 flex-row items-center gap-4` }} onPress={onPress}>
    <View style={tw`w-8 items-center`}>{icon}</View>
    <Typography type="Body-Regular" containerStyle="flex-1">
      {text}
    </Typography>
    <IcArrowRightCircle />
  </TouchableOpacity>
)
