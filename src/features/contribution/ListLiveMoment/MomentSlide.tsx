import { Pressable, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IcCrowdlvFree, IcCrowdlvFull } from '@/asset/icons/people'
import { IcInfo } from '@/asset/icons/states'
import { type TextKey, translator } from '@/i18n'
import { colors, size, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { Typography } from '@/widgets/text/Typography'
import type { LiveMoment } from '../records'
import { ReviewInfoCell } from '../review/ReviewInfoCell'

interface Props extends LiveMoment {
  /** The index of the photo that is shown. */
  photo: number
  onPhoto(photo: number): void
}

/** The texts for the server's crowd levels, which are Indonesian in every language. */
const words: { [word: string]: TextKey | undefined } = {
  Padat: 'crowd_level_full',
  Lengang: 'crowd_level_free',
}

/** The live moment of one traveller. A tap at the right or left edge shows the next or previous photo. */
export function MomentSlide({ files = [], photo, onPhoto, user_name, crowd_level, ...moment }: Props) {
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const { t } = translator
  const count = files.length
  const barWidth = Math.max(4, size.fullWidth / (count + 0.5) - 20)
  const word = words[crowd_level]
  const Crowd = word === 'crowd_level_full' ? IcCrowdlvFull : IcCrowdlvFree
  const zone = { width: size.fullWidth / 5, height: height - 250 }
  const turn = (by: number) => {
    if (count) onPhoto((photo + by + count) % count)
  }
  const explain = () =>
    SheetInfo.open({
      title: t('crowd_level_information_dovuzezez'),
      description: t('crowd_level_information_dovuzezez_desc'),
    })

  return (
    <View style={tw`fill`}>
      <ImageAlt source={files[photo]?.file} resizeMode="contain" style={tw`absolute inset-0`} />
      <View style={[tw`gap-4 px-4`, { paddingTop: top + 16 }]}>
        <View aria-hidden style={tw`flex-row justify-evenly`}>
          {files.map((_, i) => (
            <View
              key={i}
              style={[
                tw`h-1 rounded-full`,
                { width: barWidth, backgroundColor: i === photo ? colors.white : colors.greyishBrown72 },
              ]}
            />
          ))}
        </View>
        <View style={tw`pr-10`}>
          <ReviewInfoCell
            isDestinationPhoto
            photo={moment.user_avatar}
            name={user_name}
            rate_date={moment.created_at_formatted}
          />
        </View>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('back')}
        style={[tw`absolute left-0 top-0`, zone]}
        onPress={() => turn(-1)}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('next')}
        style={[tw`absolute right-0 top-0`, zone]}
        onPress={() => turn(1)}
      />
      <View
        style={[
          tw`absolute inset-x-4 flex-row items-start gap-3 rounded-4 bg-white p-4`,
          { bottom: bottom + 24 },
        ]}
      >
        <View style={tw`flex-1 gap-2`}>
          <Typography type="Small-Regular" style="leading-5">
            {`${t('according')} ${user_name}, ${t('current_state')}`}
          </Typography>
          <View style={tw`flex-row items-center gap-2`}>
            <Crowd />
            <Typography type="Body-Semibold">{word ? t(word) : crowd_level}</Typography>
          </View>
        </View>
        <TouchableOpacity
          accessibilityLabel={t('crowd_level_information_dovuzezez')}
          hitSlop={12}
          onPress={explain}
        >
          <IcInfo />
        </TouchableOpacity>
      </View>
    </View>
  )
}
