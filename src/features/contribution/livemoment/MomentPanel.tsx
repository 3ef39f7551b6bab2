import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { IcPlusCircle } from '@/asset/icons/actions'
import { IcInsiderTips, IcLiveCamera } from '@/asset/icons/people'
import { IcSpotlight } from '@/asset/icons/places'
import { ImgRoundLiveCamera2 } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useMember } from '@/state/useMember'
import { colors, tw } from '@/theme'
import { Image } from '@/widgets/base/Image'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ButtonWithIcon } from '@/widgets/buttons/ButtonWithIcon'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { Typography } from '@/widgets/text/Typography'
import { previewCount } from '../destination/actions'
import type { DestinationHighlight } from '../destination/records'
import { MoreFade } from '../review/MoreFade'
import { InsiderTipsCardCell } from '../tips/InsiderTipsCardCell'
import { useMomentPanel } from './useMomentPanel'

interface Props {
  place_id: number | string
  highlight: DestinationHighlight
}

/** The latest live moment of a place, a button to request a new one, and the first tips. */
export function MomentPanel({ place_id, highlight }: Props) {
  const { spotlight, live_moment } = highlight
  const { left, onRequest } = useMomentPanel(place_id, highlight)
  const { t, tCA } = translator
  return (
    <View style={tw`gap-6`}>
      {!!spotlight && (
        <View style={tw`gap-2 rounded-4 bg-yellow10 p-4`}>
          <View style={tw`flex-row items-center gap-2`}>
            <IcSpotlight />
            <Typography type="Small-Semibold">{t('spotlight')}</Typography>
          </View>
          <Typography type="Small-Regular" color="black50">{`• ${spotlight}`}</Typography>
        </View>
      )}
      <View style={tw`gap-3`}>
        <View style={tw`gap-1`}>
          <Typography type="Heading3" role="heading">
            {t('kelvaro_live_moments')}
          </Typography>
          {live_moment && (
            <Typography type="xSmall-Regular" color="black40">
              {live_moment.created_at_formatted}
            </Typography>
          )}
        </View>
        <View style={tw`flex-row gap-3`}>
          <TouchableOpacity
            style={tw`fill`}
            boxProps={{ style: tw`min-h-[150px] justify-between gap-2 rounded-4 bg-blue10 p-4` }}
            onPress={onRequest}
          >
            <Image source={ImgRoundLiveCamera2} style={tw`h-11 w-11`} />
            <View style={tw`items-start gap-2`}>
              <Typography type="Small-Semibold" color="blue60">
                {t('request_live_moment')}
              </Typography>
              {!!left && (
                <View style={tw`rounded-full bg-red px-2 py-1`}>
                  <Typography type="xSmall-Semibold" color="white">{`${tCA('in')} ${left}`}</Typography>
                </View>
              )}
            </View>
          </TouchableOpacity>
          <View style={tw`fill`}>
            {!!live_moment?.cover_image && (
              <TouchableOpacity
                accessibilityLabel={t('kelvaro_live_moments')}
                onPress={() => service.push(name.LIST_LIVE_MOMENT, { place_id })}
              >
                <ImageAlt source={live_moment.cover_image} style={tw`h-[150px] rounded-4`} />
              </TouchableOpacity>
            )}
          </View>
        </View>
        <Explanation />
      </View>
      <Tips {...{ place_id, highlight }} />
    </View>
  )
}

function Explanation() {
  const [isShown, setShown] = useState(true)
  const { t } = translator
  if (!isShown) return null
  return (
    <View style={tw`flex-row gap-3 rounded-4 border border-black20 p-4`}>
      <IcLiveCamera />
      <View style={tw`flex-1 gap-1`}>
        <Typography type="Small-Semibold">{t('what_is_live_moments')}</Typography>
        <Typography type="xSmall-Regular" color="black50" style="leading-[18px]">
          {t('what_is_live_moments_desc')}
        </Typography>
      </View>
      <View>
        <CloseButton onPress={() => setShown(false)} />
      </View>
    </View>
  )
}

function Tips({ place_id, highlight: { insider_tips: tips } }: Props) {
  const asMember = useMember()
  const { t, tCA } = translator
  return (
    <View style={tw`gap-3`}>
      <View style={tw`flex-row items-center gap-2`}>
        <IcInsiderTips />
        <View style={tw`flex-1 gap-1`}>
          <Typography type="Body-Semibold" role="heading">
            {tCA('insider_tips')}
          </Typography>
          <Typography type="xSmall-Regular" color="black40">
            {t('tips_from_dovuzezez')}
          </Typography>
        </View>
        <ButtonWithIcon
          leftIcon
          iconSource={<IcPlusCircle width={16} height={16} stroke={colors.blue} />}
          text={tCA('add_tips')}
          buttonStyle={tw`mt-0`}
          onPress={() => asMember(() => service.push(name.CREATE_TIPS, { place_id }))}
        />
      </View>
      {tips.map((tip, i) => (
        <Fading
          key={tip.review_id}
          isLast={i === previewCount - 1}
          onPress={() => service.push(name.INSIDER_TIPS, { place_id })}
        >
          <InsiderTipsCardCell item={tip} />
        </Fading>
      ))}
    </View>
  )
}

const Fading = (props: { isLast: boolean; onPress(): void; children: ReactNode }) => (
  <View>
    {props.children}
    {props.isLast && <MoreFade height={140} onPress={props.onPress} />}
  </View>
)
