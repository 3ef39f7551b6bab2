import { View } from 'react-native'
import { IcCalendar } from '@/asset/icons/orders'
import type { DestinationDetails, PlaceId } from '@/features/contribution/destination/records'
import { Description } from '@/features/contribution/review/Description'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { CrowdMeter } from '../crowd/CrowdMeter'
import { InfoTextCell } from './InfoTextCell'
import { LocationSection } from './LocationSection'
import { NoticeOfCHSE } from './NoticeOfCHSE'
import { OpeningHours } from './OpeningHours'

interface Props {
  place_id: PlaceId
  details: DestinationDetails
  isCertified: boolean
}

/** What visitors want to know about a place: opening hours, facilities, crowds and location. */
export function DetailsPanel({ place_id, details, isCertified }: Props) {
  const { place_desc, curr_open_close, ticket_info, amenities = [] } = details
  const { t } = translator
  return (
    <View style={tw`gap-6`}>
      <View style={tw`gap-2`}>
        {!!place_desc && <Description>{place_desc}</Description>}
        {!!curr_open_close && <OpeningHours details={details} />}
        {!!ticket_info && (
          <InfoTextCell icon={<IcCalendar width={20} height={20} />}>
            {t('ticket_booking_available')}
          </InfoTextCell>
        )}
      </View>
      {amenities.length > 0 && (
        <View style={tw`gap-3`}>
          <Typography type="Body-Semibold" role="heading">
            {t('health_protocol')}
          </Typography>
          {amenities.map(({ name, icon, icon_s3 }) => (
            <InfoTextCell
              key={name}
              icon={
                !!icon_s3 && (
                  <ImageAlt source={icon_s3} sourceAlt={icon} resizeMode="contain" style={tw`h-6 w-6`} />
                )
              }
            >
              {name}
            </InfoTextCell>
          ))}
        </View>
      )}
      {isCertified && <NoticeOfCHSE />}
      <CrowdMeter place_id={place_id} details={details} />
      <LocationSection details={details} />
    </View>
  )
}
