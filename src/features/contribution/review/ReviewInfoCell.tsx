import { View } from 'react-native'
import { IcStarBlue } from '@/asset/icons/states'
import { ImgNoProfilePict } from '@/asset/images'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  /** The author's picture: a storage key or a full URL. */
  photo?: string
  name?: string
  rate?: number | string
  /** The date: at the right of the name if the rating is shown, otherwise below the name. */
  rate_date?: string
  /** A date to be shown after the rating. */
  date?: string
  /** How many reviews, tips and live moments the author has written. */
  contribution?: number | string
  /** The author's badge. */
  iconLevel?: string
  iconLevelAlt?: string
  /** Shows the rating. */
  isCard?: boolean
  /** White, to be shown on a picture. */
  isDestinationPhoto?: boolean
}

/** Who wrote a review, and when. */
export function ReviewInfoCell({ isCard, isDestinationPhoto, ...props }: Props) {
  const { name = '', rate = '', rate_date = '', date, contribution, iconLevel } = props
  const [nameColor, color] = isDestinationPhoto
    ? (['white', 'white'] as const)
    : (['black60', 'black40'] as const)
  const details = [
    isCard ? rate : rate_date,
    isCard && date,
    !isDestinationPhoto && !!Number(contribution) && translator.count(contribution!, 'contribution'),
  ]
  return (
    <View style={tw`flex-row items-center gap-3`}>
      <ImageAlt
        source={props.photo}
        sourceAlt={ImgNoProfilePict}
        style={isDestinationPhoto ? tw`h-10 w-10 rounded-full border border-white` : tw`h-9 w-9 rounded-full`}
      />
      <View style={tw`flex-1 gap-1`}>
        <View style={tw`flex-row items-center gap-1.5`}>
          {!!iconLevel && (
            <ImageAlt
              source={iconLevel}
              sourceAlt={props.iconLevelAlt}
              resizeMode="contain"
              style={tw`h-5 w-5`}
            />
          )}
          <Typography type="Small-Semibold" color={nameColor} numberOfLines={1} containerStyle="shrink">
            {name}
          </Typography>
          {isCard && !!rate_date && (
            <Typography type="xSmall-Regular" color={color} containerStyle="ml-auto">
              {rate_date}
            </Typography>
          )}
        </View>
        <View style={tw`flex-row gap-1`}>
          {isCard && <IcStarBlue width={16} height={16} />}
          <Typography type="xSmall-Regular" color={color} containerStyle="shrink">
            {details.filter(Boolean).join(' • ')}
          </Typography>
        </View>
      </View>
    </View>
  )
}
