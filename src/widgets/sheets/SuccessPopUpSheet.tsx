import type { Ref } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { Typography } from '../text/Typography'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetPicture } from './SheetPicture'
import { SheetTitle } from './SheetTitle'

interface Props {
  ref?: Ref<SheetHandle>
  title?: string
  desc?: string
  withImage?: boolean
  successImage?: ImageSourcePropType
  buttonText?: string
  /** What the button does. Without it, the button closes the sheet. */
  onPress?(): void
  withCloseButton?: boolean
  closeFnc?(): void
}

export const SuccessPopUpSheet = ({ title, desc, successImage, buttonText, onPress, ...props }: Props) => (
  <Sheet
    ref={props.ref}
    closeFnc={props.closeFnc}
    withCloseButton={props.withCloseButton}
    handle="wide"
    margin={55}
    label={title}
  >
    {(_, close) => (
      <>
        {props.withImage && successImage && <SheetPicture source={successImage} />}
        <SheetTitle containerStyle={tw`mt-2`}>{title}</SheetTitle>
        {!!desc && (
          <Typography color="black40" style="flex-1 text-center" containerStyle="mt-4">
            {desc}
          </Typography>
        )}
        {!!buttonText && <Button text={buttonText} marginTop={24} onPress={onPress ?? close} />}
      </>
    )}
  </Sheet>
)
