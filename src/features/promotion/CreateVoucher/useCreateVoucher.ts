import dayjs from 'dayjs'
import { useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { AppEvent } from '@/widgets/events'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { promoMerchant } from '../business/actions'
import { notSet, type PromoVoucherDetail } from '../business/records'
import type { ChosenMethod } from '../SelectPaymentMethod'
import { bodyOf, type VoucherForm } from './body'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CREATE_VOUCHER]: {
      isEdit?: boolean
      /** The voucher to edit. */
      data?: PromoVoucherDetail
    }
  }
}

const dateOf = (date: string) => (date && date !== notSet ? dayjs(date).toDate() : null)

function formOf(voucher?: PromoVoucherDetail): VoucherForm {
  if (!voucher) return { name: '', code: '', type: 0, hasEnd: false, isActive: false }
  const to_date = dateOf(voucher.to_date)
  return {
    name: voucher.name,
    code: voucher.coupon_code,
    quota: voucher.uses_limit,
    type: voucher.discount_type === 'Fixed' ? 0 : 1,
    amount: voucher.discount_amount,
    maximum: voucher.maximum_discount,
    minimum: voucher.minimum_purchase,
    method: voucher.payment_method?.[0],
    from_date: dayjs(voucher.from_date).toDate(),
    to_date,
    hasEnd: !!to_date,
    isActive: voucher.status === 'Active',
  }
}

export function useCreateVoucher({ params = {} }: ScreenProps<typeof name.CREATE_VOUCHER>['route']) {
  const dispatch = useDispatch()
  const edited = params.isEdit && params.data?.rule_id ? params.data : undefined
  const [form, setForm] = useState(() => formOf(edited))
  const [hasMinimum, setHasMinimum] = useState(!!form.minimum)
  const [hasMethod, setHasMethod] = useState(!!form.method)
  /** What is wrong with each code that was checked. */
  const [codeErrors, setCodeErrors] = useState<Record<string, string>>({})
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  const successSheet = useRef<SheetHandle>(null)
  useEffect(() => () => clearTimeout(pause.current), [])

  const change = (part: Partial<VoucherForm>) => setForm((now) => ({ ...now, ...part }))

  const checkCode = (code: string) =>
    dispatch(
      promoMerchant.validatePromoVoucher({
        data: { coupon_code: code },
        cb({ error }) {
          const space = code.includes(' ') ? translator.t('must_not_contain_space') : ''
          const found = error?.errors ? (error.errors[0]?.message ?? '') : space
          setCodeErrors((all) => ({ ...all, [code]: found }))
        },
      }),
    )

  return {
    isEdit: !!edited,
    form,
    change,
    codeError: codeErrors[form.code],
    typeCode(typed: string) {
      change({ code: typed })
      clearTimeout(pause.current)
      // The voucher's own code is not checked: the server would say that it is taken.
      if (typed !== edited?.coupon_code) pause.current = setTimeout(() => checkCode(typed), 600)
    },
    chooseType(type: number) {
      if (type !== form.type) change({ type: type as VoucherForm['type'], amount: undefined })
    },
    hasMinimum,
    toggleMinimum(isOn: boolean) {
      setHasMinimum(isOn)
      change({ minimum: undefined })
    },
    hasMethod,
    toggleMethod(isOn: boolean) {
      setHasMethod(isOn)
      change({ method: undefined })
    },
    chooseMethod: () =>
      service.navigate(name.SELECT_PAYMENT_METHOD, {
        paymentMethod: form.method,
        callback: (method: ChosenMethod) => change({ method }),
      }),
    canSave:
      !!(form.name && form.code && form.quota && form.amount && form.from_date) &&
      (!form.type || !!form.maximum),
    save() {
      const callbacks = {
        cb(reply: { data?: object }) {
          if (!reply.data) return
          successSheet.current?._onOpen()
          AppEvent.send('TRIGGER_ON_SUCCESS_CREATE_VOUCHER')
        },
      }
      const data = bodyOf(form)
      dispatch(
        edited
          ? promoMerchant.editPromoVoucher({ data: { rule_id: edited.rule_id, ...data }, ...callbacks })
          : promoMerchant.addPromoVoucher({ data, ...callbacks }),
      )
    },
    successSheet,
    leave: () => service.navigate(name.DISCOUNT_VOUCHER_LIST),
  }
}
