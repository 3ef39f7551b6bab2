import { View } from 'react-native'
import { IcCopy2 } from '@/asset/icons/actions'
import { voucher } from '@/features/booking/voucher/actions'
import type { Voucher } from '@/features/booking/voucher/records'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { useAnswer } from '@/state/useAnswer'
import { colors, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { DashedLine } from '@/widgets/base/DashedLine'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { copyText } from '@/widgets/overlays/copyText'
import { Typography } from '@/widgets/text/Typography'
import { isFixed, VoucherBadge, VoucherSummary } from '../voucher/VoucherSummary'
import { VouchersPlaceholder } from '../voucher/VouchersPlaceholder'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.VOUCHER_DETAIL]: { coupon_id?: number | string }
  }
}

/** A voucher's conditions, and its code to copy. */
export default function VoucherDetail({ route }: ScreenProps<typeof name.VOUCHER_DETAIL>) {
  const { coupon_id } = route.params ?? {}
  const answer = useAnswer<Voucher>((callbacks) => voucher.getVoucherDetail({ coupon_id, ...callbacks }))
  useDidMount(answer.load)
  return (
    <ContainerScrollViewWrap>
      <Loaded of={answer} placeholder={<VouchersPlaceholder cards={1} />}>
        {answer.data && <Terms voucher={answer.data} />}
      </Loaded>
    </ContainerScrollViewWrap>
  )
}

function Terms({ voucher }: { voucher: Voucher }) {
  const { to_date, minimum_purchase_format, maximum_discount_format, coupon_code, description } = voucher
  const { t, tCA } = translator
  return (
    <>
      <View style={tw`mb-12 rounded-4 bg-blue50 p-4 pb-6`}>
        <VoucherSummary voucher={voucher} />
        <VoucherBadge style="-bottom-7 right-6" />
      </View>
      <Condition title={tCA('valid_until')} value={to_date || '-'} />
      {!!voucher.minimum_purchase && (
        <Condition title={tCA('minimum_purchase2')} value={minimum_purchase_format} />
      )}
      {!isFixed(voucher) && <Condition title={tCA('maximal_cut')} value={maximum_discount_format} />}
      <View style={tw`my-4`}>
        <DashedLine />
      </View>
      {isFixed(voucher) && (
        <>
          <Heading>{tCA('voucher_code')}</Heading>
          <View
            style={tw`mb-6 flex-row items-center justify-between gap-3 rounded-2 border border-dashed border-yellow50 bg-yellow10 px-4 py-1`}
          >
            <Typography type="Body-Semibold" color="yellow50" containerStyle="shrink">
              {coupon_code}
            </Typography>
            <TouchableOpacity
              accessibilityLabel={t('copy')}
              boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
              onPress={() => copyText(coupon_code)}
            >
              <IcCopy2 stroke={colors.yellow50} />
            </TouchableOpacity>
          </View>
        </>
      )}
      {!!description && (
        <>
          <Heading>{tCA('tnc')}</Heading>
          <Typography type="Small-Regular">{description}</Typography>
        </>
      )}
    </>
  )
}

const Heading = ({ children }: { children: string }) => (
  <Typography type="Body-Semibold" role="heading" containerStyle="mb-3">
    {children}
  </Typography>
)

const Condition = ({ title, value }: { title: string; value: string }) => (
  <View style={tw`mb-2 flex-row justify-between gap-4`}>
    <Typography type="xSmall-Regular" containerStyle="shrink">
      {title}
    </Typography>
    <Typography type="xSmall-Regular" style="text-right" containerStyle="shrink">
      {value}
    </Typography>
  </View>
)
