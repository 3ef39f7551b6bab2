import { IcEmptyI } from '@/asset/icons/empty'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'

export const NoVouchers = () => (
  <CardEmptyPanel
    icon={<IcEmptyI />}
    title={translator.t('empty_voucher_title')}
    textTitleStyle={tw`text-center font-poppinsBold text-[24px] leading-[30px] text-gray2`}
  />
)
