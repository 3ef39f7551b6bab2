import type { ComponentProps } from 'react'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import type { PickedMedia } from '@/utilities/media'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { MediaInput } from '@/widgets/media/MediaInput'
import { Typography } from '@/widgets/text/Typography'

interface Props extends Pick<ComponentProps<typeof MediaInput>, 'withVideo' | 'cropping'> {
  media: readonly PickedMedia[]
  onChange(media: PickedMedia[]): void
  onSend(): void
  /** It stays as it is. */
  onLeave(): void
}

/** In place of the form of a review that is published without its files: only these can go again. */
export function MissingFiles({ media, onChange, onSend, onLeave, ...options }: Props) {
  const { t, tCA } = translator
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FormFooter>
          <Button text={tCA('retry')} disabled={!media.length} onPress={onSend} />
          <TextButton
            text={t('leave_without_media')}
            style={tw`mt-1`}
            textStyle={tw`font-poppinsSemibold text-blue`}
            onPress={onLeave}
          />
        </FormFooter>
      }
    >
      <Typography type="Heading2" role="heading" containerStyle="mb-6">
        {t('published_without_media')}
      </Typography>
      <MediaInput inOrder {...options} media={media} onChange={onChange} />
    </ContainerScrollViewWrap>
  )
}
