import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IcPerson } from '@/asset/icons/people'
import { IcSensors } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'
import type { TermsSetup } from '../experience/setup'
import { refunds, rescheduling } from '../terms/terms'
import { Card, EditorLink } from './Card'

interface Props {
  /** The terms have been set. */
  dataTnc: boolean
  payloadDataTnc: Partial<TermsSetup>
  onPressTnC(): void
  onShowInfo(): void
}

/** Who may come to the experience, and its rules for cancelling and rescheduling. */
export function OtherInfoExperiencePanel({ dataTnc, payloadDataTnc, onPressTnC, onShowInfo }: Props) {
  const { special_requirements, minimum_age, maximum_age } = payloadDataTnc
  const { t } = translator
  const paid = refunds(payloadDataTnc)
  const age = (lead: string, years: string) => `${lead} ${years} ${t('years_old')}`
  return (
    <Card title={t('things_to_know')} onShowInfo={onShowInfo}>
      {dataTnc && (
        <View style={tw`mb-2 gap-3`}>
          {!!(special_requirements || minimum_age || maximum_age) && (
            <Box title={t('label_guest_requirements')}>
              {!!special_requirements && <Line icon={<IcSensors />} text={special_requirements} />}
              {!!minimum_age && <Line icon={<IcPerson />} text={age(t('minimum_age'), minimum_age)} />}
              {!!maximum_age && <Line icon={<IcPerson />} text={age(t('maximum_age'), maximum_age)} />}
            </Box>
          )}
          <Box title={t('label_cancellation')}>
            {(paid.length ? paid : [t('there_is_no_refund_policy_once_ticket_been_booked')]).map((text) => (
              <Line key={text} text={text} />
            ))}
          </Box>
          <Box title={t('reschedule')}>
            <Line text={rescheduling(payloadDataTnc)} />
          </Box>
        </View>
      )}
      <EditorLink text={t(dataTnc ? 'edit_tnc' : 'manage_tnc')} onPress={onPressTnC} />
    </Card>
  )
}

const Box = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={tw`gap-2 rounded-4 border border-black20 p-4`}>
    <Typography type="Small-Semibold">{title}</Typography>
    {children}
  </View>
)

const Line = ({ icon, text }: { icon?: ReactNode; text: string }) => (
  <View style={tw`flex-row gap-3`}>
    {icon && <View style={tw`h-5 w-5 items-center justify-center`}>{icon}</View>}
    <Typography type="Small-Regular" color="black50" style="leading-5" containerStyle="flex-1">
      {text}
    </Typography>
  </View>
)
