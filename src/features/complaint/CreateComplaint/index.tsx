import { useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcMapPin } from '@/asset/icons/places'
import { IcInfo } from '@/asset/icons/states'
import { ImgSedihRounded } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { colors, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { FormRow } from '@/widgets/inputs/FormRow'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { MediaInput, type PickedMedia } from '@/widgets/media/MediaInput'
import { cancellableUpload } from '@/widgets/media/useUpload'
import { Typography } from '@/widgets/text/Typography'
import { complaint } from '../actions'

const limit = 10

/** A traveller complains about a booking. */
export default function CreateComplaint() {
  const chosen = useSelector(selectors.selectedBookingComplaint)
  const { booking_id } = chosen
  const dispatch = useDispatch()
  const [description, setDescription] = useState('')
  const [media, setMedia] = useState<PickedMedia[]>([])
  const { t } = translator
  const onSend = () =>
    booking_id &&
    dispatch(
      complaint.createComplaint({
        booking_id,
        description,
        media,
        ...cancellableUpload(),
        cb() {
          // The overview of complaints, which is open below, counts the new one.
          dispatch(complaint.complaintSummary())
          service.pop()
        },
      }),
    )
  return (
    <FormScreen
      scrollViewStyle={tw`gap-6 py-5`}
      button={{
        text: t('continue'),
        disabled: !booking_id || !description,
        onPress: onSend,
      }}
    >
      <View style={tw`flex-row items-center gap-4 rounded-4 bg-blue10 p-4`}>
        <Image source={ImgSedihRounded} style={tw`h-14 w-14`} />
        <View style={tw`flex-1 gap-1`}>
          <Typography type="Small-Semibold">{t('we_are_very_sorry_for_your_inconveinience')}</Typography>
          <Typography type="xSmall-Regular">
            {t('please_take_your_time_to_describe_what_happened')}
          </Typography>
        </View>
      </View>
      <View style={tw`gap-6`}>
        <FormRow label={t('choose_experience')}>
          <SelectBoxNew
            type="Small-Regular"
            leftIcon={<IcMapPin width={20} height={20} />}
            value={chosen.experience?.name}
            placeholder={t('choose_experience')}
            onPress={() => service.navigate(name.COMPLAINT_EXPERIENCE)}
          />
        </FormRow>
        <InputTextNew<string>
          label={t('what_are_the_details_for_your_complaint')}
          placeholder={t('tell_kelvaro_about_the_discomfort_you_feel')}
          value={description}
          onChangeText={setDescription}
          autoCapitalize="sentences"
          maxLength={200}
          multiline
          minHeight={166}
          withMaximize
        />
        <View style={tw`gap-2`}>
          <View>
            <Typography type="Small-Semibold">
              {`${t('share_the_documentation_for_your_complaint')} (${t('optional')})`}
            </Typography>
            <Typography type="xSmall-Regular" color="black40">
              {`${media.length}/${limit} ${t('media')}`}
            </Typography>
          </View>
          <MediaInput media={media} limit={limit} onChange={setMedia} />
        </View>
      </View>
      <View style={tw`flex-row items-center gap-3`}>
        <IcInfo width={20} height={20} stroke={colors.black40} />
        <Typography type="xSmall-Regular" color="black50" containerStyle="flex-1">
          {t('your_complaint_will_be_reviewed_by_the_event_organizer')}
        </Typography>
      </View>
    </FormScreen>
  )
}
