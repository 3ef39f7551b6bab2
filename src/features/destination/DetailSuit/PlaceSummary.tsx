import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcRateReview, IcReview } from '@/asset/icons/menus'
import { IcCrowdlvCrowded, IcCrowdlvFree } from '@/asset/icons/people'
import { IcChse, IcPinPoint } from '@/asset/icons/places'
import type { DestinationGeneral } from '@/features/contribution/destination/records'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

const Fact = ({ icon, title, text }: { icon?: ReactNode; title: string; text?: string }) => (
  <View style={tw`flex-row items-center gap-2`}>
    {icon && <View style={tw`h-7 w-7 items-center justify-center rounded-2 bg-grey85`}>{icon}</View>}
    <View>
      <Typography type="Small-Semibold" color="white">
        {title}
      </Typography>
      {!!text && (
        <Typography type="xSmall-Regular" color="white">
          {text}
        </Typography>
      )}
    </View>
  </View>
)

const small = { width: 18, height: 18 }

/** The average rating and the number of reviews; the rating is left out where there is none. */
function Reviews({ total_review, average_rating_value }: DestinationGeneral) {
  const { t } = translator
  if (!total_review) return <Fact icon={<IcReview {...small} />} title={t('no_reviews_yet')} />
  if (average_rating_value > 0)
    return (
      <Fact
        icon={<IcReview {...small} />}
        title={String(average_rating_value)}
        text={`${total_review} ${t(total_review > 1 ? 'reviews' : 'review')}`}
      />
    )
  return <Fact icon={<IcRateReview {...small} />} title={String(total_review)} text={t('review')} />
}

function Crowd({ crowd_level }: DestinationGeneral) {
  const { t } = translator
  const icon = () => {
    if (crowd_level === t('crowd_quiet')) return <IcCrowdlvFree {...small} />
    return [t('crowded'), 'Padat'].includes(crowd_level) ? <IcCrowdlvCrowded {...small} /> : undefined
  }
  return <Fact icon={icon()} title={crowd_level} text={t('density_label')} />
}

/** Region, name, rating and crowd level of a place, in white to be shown on its picture. */
export function PlaceSummary({ place }: { place: DestinationGeneral }) {
  const { country, state, name, has_chse_certificate } = place
  const where = [country, state].filter(Boolean).join(', ')
  return (
    <View style={tw`gap-1`}>
      {!!where && (
        <View style={tw`flex-row items-center gap-1`}>
          <IcPinPoint width={16} height={16} stroke={colors.white} />
          <Typography type="Small-Regular" color="white">
            {where}
          </Typography>
        </View>
      )}
      <Typography type="Heading2" color="white" role="heading">
        {name}
      </Typography>
      <View style={tw`mt-2 flex-row flex-wrap gap-x-3 gap-y-2`}>
        <Reviews {...place} />
        {!!has_chse_certificate && (
          <Fact icon={<IcChse {...small} />} title="CHSE" text={translator.t('certified')} />
        )}
        {!!place.crowd_level && <Crowd {...place} />}
      </View>
    </View>
  )
}
