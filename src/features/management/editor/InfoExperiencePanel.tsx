import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import { IcEditPencil } from '@/asset/icons/actions'
import { IcLanguage, IcPinPointExperience, IcTime } from '@/asset/icons/places'
import { IcWarningTriangle } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'
import { type ExperiencePhoto, isNewPhoto } from '../experience/form'
import { Card } from './Card'
import { PhotoSlides } from './PhotoSlides'

interface Props {
  images: ExperiencePhoto[]
  value: string
  /** These three are texts for guests, each empty until it is chosen. */
  location: string
  duration: string
  language: string
  /** The duration is missing, and a warning is shown. */
  error?: boolean
  onSelectPhoto(): void
  onDeletePhoto(photo: ExperiencePhoto): void
  onChangeText(name: string): void
  onPressLocation(): void
  onPressDuration(): void
  onPressLanguage(): void
  /** How much room the photos take above the texts. */
  onPhotosHeight(height: number): void
}

/** The top of the experience: its photos, name, place, duration and languages. */
export function InfoExperiencePanel({ images, value, location, duration, language, error, ...on }: Props) {
  const { t } = translator
  return (
    <View style={tw`gap-4`}>
      <View onLayout={({ nativeEvent }) => on.onPhotosHeight(nativeEvent.layout.height)}>
        <PhotoSlides
          // Another first photo gives another key, so the slides start from it again.
          key={images[0] && (isNewPhoto(images[0]) ? images[0].path : images[0].file_id)}
          images={images}
          onSelectPhoto={on.onSelectPhoto}
          onDeletePhoto={on.onDeletePhoto}
        />
      </View>
      <Card style={tw`gap-1`}>
        <InputTextNew
          value={value}
          placeholder={t('activity_name')}
          autoCapitalize="words"
          wraps
          onChangeText={on.onChangeText}
          containerStyle="mb-2"
          style={tw`font-poppinsBold text-xl leading-7`}
        />
        <Row
          icon={<IcPinPointExperience />}
          text={location}
          ask={t('enter_location')}
          onPress={on.onPressLocation}
        />
        <Row
          icon={<IcTime width={20} height={20} />}
          text={duration}
          ask={t('set_duration')}
          onPress={on.onPressDuration}
        >
          {error && !duration && (
            <View role="alert" style={tw`shrink flex-row items-center gap-2 rounded-2 bg-yellow10 px-2 py-1`}>
              <IcWarningTriangle width={16} height={16} />
              <Typography type="xSmall-Regular" containerStyle="shrink">
                {t('error_duration')}
                <Text style={tw`font-poppinsSemibold`}>{` ${t('error_duration_set')}`}</Text>
              </Typography>
            </View>
          )}
        </Row>
        <Row
          icon={<IcLanguage width={20} height={20} />}
          text={language}
          ask={t('select_language')}
          onPress={on.onPressLanguage}
        />
      </Card>
    </View>
  )
}

interface RowProps {
  icon: ReactNode
  text: string
  /** Shown while there is no text. */
  ask: string
  onPress(): void
  children?: ReactNode
}

const Row = ({ icon, text, ask, onPress, children }: RowProps) => (
  <TouchableOpacity boxProps={{ style: tw`min-h-11 flex-row items-center gap-3` }} onPress={onPress}>
    <View style={tw`h-5 w-5 items-center justify-center`}>{icon}</View>
    {text ? (
      <>
        <Typography type="Small-Regular" color="black50" numberOfLines={2} containerStyle="flex-1">
          {text}
        </Typography>
        <IcEditPencil width={18} height={18} />
      </>
    ) : (
      <Typography type="Small-Semibold" color="blue50" style="underline" containerStyle="shrink-0">
        {ask}
      </Typography>
    )}
    {children}
  </TouchableOpacity>
)
