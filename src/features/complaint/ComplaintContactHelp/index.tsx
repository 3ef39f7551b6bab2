import { View } from 'react-native'
import { isAccepted } from '@/api/reply'
import { ImgBaggyReportSent } from '@/asset/images'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { useDraft } from '@/widgets/drafts/useDraft'
import { FormRow } from '@/widgets/inputs/FormRow'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { MediaInput, type PickedMedia } from '@/widgets/media/MediaInput'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { Typography } from '@/widgets/text/Typography'
import { complaint } from '../actions'
import { RelatedComplaint } from '../cards/RelatedComplaint'
import { useComplaint } from '../useComplaint'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.COMPLAINT_CONTACT_HELP]: { complain_id: number | string }
  }
}

const blank = { description: '', media: [] as PickedMedia[] }

/** A traveller asks customer service to look at a complaint. */
export default function ComplaintContactHelp({ route }: ScreenProps<typeof name.COMPLAINT_CONTACT_HELP>) {
  const { complain_id } = route.params
  const { detail } = useComplaint(complain_id)
  const { written, write, ...draft } = useDraft(`help ${complain_id}`, blank)
  const { description, media } = written
  const { t, tLC } = translator
  const title = t('thank_you_for_reporting_your_complaint')
  const send = () =>
    draft.send(
      (callbacks) =>
        complaint.createComplaintContactUs({
          ...{ reference_id: complain_id, description, media, topic: 'complain' },
          ...callbacks,
        }),
      (reply) => {
        if (!isAccepted(reply)) return
        draft.arrive(name.COMPLAINT_CONTACT_HELP)
        SheetInfo.open({
          closeButton: true,
          title,
          image: ImgBaggyReportSent,
          description: t('we_will_immediately_respond_to_your_complaint'),
          // Where the complaint's status was opened from.
          onClose: () => service.getCurrentRoute() === name.COMPLAINT_STATUS && service.pop(),
        })
      },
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
          onChangeText={(text) => write({ description: text })}
          autoCapitalize="sentences"
          multiline
          minHeight={255}
          withMaximize
        />
        <FormRow label={`${t('add_media_attachment')} (${tLC('optional')})`}>
          <MediaInput media={media} onChange={(next) => write({ media: next })} />
        </FormRow>
      </View>
    </FormScreen>
  )
}
