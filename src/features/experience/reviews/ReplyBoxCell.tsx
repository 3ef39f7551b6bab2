import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'
import { IcClose2, IcSend } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { fonts, themeStyles, tw } from '@/theme'
import { KeyboardAvoidingView } from '@/widgets/base/KeyboardAvoidingView'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { useKeyboardShown } from '@/widgets/containers/KeyboardFrame'
import { keepFocus } from '@/widgets/inputs/press'
import { TextBox } from '@/widgets/sheets/TextBox'
import { Typography } from '@/widgets/text/Typography'
import { experience } from '../actions'
import type { NewReply } from '../slice'

export interface ReplyBoxHandle {
  /** Opens the box for a review and keeps a text that was typed before. `onSent` gets the accepted reply. */
  show(reviewId: number, userName: string, onSent?: (reply: NewReply) => void): void
}

interface Answer {
  review_id: number
  user_name: string
  review: string
  isSent?: boolean
  onSent?(reply: NewReply): void
}

const maxLength = 300

/** A box at the bottom of the screen in which the business types its reply to a review. */
export function ReplyBoxCell({ ref }: { ref?: Ref<ReplyBoxHandle> }) {
  const dispatch = useDispatch()
  const { bussiness } = useSelector(selectors.getMerchantBusinessData)
  const [answer, setAnswer] = useState<Answer>()
  const isTyping = useKeyboardShown()
  const { t } = translator

  useImperativeHandle(ref, () => ({
    show: (review_id, user_name, onSent) =>
      setAnswer((now) => ({ review: '', ...now, review_id, user_name, onSent })),
  }))
  if (!answer) return null

  const { review_id, user_name, review, isSent, onSent } = answer
  const reset = () => setAnswer(undefined)
  function send() {
    if (!review) return
    setAnswer({ ...answer!, isSent: true })
    const reply = { review, review_id, merchantData: bussiness }
    const cb = () => {
      reset()
      onSent?.(reply)
    }
    dispatch(experience.replyReview({ ...reply, cb }))
  }

  return (
    <KeyboardAvoidingView style={[StyleSheet.absoluteFill, styles.layer]}>
      <View {...keepFocus} style={[tw`bg-white`, themeStyles.topShadow]}>
        <SafeAreaView edges={isTyping ? [] : ['bottom']} style={tw`gap-2 px-4 pb-3 pt-1`}>
          <View style={tw`flex-row items-center`}>
            <Typography type="xSmall-Regular" color="black40" containerStyle="shrink" numberOfLines={1}>
              {`${t('reply_to')} `}
              <Text style={{ fontFamily: fonts.poppinsBold }}>{user_name}</Text>
            </Typography>
            <Typography type="xSmall-Regular" color="black40" containerStyle="ml-auto pl-3">
              {`${review.length}/${maxLength}`}
            </Typography>
            <TouchableOpacity
              accessibilityLabel={t('close_panel')}
              style={tw`-mr-3`}
              boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
              onPress={reset}
            >
              <IcClose2 width={16} height={16} />
            </TouchableOpacity>
          </View>
          <TextBox
            autoFocus
            placeholder={t('write_a_reply_here')}
            maxLength={maxLength}
            value={review}
            onChangeText={(text) => setAnswer({ ...answer, review: text })}
            // Leaving the field closes the box, unless the reply has been sent: if the server refuses it, the
            // error message takes the focus, and the text must not be lost.
            onBlur={() => !isSent && reset()}
            // The return key must not take the focus away: that would close the box and lose the text.
            submitBehavior="submit"
            returnKeyType="send"
            onSubmitEditing={send}
            boxStyle={tw`flex-row items-center rounded-3 pr-1`}
          >
            <TouchableOpacity
              accessibilityLabel={t('reply')}
              disabled={!review}
              style={!review && tw`opacity-50`}
              boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
              onPress={send}
            >
              <IcSend />
            </TouchableOpacity>
          </TextBox>
        </SafeAreaView>
      </View>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  // "box-none" lets taps through to the screen wherever the box does not cover it.
  layer: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
})
