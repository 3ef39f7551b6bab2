import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcPlusCircle } from '@/asset/icons/actions'
import { IcPerson } from '@/asset/icons/people'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { RadioNew } from '@/widgets/choices/RadioNew'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { TextBox } from '@/widgets/sheets/TextBox'
import { Typography } from '@/widgets/text/Typography'

const rescheduleLimits = [
  'no_reschedule_policy',
  'label_limit_option_17',
  'label_limit_option_18',
  'label_limit_option_16',
  'other',
] as const

/** All terms that an experience can have, at a glance: nothing is chosen here. */
export default function TermAndCancellation() {
  const { t } = translator
  return (
    <FormScreen scrollViewStyle={tw`gap-5`} button={{ text: t('save') }}>
      <Topic title={t('guest_requirement')} desc={t('one_can_book_this_activity')}>
        <CheckBoxCell title={t('no_age_limit')} active />
        <View style={tw`flex-row items-center gap-3`}>
          <IcPerson />
          <TextBox placeholder={t('minimum_age')} keyboardType="number-pad" boxStyle={tw`flex-1 px-2`} />
          <Typography type="Small-Regular">-</Typography>
          <TextBox placeholder={t('maximum_age')} keyboardType="number-pad" boxStyle={tw`flex-1 px-2`} />
        </View>
        <Line icon={<IcPlusCircle width={20} height={20} />} text={t('add_special_requirement')} />
      </Topic>
      <Divider />
      <Topic title={t('cancel_policy')} desc={t('you_can_cancel_event')}>
        <Line text={t('no_refund_policy_after_ticket_been_booked')} />
        <Line text={t('special_cancel_policy')} />
      </Topic>
      <Divider />
      <Topic title={t('reschedule_policy')} desc={t('you_can_reschedule_event')}>
        <Typography type="Small-Regular" color="blue50" style="underline">
          {t('reschedule_policy')}
        </Typography>
        {rescheduleLimits.map((key) => (
          <Line key={key} text={t(key)} />
        ))}
      </Topic>
    </FormScreen>
  )
}

const Divider = () => <View style={tw`h-px bg-outline`} />

const Topic = ({ title, desc, children }: { title: string; desc: string; children: ReactNode }) => (
  <View style={tw`gap-3`}>
    <Typography type="Small-Semibold" role="heading">
      {title}
    </Typography>
    <Typography type="Small-Regular" color="black50" style="leading-5">
      {desc}
    </Typography>
    {children}
  </View>
)

const Line = ({ icon = <RadioNew value />, text }: { icon?: ReactNode; text: string }) => (
  <View style={tw`flex-row items-center gap-3`}>
    {icon}
    <Typography type="Small-Regular" containerStyle="flex-1">
      {text}
    </Typography>
  </View>
)
