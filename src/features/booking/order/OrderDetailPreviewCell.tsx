import type { Ref } from 'react'
import { View } from 'react-native'
import { IcInfo } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import type { Field } from '@/widgets/inputs/fields'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { Typography } from '@/widgets/text/Typography'
import { guestsText } from '../guests'

/** The separators are required: with optional ones, a long wrong address would take very long to check. */
export const emailRule = /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*(?:\.\w{2,})+$/

interface Props {
  customerData?: { name?: string; email?: string; phone_number?: string }
  /** What has been typed into the e-mail field, and whether it is wrong. */
  email?: { text: string; isInvalid: boolean; ref?: Ref<Field> }
  cbTextInputValue?(text: string, isInvalid: boolean): void
  date?: string
  adultVisitor?: number
  childVisitor?: number
  isReschedule?: boolean
  onPressEdit?(): void
}

/** The customer's contact data, and the date and the guests of the booking. */
export function OrderDetailPreviewCell({ customerData = {}, date = '', ...props }: Props) {
  const { name, email, phone_number } = customerData
  const { t, tCA } = translator
  return (
    <>
      <Title>{tCA('order_detail')}</Title>
      <View style={tw`flex-row items-start gap-2 rounded-2 bg-yellow10 p-3`}>
        <IcInfo width={16} height={16} fill={colors.yellow60} />
        <Typography type="xSmall-Regular" containerStyle="flex-1">
          {t('make_sure_data_is_correct')}
        </Typography>
      </View>
      <View style={tw`mt-3 gap-3 rounded-3 bg-black10 p-4`}>
        <Row label={tCA('name')}>{name}</Row>
        {!!email && <Row label={tCA('email')}>{email}</Row>}
        <Row label={tCA('no_hp')}>{phone_number}</Row>
        {!email && <EmailEntry {...props} />}
      </View>
      <Title>{tCA('booking_detail')}</Title>
      <Typography type="Small-Regular" color="black40">
        {tCA('date')}
      </Typography>
      <Typography type="Small-Semibold" containerStyle="mt-0.5 mb-3">
        {date}
      </Typography>
      <Visitors {...props} />
    </>
  )
}

const Title = ({ children }: { children: string }) => (
  <Typography type="Body-Semibold" role="heading" containerStyle="mt-6 mb-3">
    {children}
  </Typography>
)

const Row = ({ label, children }: { label: string; children?: string }) => (
  <View style={tw`flex-row gap-4`}>
    <Typography type="Small-Regular" color="black40" containerStyle="w-24">
      {label}
    </Typography>
    <Typography type="Small-Regular" containerStyle="flex-1">
      {children}
    </Typography>
  </View>
)

function EmailEntry({ email = { text: '', isInvalid: false }, cbTextInputValue }: Props) {
  const { t, tCA } = translator
  return (
    <View>
      <Typography type="Small-Regular" color="black40" containerStyle="mb-2">
        {`${tCA('email')} :`}
      </Typography>
      <InputTextNew
        ref={email.ref}
        value={email.text}
        inputMode="email"
        autoCapitalize="none"
        accessibilityLabel={tCA('email')}
        placeholder={t('enter_your_email')}
        errorProps={email.isInvalid ? [t('emailnotvalid')] : []}
        onChangeText={(typed) => cbTextInputValue?.(typed, !emailRule.test(typed))}
      />
    </View>
  )
}

function Visitors({ adultVisitor, childVisitor, isReschedule, onPressEdit }: Props) {
  const { tCA } = translator
  return (
    <View style={tw`flex-row items-end justify-between gap-4`}>
      <View style={tw`flex-1`}>
        <Typography type="Small-Regular" color="black40">
          {tCA('visitor')}
        </Typography>
        <Typography type="Small-Semibold" containerStyle="mt-0.5">
          {guestsText(adultVisitor, childVisitor)}
        </Typography>
      </View>
      {!isReschedule && (
        <TouchableOpacity
          accessibilityLabel={`Edit ${tCA('visitor')}`}
          hitSlop={14}
          onPress={() => onPressEdit?.()}
        >
          <Typography type="Small-Semibold" color="blue50">
            Edit
          </Typography>
        </TouchableOpacity>
      )}
    </View>
  )
}
