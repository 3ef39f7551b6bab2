import { View } from 'react-native'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { tw } from '@/theme'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface FacilityGroup {
  group_name: string
  /** A full URL. */
  icon: string
  amenities?: { name: string }[]
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.DESTINATION_FACILITIES]: { facility?: FacilityGroup[] }
  }
}

const Group = ({ group_name, icon, isHead }: FacilityGroup & { isHead?: boolean }) => (
  <View style={tw`flex-row items-center gap-3`}>
    <ImageAlt source={icon} resizeMode="contain" style={tw`h-6 w-6`} />
    <Typography type={isHead ? 'Small-Semibold' : 'Small-Regular'} containerStyle="flex-1">
      {group_name}
    </Typography>
  </View>
)

/** The facilities of a place, by groups. */
export default function DestinationFacilities({ route }: ScreenProps<typeof name.DESTINATION_FACILITIES>) {
  const groups = route.params?.facility ?? []
  const { tCA } = translator
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`gap-4 p-5`}>
      <Typography type="Body-Semibold" role="heading">
        {tCA('safe_to_visit_during_covid')}
      </Typography>
      <CertificateRequiredPanel />
      {groups.map((group) => (
        <Group key={group.group_name} {...group} />
      ))}
      <Typography type="Body-Semibold" role="heading" containerStyle="mt-4">
        {tCA('facility')}
      </Typography>
      {groups.map((group) => (
        <View key={group.group_name} style={tw`gap-2`}>
          <Group {...group} isHead />
          {group.amenities?.map(({ name: amenity }) => (
            <Typography key={amenity} type="Small-Regular" color="black50" containerStyle="pl-9">
              {amenity}
            </Typography>
          ))}
        </View>
      ))}
    </ContainerScrollViewWrap>
  )
}

const CertificateRequiredPanel = () => (
  <View style={tw`rounded-4 bg-yellow10 p-4`}>
    <Typography type="Small-Semibold" color="yellow60">
      {translator.t('vaccine_certificate_required')}
    </Typography>
  </View>
)
