import { useState } from 'react'
import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { Typography } from '../../../widgets'
import type { ReviewReply } from '../records'
import { CutText } from './CutText'

/** From this many lines on a reply is long: these are shown until it is opened. */
const longReply = 4

/** The business's answers to a review. They open and close together. */
export function Replies({ reply }: { reply: readonly ReviewReply[] }) {
  const [isOpen, setOpen] = useState(false)
  const [isLong, setLong] = useState(false)
  return (
    <View style={tw`gap-2`}>
      {reply.map(({ bussiness_name, created_at_format, review }, i) => (
        <View key={i} style={tw`gap-2 rounded-3 bg-black10 p-3`}>
          <View style={tw`flex-row items-center justify-between gap-3`}>
            <Typography type="xSmall-Semibold" numberOfLines={1} containerStyle="shrink">
              {bussiness_name}
            </Typography>
            <Typography type="xSmall-Regular" color="black40">
              {created_at_format}
            </Typography>
          </View>
          <CutText lines={isOpen ? 0 : longReply} onMeasure={(lines) => lines >= longReply && setLong(true)}>
            {review}
          </CutText>
          {isLong && (
            <Typography
              type="Small-Semibold"
              color="blue50"
              containerStyle="self-start"
              onPress={() => setOpen(!isOpen)}
            >
              {translator.t(isOpen ? 'show_less' : 'show_more')}
            </Typography>
          )}
        </View>
      ))}
    </View>
  )
}
