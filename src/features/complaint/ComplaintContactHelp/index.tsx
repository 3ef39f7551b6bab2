import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgBaggyReportSent } from '@/asset/images'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FormRow } from '@/widgets/inputs/FormRow'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { MediaInput, type PickedMedia } from '@/widgets/media/MediaInput'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { Typography } from '@/widgets/text/Typography'
import { complaint } from '../actions'
import { RelatedComplaint } from '../complaints/RelatedComplaint'
import { useKnownComplaint } from '../complaints/useComplaint'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.COMPLAINT_CONTACT_HELP]: { complain_id: number | string }
  }
}

/** A traveller asks customer service to look at a complaint. */
export default function ComplaintContactHelp({ route }: ScreenProps<typeof name.COMPLAINT_CONTACT_HELP>) {
  const { complain_id } = route.params
  const detail = useKnownComplaint(complain_id)
  const dispatch = useDispatch()
  const [description, setDescription] = useState('')
  const [media, setMedia] = useState<PickedMedia[]>([])
  const { t, tLC } = translator
  const send = () =>
    dispatch(
      complaint.createComplaintContactUs({
        ...{ reference_id: complain_id, description, media, topic: 'complain' },
        ...cancellableUpload(),
        cb() {
          // Closes this form and the complaint's status below it.
          service.pop(2)
          SheetInfo.open({
            closeButton: true,
            image: ImgBaggyReportSent,
            title: t('thank_you_for_reporting_your_complaint'),
            description: t('we_will_immediately_respond_to_your_complaint'),
          })
        },
      }),
    )
  return (
    <FormScreen
      scrollViewStyle={tw`gap-6 py-5`}
      button={{
        text: t('send_complaint'),
        disabled: !description,
        onPress: send,
      }}
    >
      <View style={tw`gap-2`}>
        <Typography type="Heading3" role="heading">
          {t('complaint_contact_help_title')}
        </Typography>
        <Typography type="Small-Regular" color="black50">
          {t('complaint_contact_help_desc')}
        </Typography>
      </View>
      {detail && (
        <View style={tw`gap-3`}>
          <Typography type="Small-Semibold">{`${t('related_complaints')}:`}</Typography>
          <RelatedComplaint
            image={detail.experience.image}
            name={detail.experience.name}
            date={detail.booking.created_at_format}
            bookingNumber={detail.booking.booking_number}
            description={detail.complain.description}
            lines={4}
          />
        </View>
      )}
      <View style={tw`gap-6`}>
        <InputTextNew<string>
          label={t('what_should_we_know')}
          placeholder={t('please_enter_your_complaint_details')}
          value={description}
          onChangeText={setDescription}
          autoCapitalize="sentences"
          multiline
          minHeight={255}
          withMaximize
        />
        <FormRow label={`${t('add_media_attachment')} (${tLC('optional')})`}>
          <MediaInput media={media} onChange={setMedia} />
        </FormRow>
      </View>
    </FormScreen>
  )
}
