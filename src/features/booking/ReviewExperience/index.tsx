import { View } from 'react-native'
import { IcSensors } from '@/asset/icons/places'
import { ChipsPlaceholder } from '@/features/contribution/writereview/ChipsPlaceholder'
import { Heading } from '@/features/contribution/writereview/Heading'
import { RatingSummary } from '@/features/contribution/writereview/RatingSummary'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { colors, tw } from '@/theme'
import { groupLabel } from '@/widgets/base/groupLabel'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { Stars } from '@/widgets/choices/Stars'
import { Loaded } from '@/widgets/empty/Loaded'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { MediaInput } from '@/widgets/media/MediaInput'
import { Typography } from '@/widgets/text/Typography'
import type { BookingRecord } from '../records'
import { useReviewExperience } from './useReviewExperience'

/** The form for a guest's review of a booked experience, with pictures. */
export default function ReviewExperience({ route }: ScreenProps<typeof name.REVIEW_EXPERIENCE>) {
  const { written, write, points, ...screen } = useReviewExperience(route)
  const { media, score, chosen, text } = written
  const { t } = translator
  const question = t(score === 5 ? 'what_do_you_like_about_it' : 'let_us_know_what_is_missing')
  return (
    <FormScreen button={{ text: t('send'), disabled: !screen.canSend, onPress: screen.onSend }}>
      <ReviewedExperience {...screen.experience} />
      <View style={tw`mt-5 h-px bg-outline`} />
      <Heading aside={`${media.length}/10 ${t('media')}`}>{t('share_your_moment')}</Heading>
      <MediaInput withVideo media={media} onChange={(next) => write({ media: next })} />
      <Heading>{t('rate_this_experience')}</Heading>
      <Stars value={score} onChange={(next) => write({ score: next })} label={t('rate_this_experience')} />
      <RatingSummary subject="label_review_experience" value={score} text={`${score}.0`} />
      {score > 0 && (
        <View {...groupLabel(question)}>
          <Heading>{question}</Heading>
          <Loaded of={points} placeholder={<ChipsPlaceholder />}>
            <FilterChips
              color="gray3"
              options={(points.data ?? []).map(({ point_id, name: label }) => ({ id: point_id, label }))}
              selected={chosen}
              onPress={screen.togglePoint}
            />
          </Loaded>
        </View>
      )}
      <InputTextNew<string>
        label={`${t('provide_your_review')} (${t('optional')})`}
        placeholder={t('write_your_review_here')}
        value={text}
        onChangeText={(next) => write({ text: next })}
        maxLength={150}
        multiline
        minHeight={120}
        withMaximize
        editorTitle={t('write_review')}
        containerStyle="mt-6"
      />
    </FormScreen>
  )
}

const ReviewedExperience = ({ thumbnail, type, name: title }: Partial<BookingRecord['experience']>) => (
  <View style={tw`flex-row items-center gap-3`}>
    <ImageAlt source={thumbnail} style={{ width: 52, height: 52, borderRadius: 12 }} />
    <View style={tw`flex-1`}>
      {type && (
        <View style={tw`flex-row items-center gap-1`}>
          <IcSensors fill={colors.orange60} />
          <Typography type="xSmall-Semibold" color="orange60">
            {translator.fromServer(type)}
          </Typography>
        </View>
      )}
      <Typography type="Small-Semibold" numberOfLines={2}>
        {title}
      </Typography>
    </View>
  </View>
)
