import { View } from 'react-native'
import { IcLiveCamera } from '@/asset/icons/people'
import { IcCertifiedCHSE } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

export const subjects = {
  CHSE: { Icon: IcCertifiedCHSE, title: 'learn_more_CHSE', text: 'learn_more_CHSE_desc' },
  crowd: { Icon: undefined, title: 'learn_more_crowd_info', text: 'learn_more_crowd_info_desc' },
  liveMoment: { Icon: IcLiveCamera, title: 'learn_more_live_moments', text: 'learn_more_live_moments_desc' },
} as const

export type Subject = keyof typeof subjects

/** Explains a term that the screens of places use. */
export function Explanation({ of }: { of: Subject }) {
  const { Icon, title, text } = subjects[of]
  const { t } = translator
  return (
    <View style={tw`gap-4`}>
      <View style={tw`flex-row items-center gap-3 pr-10`}>
        {Icon && <Icon />}
        <Typography
          type="Heading3"
          role="heading"
          containerStyle="flex-1"
          style={!Icon && 'pl-10 text-center'}
        >
          {t(title)}
        </Typography>
      </View>
      <Typography type="Small-Regular" color="black50" style="leading-5">
        {t(text)}
      </Typography>
    </View>
  )
}
