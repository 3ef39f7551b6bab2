import { useState } from 'react'
import { View } from 'react-native'
import { IcChevronDown, IcChevronUp } from '@/asset/icons/actions'
import { booking } from '@/features/booking/order/actions'
import { MethodPicture } from '@/features/booking/payment/MethodPicture'
import type { PaymentMethodGroup, PaymentMethodOption } from '@/features/booking/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'

/** The fields of a payment method that a voucher contains. */
export type ChosenMethod = Pick<PaymentMethodOption, 'payment_code' | 'name'>

declare module '@/navigation/name' {
  interface RouteParams {
    [name.SELECT_PAYMENT_METHOD]: {
      /** The present choice. */
      paymentMethod?: ChosenMethod
      callback(chosen: ChosenMethod): void
    }
  }
}

/** The server offers the methods that suit a total: this one is high enough for all of them. */
const grand_total_invoice = 10_000_000

/** Lets the business choose the one payment method that a voucher is limited to. */
export default function SelectPaymentMethod({ route }: ScreenProps<typeof name.SELECT_PAYMENT_METHOD>) {
  const { paymentMethod, callback } = route.params
  const [chosen, choose] = useState(paymentMethod)
  const [closed, setClosed] = useState<string[]>([])
  const groups = useAnswer<PaymentMethodGroup[]>((callbacks) =>
    booking.getPaymentMethod({ grand_total_invoice, ...callbacks }),
  )
  useDidMount(groups.load)

  const toggle = (group: string) =>
    setClosed(closed.includes(group) ? closed.filter((each) => each !== group) : [...closed, group])
  function confirm() {
    callback(chosen!)
    service.goBack()
  }

  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <FooterBar wraps>
          <Typography type="Small-Semibold" color="blue50" containerStyle="grow basis-24">
            {chosen?.payment_code && chosen.name}
          </Typography>
          <Button
            text={translator.tCA('choose')}
            style={tw`min-w-32`}
            disabled={!chosen?.payment_code}
            onPress={confirm}
          />
        </FooterBar>
      }
    >
      <Loaded of={groups} placeholder={<Placeholder />}>
        {groups.data?.map(({ group, group_name, payment_methods }) => {
          const isOpen = !closed.includes(group)
          const Chevron = isOpen ? IcChevronUp : IcChevronDown
          return (
            <View key={group} style={tw`border-b border-outline py-2`}>
              <TouchableOpacity
                accessibilityLabel={group_name}
                aria-expanded={isOpen}
                boxProps={{ style: tw`min-h-11 flex-row items-center justify-between` }}
                onPress={() => toggle(group)}
              >
                <Typography type="Body-Semibold">{group_name}</Typography>
                <Chevron width={24} height={24} />
              </TouchableOpacity>
              {isOpen && (
                <View accessibilityRole="radiogroup">
                  {payment_methods.map((method) => (
                    <ChoiceRow
                      key={method.payment_code}
                      role="radio"
                      active={method.payment_code === chosen?.payment_code}
                      onPress={() => choose(method)}
                    >
                      <View style={tw`flex-1 flex-row items-center gap-3 pr-4`}>
                        <MethodPicture {...method} />
                        <Typography type="Small-Regular" containerStyle="flex-1">
                          {translator.fromServer(method.name)}
                        </Typography>
                      </View>
                    </ChoiceRow>
                  ))}
                </View>
              )}
            </View>
          )
        })}
      </Loaded>
    </ContainerScrollViewWrap>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-6">
    {[1, 2, 3, 4, 5, 6].map((key) => (
      <Grey key={key} style="h-5 w-3/5 rounded-1" />
    ))}
  </Shimmer>
)
