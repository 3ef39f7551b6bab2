import type { ComponentProps, ReactNode } from 'react'
import { View } from 'react-native'
import { type TextKey, translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ContainerScrollViewWrap } from '../containers/ContainerScrollViewWrap'
import { UploadProgress } from '../media/UploadProgress'
import { Typography } from '../text/Typography'

interface FooterProps {
  /** What nobody may overlook, mostly why the button is grey: it may look as if everything were there. */
  missing?: TextKey | false
  /** Where nothing is missing. */
  note?: TextKey | false
  children: ReactNode
}

/** Stays at the bottom, while the form fades away behind it. */
export const FormFooter = ({ missing, note, children }: FooterProps) => (
  <View style={tw`bg-white p-4`}>
    <View
      style={[
        tw`absolute -top-4 left-0 right-0 h-4`,
        {
          backgroundImage: 'linear-gradient(rgba(255,255,255,0), rgba(255,255,255,1))',
          pointerEvents: 'none',
        },
      ]}
    />
    {(missing || note) && (
      <Typography type="xSmall-Regular" color="black40" containerStyle="mb-2" style="text-center">
        {missing ? `${translator.t('still_missing')} ${translator.t(missing)}` : note && translator.t(note)}
      </Typography>
    )}
    {children}
  </View>
)

interface Props
  extends ComponentProps<typeof ContainerScrollViewWrap>,
    Pick<FooterProps, 'missing' | 'note'> {
  title?: string
  description?: string
  /** The way on, always in reach. */
  button?: ComponentProps<typeof Button> | false
  /** Of the files that go out with the form. */
  progress?: ComponentProps<typeof UploadProgress> | false | null
}

/** A page with one way on: what to do, the fields for it, and the button. */
export const FormScreen = ({
  title,
  description,
  button,
  missing,
  note,
  progress,
  children,
  ...page
}: Props) => (
  <ContainerScrollViewWrap
    isSent={!!button && button.isLoading}
    {...page}
    ListFooterComponent={
      button && (
        <FormFooter missing={missing} note={note}>
          {progress && <UploadProgress {...progress} />}
          <Button {...button} />
        </FormFooter>
      )
    }
  >
    {title && (
      <Typography type="Heading2" role="heading">
        {title}
      </Typography>
    )}
    {description && (
      <Typography color="black2" containerStyle="mt-2 mb-7">
        {description}
      </Typography>
    )}
    {children}
  </ContainerScrollViewWrap>
)
