import { useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { MediaInput, type PickedMedia } from '@/widgets/media/MediaInput'
import type { PlaceId } from '../destination/records'
import { AmenityChoice } from './AmenityChoice'
import { CrowdChoice } from './CrowdChoice'
import { Heading } from './Heading'
import { ReviewedPlace } from './ReviewedPlace'
import { StepMarker } from './StepMarker'

const nothing = {
  media: [] as PickedMedia[],
  /** 0 while none is chosen, 1 uncrowded, 3 crowded. */
  level: 0 as 0 | 1 | 3,
  /** Ids of the health measures that the traveller saw. */
  amenities: [] as number[],
}

export function usePlaceSeen() {
  const [seen, setSeen] = useState(nothing)
  return { seen, write: (fields: Partial<typeof nothing>) => setSeen((now) => ({ ...now, ...fields })) }
}

interface Props extends ReturnType<typeof usePlaceSeen> {
  place_id: PlaceId
  withVideo?: boolean
  cropping?: boolean
}

/** The first step of a review or live update: photos, how crowded the place was, and health measures. */
export const PlaceSeen = ({ place_id, seen: { media, level, amenities }, write, ...options }: Props) => (
  <>
    <StepMarker step={1} />
    <ReviewedPlace place_id={place_id} />
    <View style={tw`mt-5 h-px bg-outline`} />

    <Heading aside={`${media.length} /10 ${translator.t('photos')}`}>
      {translator.t('write_review_share_your_photo_here')}
    </Heading>
    <MediaInput {...options} inOrder media={media} onChange={(next) => write({ media: next })} />
    <CrowdChoice
      isCrowded={level ? level === 3 : undefined}
      onChange={(isCrowded) => write({ level: isCrowded ? 3 : 1 })}
    />
    <AmenityChoice chosen={amenities} onChange={(next) => write({ amenities: next })} />
  </>
)
