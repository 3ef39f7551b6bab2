import { View } from 'react-native'
import { ImgMaps } from '@/asset/images'
import type { DestinationDetails } from '@/features/contribution/destination/records'
import { translator } from '@/i18n'
import { system } from '@/platform/system'
import { colors, tw } from '@/theme'
import { mapSearch } from '@/utilities/places'
import { Glyph } from '@/widgets/base/Glyph'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { whereabouts } from '../place/whereabouts'
import { InfoTextCell } from './InfoTextCell'

const contacts = [
  ['website', 'globe-outline'],
  ['phone', 'call-outline'],
  ['instagram', 'logo-instagram'],
] as const

export function LocationSection({ details }: { details: DestinationDetails }) {
  const { destination_location: place = {} } = details
  const { address } = place
  return (
    <View>
      <Typography type="Body-Semibold" role="heading" containerStyle="mb-3">
        {translator.t('about_this_destination')}
      </Typography>
      <TouchableOpacity
        accessibilityLabel={translator.t('open_maps')}
        boxProps={{ style: tw`flex-row items-center gap-4` }}
        onPress={() => address && system.browse(mapSearch(address)).catch(() => undefined)}
      >
        <Image source={ImgMaps} style={tw`h-16 w-16 rounded-3`} />
        <View style={tw`flex-1 gap-0.5`}>
          <Typography type="xSmall-Regular" color="black40">
            {whereabouts(details)}
          </Typography>
          <Typography type="Small-Semibold" numberOfLines={1}>
            {place.name}
          </Typography>
          <Typography type="xSmall-Regular" color="black50" numberOfLines={2}>
            {address}
          </Typography>
        </View>
      </TouchableOpacity>
      <View style={tw`mt-4 gap-3`}>
        {contacts.map(
          ([kind, icon]) =>
            !!place[kind] && (
              <InfoTextCell
                key={kind}
                icon={<Glyph name={icon} size={20} color={colors.blue} />}
                color="black50"
                selectable
              >
                {place[kind]}
              </InfoTextCell>
            ),
        )}
      </View>
    </View>
  )
}
