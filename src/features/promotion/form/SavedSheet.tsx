import dayjs from 'dayjs'
import type { Ref } from 'react'
import { ImgAntusiasNoBg } from '@/asset/images'
import { translator } from '@/i18n'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'

const created = { discount: 'promo_created_successfully', voucher: 'voucher_created_successfully' } as const

interface Props {
  ref: Ref<SheetHandle>
  kind: keyof typeof created
  isEdit: boolean
  /** The discount's name, or the voucher's code. */
  name: string
  isActive: boolean
  from_date?: Date
  /** Missing when the promotion has no end. */
  to_date?: Date | null
  /** Goes back to the list, however the sheet is closed. */
  leave(): void
}

/** Says that a promotion was saved, with its dates if it is active. */
export function SavedSheet({ ref, kind, isEdit, name, isActive, from_date, to_date, leave }: Props) {
  const { t, tCA } = translator
  const when = [from_date, to_date]
    .flatMap((date) => (date ? dayjs(date).format('DD MMM YYYY') : []))
    .join('-')
  const outcome = isActive
    ? `${t(isEdit ? 'successfully_changed' : 'successfully_created')} ${when}`
    : t('not_active')
  return (
    <SuccessPopUpSheet
      ref={ref}
      withCloseButton
      withImage
      successImage={ImgAntusiasNoBg}
      title={tCA(isEdit ? 'change_discount_successful' : created[kind])}
      desc={[t(kind), name, outcome].join(' ')}
      buttonText={tCA('okay')}
      onPress={leave}
      closeFnc={leave}
    />
  )
}
