import { Fragment, type Ref } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '../text/Typography'
import type { PolicyItem } from './CancellationPolicy'
import { RefundNote } from './RefundNote'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'

const rows = {
  payment: [
    ['transaction_fee', 'each_experience_booking_will_incur_admin_fee'],
    ['fund_location', 'fund_will_still_be_with_kelvaro'],
  ],
  statistics: [
    ['today_experience_gain', 'obtained_from_experience_order'],
    ['new_experience_order', 'number_of_new_order'],
    ['viewed_experience', 'number_of_visits_to_your_experience'],
    ['viewed_destination', 'number_of_visits_to_yout_destination_detail'],
  ],
} as const

interface Props {
  ref?: Ref<SheetHandle>
  title?: string
  /** The content if `isCancelInfo` is set: a text or, with `isList`, a list of terms. */
  desc?: string | PolicyItem[] | null
  isCancelInfo?: boolean
  isList?: boolean
  isPaymentInfo?: boolean
  withCloseButton?: boolean
  closeFnc?(): void
  titleStyle?: StyleProp<TextStyle>
  viewTitleStyle?: StyleProp<ViewStyle>
  viewDescStyle?: StyleProp<ViewStyle>
}

/** Explains figures, payments or terms. */
export function InfoSheet({ title = translator.t('your_business_statistics'), ...props }: Props) {
  const { desc, isCancelInfo, isList, isPaymentInfo } = props
  return (
    <Sheet
      ref={props.ref}
      closeFnc={props.closeFnc}
      withCloseButton={props.withCloseButton}
      margin={50}
      label={title}
    >
      <SheetTitle style={props.titleStyle} containerStyle={[tw`mt-6 mb-2`, props.viewTitleStyle]}>
        {title}
      </SheetTitle>
      {isCancelInfo ? (
        isList ? (
          <Terms items={Array.isArray(desc) ? desc : []} />
        ) : (
          <Paragraph>{typeof desc === 'string' ? desc : ''}</Paragraph>
        )
      ) : (
        <Rows kind={isPaymentInfo ? 'payment' : 'statistics'} style={props.viewDescStyle} />
      )}
    </Sheet>
  )
}

const Paragraph = ({ children }: { children: string }) => (
  <Typography type="xSmall-Regular" style="flex-1">
    {children}
  </Typography>
)

const Terms = ({ items }: { items: PolicyItem[] }) => (
  <View style={tw`gap-2`}>
    {items.map(({ description }, index) => (
      <View key={index} style={tw`flex-row gap-2`}>
        <View style={tw`w-2.5 h-2.5 mt-0.5 rounded-full bg-blue50`} />
        <View style={tw`flex-1`}>
          <Paragraph>{description}</Paragraph>
        </View>
      </View>
    ))}
    <RefundNote />
  </View>
)

const Rows = ({ kind, style }: { kind: keyof typeof rows; style: StyleProp<ViewStyle> }) => {
  const { t, tCA } = translator
  return (
    <View style={style}>
      {rows[kind].map(([title, text], index) => (
        <Fragment key={title}>
          {index > 0 && <View style={tw`h-px bg-black20`} />}
          <View style={tw`py-3 gap-1`}>
            <Typography type="Small-Semibold">{kind === 'payment' ? tCA(title) : t(title)}</Typography>
            <Paragraph>{t(text)}</Paragraph>
          </View>
        </Fragment>
      ))}
    </View>
  )
}
