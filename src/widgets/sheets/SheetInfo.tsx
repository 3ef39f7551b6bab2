import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type ImageSourcePropType, Text, View } from 'react-native'
import { IcWarningTriangle } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, fonts, tw } from '@/theme'
import { ButtonNew } from '../buttons/ButtonNew'
import { globalOverlay } from '../overlays/globalOverlay'
import { Typography } from '../text/Typography'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetPicture } from './SheetPicture'
import { SheetTitle } from './SheetTitle'

interface Closing {
  close(): void
}

interface InfoButton {
  label?: string
  onPress?(sheet: Closing): void
}

interface Options {
  title?: string
  description?: string
  /** The description is a warning, with a link to verify the e-mail address. */
  warning?: boolean
  onPressVerifyEmail?(sheet: Closing): void
  /** What the user loses by going on, for example the balance of a deleted account. */
  atStake?: string
  image?: ImageSourcePropType
  closeButton?: boolean
  /** The buttons don't close the sheet by themselves: `onPress` gets a `close` function for that. */
  buttonPrimary?: InfoButton & { leftIcon?: ReactNode }
  buttonSecondary?: InfoButton & { rightIcon?: ReactNode }
  onClose?(): void
}

interface Handle {
  open(options?: Options): void
  close(): void
}

/**
 * Any code can open this sheet to tell a result or a state, with up to two buttons. For what needs no answer
 * use a `Toast`; for what a screen explains on request, an `InfoSheet`.
 */
export const SheetInfo = globalOverlay<Handle>(['open', 'close'], ({ ref }: { ref: Ref<Handle> }) => {
  const sheet = useRef<SheetHandle>(null)
  const wait = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [options, setOptions] = useState<Options>({})
  const close = () => sheet.current?._onClose()
  useImperativeHandle(ref, () => ({
    open(next = {}) {
      clearTimeout(wait.current)
      wait.current = setTimeout(() => {
        setOptions(next)
        sheet.current?._onOpen()
      }, 200)
    },
    close,
  }))
  const { title, description, warning, atStake, image, buttonPrimary, buttonSecondary } = options
  return (
    <Sheet
      ref={sheet}
      belongsToFrontScreen
      handle="wide"
      margin={60}
      withCloseButton={options.closeButton}
      label={title}
      closeFnc={options.onClose}
    >
      {image && <SheetPicture source={image} />}
      <SheetTitle>{title}</SheetTitle>
      {!!description &&
        (warning ? (
          <Warning text={description} onPress={() => options.onPressVerifyEmail?.({ close })} />
        ) : (
          <Typography color="black40" style="text-center" containerStyle="mt-6 justify-center">
            {description}
          </Typography>
        ))}
      {!!atStake && (
        <Typography type="Body-Semibold" style="text-center" containerStyle="mt-4">
          {atStake}
        </Typography>
      )}
      <View style={tw`mt-6 gap-2`}>
        {!!buttonPrimary?.label && (
          <ButtonNew leftIcon={buttonPrimary.leftIcon} onPress={() => buttonPrimary.onPress?.({ close })}>
            {buttonPrimary.label}
          </ButtonNew>
        )}
        {!!buttonSecondary?.label && (
          <ButtonNew
            mode="link"
            rightIcon={buttonSecondary.rightIcon}
            onPress={() => buttonSecondary.onPress?.({ close })}
          >
            {buttonSecondary.label}
          </ButtonNew>
        )}
      </View>
    </Sheet>
  )
})

const Warning = ({ text, onPress }: { text: string; onPress(): void }) => (
  <View style={tw`mt-6 p-4 gap-2 rounded-3 bg-yellow10`}>
    <View style={tw`flex-row items-center gap-2`}>
      <IcWarningTriangle />
      <Typography type="Small-Semibold">{translator.t('attention')}</Typography>
    </View>
    <Text style={styles.warning}>
      {text}{' '}
      <Text role="link" style={styles.link} onPress={onPress}>
        {translator.tCA('verification_email')}
      </Text>
    </Text>
  </View>
)

const small = { fontSize: 12, lineHeight: 15, color: colors.black40 }
const styles = {
  warning: { ...small, fontFamily: fonts.poppinsRegular },
  link: { ...small, fontFamily: fonts.poppinsSemibold },
}
