import { useRef } from 'react'
import { View } from 'react-native'
import { ImgComplaintApproved } from '@/asset/images'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FormRow } from '@/widgets/inputs/FormRow'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { MediaInput } from '@/widgets/media/MediaInput'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import { Typography } from '@/widgets/text/Typography'
import { CloseHeader } from '../help/CloseHeader'
import { TopicSheet } from './TopicSheet'
import { useGiveUsFeedback } from './useGiveUsFeedback'

/** The form for feedback about the app, with pictures. */
export default function GiveUsFeedback() {
  const topicSheet = useRef<SheetHandle>(null)
  const thanksSheet = useRef<SheetHandle>(null)
  const { form, setForm, field, topics, ...on } = useGiveUsFeedback(() => thanksSheet.current?._onOpen())
  const { t, tLC } = translator
  return (
    <>
      <FormScreen
        ListHeaderComponent={<CloseHeader title={t('feeback')} />}
        scrollViewStyle={tw`gap-6 py-5`}
        button={{
          text: t('send_feedback'),
          disabled: !form.category_id || !form.description,
          onPress: on.send,
        }}
      >
        <View style={tw`gap-2`}>
          <Typography type="Heading3" role="heading">
            {t('give_feedback_for_kelvaro')}
          </Typography>
          <Typography type="Small-Regular" color="black50">
            {t('send_us_improvement_suggestions')}
          </Typography>
        </View>
        <FormRow {...field('category_id')} label={t('feedback_category')}>
          <SelectBoxNew
            type="Small-Regular"
            value={topics.find(({ category_id }) => category_id === form.category_id)?.name}
            placeholder={t('select_category')}
            onPress={() => topicSheet.current?._onOpen()}
          />
        </FormRow>
        <InputTextNew
          {...field('description')}
          label={t('feedback_detail')}
          placeholder={t('add_your_feedback_detail')}
          multiline
          minHeight={166}
        />
        <FormRow {...field('media')} label={`${t('add_media_attachment')} (${tLC('optional')})`}>
          <MediaInput
            add={t('add_photo_2')}
            media={form.media}
            onChange={(media) => setForm('media', media)}
          />
        </FormRow>
      </FormScreen>
      <TopicSheet
        ref={topicSheet}
        topics={topics}
        load={on.topicsLoad}
        chosen={form.category_id}
        onChoose={(id) => setForm('category_id', id)}
      />
      <SuccessPopUpSheet
        ref={thanksSheet}
        withCloseButton
        withImage
        successImage={ImgComplaintApproved}
        title={t('we_have_received_your_input')}
        desc={t('we_have_received_your_input_description')}
        closeFnc={service.pop}
      />
    </>
  )
}
