import { type Ref, useState } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ButtonNew } from '../buttons/ButtonNew'
import { InputTextNew } from '../inputs/InputTextNew'
import { Typography } from '../text/Typography'
import { CancellationPolicy, type PolicyItem } from './CancellationPolicy'
import { type Reason, ReasonBox } from './ReasonBox'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'

type Id = number | string

interface Booking {
  bookingId?: Id
  cancellation_policy?: PolicyItem[] | null
  /** "manual": the business types the link to an online experience. */
  urlType?: string | null
  needSetupUrl?: boolean | null
}

interface Looks {
  title?: string
  desc?: string
  textButtonTop?: string
  textButtonBottom?: string
  /** Gets the booking's id with the reason or the link; for a promotion only the rule's id. */
  onSubmit?(id: Id | null, text?: string): void
  isLoading?: boolean
  isCancellation?: boolean
  isPromo?: boolean
  appLanguage?: string
  titleStyle?: StyleProp<TextStyle>
  viewTitleStyle?: StyleProp<ViewStyle>
  descStyle?: StyleProp<TextStyle>
  viewDescStyle?: StyleProp<ViewStyle>
}

interface Props extends Looks {
  /** Opened with a booking, with the id of a promotion's rule, or with nothing. */
  ref?: Ref<SheetHandle<Booking | Id | undefined>>
  closeFnc?(): void
}

/** The booking itself, where the sheet was opened with one. */
const bookingOf = (opened: Booking | Id | undefined) => (typeof opened === 'object' ? opened : {})

const lacksLink = ({ urlType, needSetupUrl }: Booking) => urlType === 'manual' && !!needSetupUrl

/** Asks the user to confirm an important step, such as a cancellation, before the screen sends it. */
export function ConfirmationSheet({ ref, closeFnc, ...looks }: Props) {
  // The reason is kept when the sheet closes. Everything else starts afresh with the next booking.
  const [reason, setReason] = useState<Reason>({ text: '', isTall: false })
  const label = (opened: Booking | Id | undefined) =>
    !looks.isCancellation && lacksLink(bookingOf(opened))
      ? translator.t('you_enabled_manul_url_input')
      : looks.title
  return (
    <Sheet ref={ref} closeFnc={closeFnc} margin={45} label={label}>
      {(opened, close) => <Steps {...looks} {...{ opened, close, reason, setReason }} />}
    </Sheet>
  )
}

interface StepsProps extends Looks {
  opened: Booking | Id | undefined
  close(): void
  reason: Reason
  setReason(reason: Reason): void
}

function Steps({ opened, close, reason, setReason, ...looks }: StepsProps) {
  const { isCancellation, isPromo, onSubmit } = looks
  const booking = bookingOf(opened)
  const [link, setLink] = useState('')
  const [needsLink, setNeedsLink] = useState(lacksLink(booking))
  if (needsLink && !isCancellation) {
    return <LinkEntry {...looks} link={link} setLink={setLink} onDone={() => setNeedsLink(false)} />
  }

  const submit = () => {
    if (isPromo && !isCancellation) return onSubmit?.(opened as Id)
    onSubmit?.(booking.bookingId ?? null, isCancellation ? reason.text : link)
    close()
  }
  return (
    <>
      <Heading {...looks}>{looks.title}</Heading>
      {isCancellation ? (
        <>
          <CancellationPolicy {...looks} items={booking.cancellation_policy} />
          <ReasonBox reason={reason} onChange={setReason} />
        </>
      ) : (
        <Typography
          type="Small-Regular"
          color="gray2"
          style={[tw`flex-1`, looks.descStyle]}
          containerStyle={[tw`mb-6`, looks.viewDescStyle]}
        >
          {looks.desc}
        </Typography>
      )}
      <Button
        text={looks.textButtonTop}
        isLoading={looks.isLoading}
        disabled={isCancellation && !reason.text}
        onPress={submit}
      />
      <ButtonNew mode="link" containerStyle="mt-2" onPress={close}>
        {looks.textButtonBottom}
      </ButtonNew>
    </>
  )
}

const Heading = ({ titleStyle, viewTitleStyle, children }: Looks & { children?: string }) => (
  <SheetTitle style={[tw`text-left`, titleStyle]} containerStyle={[tw`my-6`, viewTitleStyle]}>
    {children}
  </SheetTitle>
)

interface LinkEntryProps extends Looks {
  link: string
  setLink(link: string): void
  onDone(): void
}

function LinkEntry({ link, setLink, onDone, ...looks }: LinkEntryProps) {
  const { t, tCA } = translator
  const label = t('enter_url_link_for_your_experience')
  return (
    <>
      <Heading {...looks}>{t('you_enabled_manul_url_input')}</Heading>
      <Typography type="Small-Semibold" containerStyle="mb-2">
        {label}
      </Typography>
      <InputTextNew
        value={link}
        onChangeText={setLink}
        placeholder={label}
        inputMode="url"
        borderRadius={24}
        containerStyle="mb-6"
      />
      <Button text={tCA('go_on')} disabled={!link} onPress={onDone} />
    </>
  )
}
