import type { ReactNode } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface BookingProps {
  date?: string
  type?: string
  totalParticipant?: string
  withBookingNumber?: boolean
  bookingNumber?: string
}

export function BookingDetailCell({ date, type, totalParticipant = '', ...props }: BookingProps) {
  const { t, tCA, fromServer } = translator
  return (
    <Block
      title={tCA('booking_detail')}
      end={props.withBookingNumber && `${t('id')}: ${props.bookingNumber ?? ''}`}
    >
      <Entry label={tCA('date')}>{fromServer(date)}</Entry>
      <Entry label={tCA('booking_type')}>{fromServer(type)}</Entry>
      <Entry label={tCA('guest')}>{totalParticipant}</Entry>
    </Block>
  )
}

export const PayMethodCell = ({ payMethod }: { payMethod?: string }) => (
  <Block title={translator.tCA('payment_method')} isLast>
    <Typography type="Small-Regular">{translator.fromServer(payMethod)}</Typography>
  </Block>
)

interface BlockProps {
  title: string
  /** At the right end of the title's line. */
  end?: string | false
  /** Leaves out the line below the block. */
  isLast?: boolean
  children: ReactNode
}

/** A part of an order with its heading. */
export const Block = ({ title, end, isLast, children }: BlockProps) => (
  <View style={[tw`gap-3 py-5`, !isLast && tw`border-b border-outline`]}>
    <View style={tw`flex-row flex-wrap items-center justify-between gap-x-3`}>
      <Typography type="Body-Semibold" role="heading">
        {title}
      </Typography>
      {!!end && (
        <Typography type="xSmall-Regular" color="black40">
          {end}
        </Typography>
      )}
    </View>
    {children}
  </View>
)

export const Entry = ({ label, children }: { label: string; children?: string }) => (
  <View style={tw`gap-0.5`}>
    <Typography type="xSmall-Regular" color="black40">
      {label}
    </Typography>
    <Typography type="Small-Semibold">{children}</Typography>
  </View>
)
