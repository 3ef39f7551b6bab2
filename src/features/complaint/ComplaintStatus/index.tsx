import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import { IcSensors } from '@/asset/icons/places'
import { IcInfo } from '@/asset/icons/states'
import {
  ImgComplaintApproved,
  ImgComplaintCuration,
  ImgComplaintRejected,
  ImgComplaintSubmitted,
} from '@/asset/images'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { colors, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'
import { DiscussButton } from '../complaints/DiscussButton'
import { Thumbnails } from '../complaints/Thumbnails'
import { useComplaint } from '../complaints/useComplaint'
import type { Complaint } from '../records'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.COMPLAINT_STATUS]: { complain_id: number | string }
  }
}

const pictures = {
  pending: ImgComplaintSubmitted,
  approve: ImgComplaintApproved,
  reject: ImgComplaintRejected,
  review_admin: ImgComplaintCuration,
}

/** A traveller sees what has become of a complaint. */
export default function ComplaintStatus({ route }: ScreenProps<typeof name.COMPLAINT_STATUS>) {
  const { detail, load } = useComplaint(route.params.complain_id)
  const { t, tCA } = translator
  if (!detail)
    return (
      <ContainerScrollViewWrap scrollViewStyle={tw`p-5`}>
        <Loaded of={load} placeholder={<TicketPlaceholder />} />
      </ContainerScrollViewWrap>
    )
  const { status, complain, files } = detail
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`gap-6 p-5`}>
      <View style={tw`items-center gap-2`}>
        <Image
          key={status}
          source={pictures[status] ?? ImgComplaintCuration}
          resizeMode="contain"
          style={tw`mb-2 h-36 w-36`}
        />
        <Typography type="Heading3" role="heading" style="text-center">
          {detail.status_name}
        </Typography>
        <Typography type="Small-Regular" color="black50" style="text-center">
          {`${t('complaint_date')}: ${detail.created_at_format}`}
        </Typography>
      </View>
      <View style={tw`gap-3`}>
        <Heading>{t('your_order')}</Heading>
        <Ordered {...detail.experience} />
      </View>
      {(status === 'reject' || status === 'pending') && <Rejection {...detail} />}
      <View style={tw`h-px bg-outline`} />
      <View style={tw`gap-3`}>
        <Heading>{tCA('complaints_details')}</Heading>
        <Typography type="Small-Regular">{complain.description}</Typography>
        <Typography type="Small-Regular">{`Media: ${files.length ? '' : '-'}`}</Typography>
        <Files files={files} />
      </View>
    </ContainerScrollViewWrap>
  )
}

const Heading = ({ children }: { children: ReactNode }) => (
  <Typography type="Body-Semibold" role="heading">
    {children}
  </Typography>
)

const Ordered = ({ image, name, type, language, duration_format }: Complaint['experience']) => (
  <View style={tw`flex-row items-center gap-4`}>
    <ImageAlt source={image} style={tw`h-[83px] w-[83px] rounded-3`} />
    <View style={tw`flex-1 gap-1`}>
      <Typography type="Small-Semibold">{name}</Typography>
      <View style={tw`flex-row items-center gap-1`}>
        <IcSensors width={16} height={16} />
        <Typography type="xSmall-Regular" color="black50" containerStyle="shrink">
          <Text style={tw`font-poppinsSemibold text-blue50`}>{translator.tCA(type)}</Text>
          {` - ${language.join(', ')}`}
        </Typography>
      </View>
      <Typography type="xSmall-Regular" color="black40">
        {duration_format}
      </Typography>
    </View>
  </View>
)

/** The reason why a complaint was rejected, if there is one yet, and a button to customer service. */
function Rejection({ complain, service_id, show_discussion_section }: Complaint) {
  const { t } = translator
  const isOpen = show_discussion_section === 1
  const { complain_id, reject_reason } = complain
  const discuss = () =>
    service_id
      ? service.push(name.HELP_SERVICE, { service_id, role: 'dovuzezez' })
      : service.push(name.COMPLAINT_CONTACT_HELP, { complain_id })
  return (
    <>
      <View style={tw`h-px bg-outline`} />
      <View style={tw`gap-3`}>
        <Heading>{t('reason_of_rejection')}</Heading>
        {!!reject_reason && <Typography type="Small-Regular">{reject_reason}</Typography>}
        <View style={tw`flex-row items-center gap-3 rounded-3 bg-yellow10 p-4`}>
          <IcInfo width={20} height={20} stroke={colors.yellow60} />
          <Typography type="xSmall-Regular" containerStyle="flex-1">
            {t(
              isOpen
                ? 'funds_will_be_forwarded_to_the_organizer_within_three_days'
                : 'your_complaint_has_been_automatically_resolved_by_kelvaro',
            )}
          </Typography>
        </View>
        {isOpen && <DiscussButton onPress={discuss} />}
      </View>
    </>
  )
}

/** With more than four files, the last tile shows the fifth one, and a tap on it opens all of them. */
function Files({ files }: Pick<Complaint, 'files'>) {
  const hasMore = files.length > 4
  const shown = hasMore ? [...files.slice(0, 3), files[4]!] : files
  return (
    <Thumbnails
      pictures={shown.map(({ file }) => file)}
      more={files.length - 4}
      onPress={(i) =>
        service.push(
          name.COMPLAINT_IMAGE,
          hasMore && i === 3
            ? { files, image_source: files.map(({ image_source }) => image_source) }
            : { files: shown[i]!, image_source: shown[i]!.image_source },
        )
      }
    />
  )
}
