import { type Ref, useState } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ChoiceRow } from '../cells/ChoiceRow'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'
import { TextBox } from './TextBox'

interface ReasonEntry {
  /** 99 is the sheet's own entry for other reasons. */
  id: number
  reason: string
}

interface Props {
  ref?: Ref<SheetHandle>
  list?: readonly ReasonEntry[]
  onSubmit?(reason: string): void
  closeFnc?(): void
  /** The reason is typed freely, instead of chosen from `list`. */
  isComplaintRejection?: boolean
  merchantCancellation?: boolean
  isOrderRejection?: boolean
  isLoading?: boolean
}

const otherId = 99

/** Asks why an order or a complaint is rejected. */
export function ReasonRejectionSheet({ ref, closeFnc, isComplaintRejection, ...props }: Props) {
  const title = translator.t(
    isComplaintRejection ? 'why_do_you_want_to_refuse_this_order' : 'why_do_you_want_reject',
  )
  const Answer = isComplaintRejection ? TypedReason : ChosenReason
  return (
    <Sheet
      ref={ref}
      closeFnc={closeFnc}
      withCloseButton
      height={isComplaintRejection ? 'full' : undefined}
      margin={55}
      label={title}
    >
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mb-4`}>{title}</SheetTitle>
          <Answer
            {...props}
            onSubmit={(reason) => {
              props.onSubmit?.(reason)
              close()
            }}
          />
        </>
      )}
    </Sheet>
  )
}

type AnswerProps = Pick<Props, 'list' | 'isLoading'> & {
  onSubmit(reason: string): void
}

function TypedReason({ onSubmit, isLoading }: AnswerProps) {
  const [text, setText] = useState('')
  const { t } = translator
  return (
    <>
      <TextBox
        multiline
        placeholder={t('give_reason_reject_this_complain')}
        value={text}
        onChangeText={setText}
        boxStyle={tw`grow min-h-40`}
      />
      <Button
        text={t('send_reason_reject_complain')}
        marginTop={24}
        isLoading={isLoading}
        disabled={!text}
        onPress={() => onSubmit(text)}
      />
    </>
  )
}

function ChosenReason({ list = [], onSubmit, isLoading }: AnswerProps) {
  const [activeId, setActive] = useState<number>()
  const [otherText, setOtherText] = useState('')
  const { t, tCA } = translator
  const isOther = activeId === otherId
  const reason = isOther ? otherText : list.find(({ id }) => id === activeId)?.reason
  return (
    <>
      <View accessibilityRole="radiogroup">
        {[...list, { id: otherId, reason: tCA('other') }].map((entry) => (
          <ChoiceRow
            key={entry.id}
            role="radio"
            isMarkFirst
            label={entry.reason}
            active={entry.id === activeId}
            onPress={() => {
              setActive(entry.id)
              setOtherText('')
            }}
          />
        ))}
      </View>
      <TextBox
        editable={isOther}
        maxLength={150}
        placeholder={t('enter_cancellation_reason')}
        value={otherText}
        onChangeText={setOtherText}
        boxStyle={isOther && { borderColor: colors.blue50 }}
      />
      <Button
        text={tCA('cancel_this_order')}
        marginTop={40}
        isLoading={isLoading}
        disabled={!reason}
        onPress={() => reason && onSubmit(reason)}
      />
    </>
  )
}
