import { useState } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { colors, fonts, tw } from '@/theme'
import { Typography } from '../text/Typography'
import { RefundNote } from './RefundNote'

export interface PolicyItem {
  description: string
}

interface Props {
  items?: PolicyItem[] | null
  appLanguage?: string
  descStyle?: StyleProp<TextStyle>
  viewDescStyle?: StyleProp<ViewStyle>
}

/** Warns that a cancellation is final; a link in it unfolds the terms. */
export function CancellationPolicy({ items, appLanguage, descStyle, viewDescStyle }: Props) {
  const [isUnfolded, setUnfolded] = useState(false)
  const { t, tCA } = translator
  return (
    <View style={[tw`mb-6 gap-4`, viewDescStyle]}>
      <Text style={[styles.notice, descStyle]}>
        {t('order_that_have_been_canceled_cannot_be_reprocess').trim()}{' '}
        <Text role="link" style={styles.link} onPress={() => setUnfolded(true)}>
          {t('cancellation_policy').trim()}
        </Text>
        {appLanguage !== 'en' && ` ${t('defined')}`}
      </Text>
      {isUnfolded && (
        <View style={tw`gap-2`}>
          <Typography type="Small-Semibold">{tCA('cancellation_policy').trim()}</Typography>
          {items?.map(({ description }, index) => (
            <View key={index} style={tw`flex-row`}>
              <Typography type="Body-Semibold" color="blue50" containerStyle="min-w-5">
                {index + 1}
              </Typography>
              <Typography type="xSmall-Regular" style="flex-1 mt-0.5" containerStyle="flex-1">
                {description}
              </Typography>
            </View>
          ))}
          <RefundNote />
        </View>
      )}
    </View>
  )
}

const text = { fontSize: 14, lineHeight: 18 }
const styles = StyleSheet.create({
  notice: { ...text, fontFamily: fonts.poppinsRegular, color: colors.gray2 },
  link: { ...text, fontFamily: fonts.poppinsSemibold, color: colors.blue50 },
})
