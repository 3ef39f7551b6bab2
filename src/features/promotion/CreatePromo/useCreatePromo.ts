import dayjs from 'dayjs'
import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useDidMount } from '@/utilities/hooks'
import { AppEvent } from '@/widgets/events'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { promoMerchant } from '../business/actions'
import { type DirectDiscount, notSet, type PromoExperience } from '../business/records'
import { type DiscountSettings, discountForm, getDataDiscount, settingsOf } from '../discount/selection'
import { useAllSlots } from '../discount/useAllSlots'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.CREATE_PROMO]: {
      /** The discount to edit. */
      item?: DirectDiscount
    }
  }
}

interface Form {
  name: string
  from_date?: Date
  to_date?: Date
  status: boolean
}

const format = 'YYYY-MM-DD HH:mm:ss'

export function useCreatePromo({ params }: ScreenProps<typeof name.CREATE_PROMO>['route']) {
  const dispatch = useDispatch()
  const getAllSlots = useAllSlots()
  const item = params?.item
  const rule_id = item?.rule_id
  const [form, setForm] = useState<Form>({ name: '', status: false })
  const [experience, setExperience] = useState<PromoExperience>()
  const [settings, setSettings] = useState<DiscountSettings>()
  const successSheet = useRef<SheetHandle>(null)

  useDidMount(() => {
    if (!rule_id) return
    dispatch(
      promoMerchant.getDirectDiscountDetail({
        data: { rule_id },
        cb({ data }) {
          if (!data) return
          const { from_date, to_date } = data
          setForm({
            name: data.name,
            from_date: dayjs(from_date).toDate(),
            to_date: to_date && to_date !== notSet ? dayjs(to_date).toDate() : undefined,
            status: data.status === 'Active',
          })
          setExperience(item.experience)
          getAllSlots(item.experience.experience_id, (slots) => setSettings(settingsOf(data, slots)))
        },
      }),
    )
  })

  const { from_date, to_date } = form

  return {
    isEdit: !!rule_id,
    form,
    change: (part: Partial<Form>) => setForm((now) => ({ ...now, ...part })),
    experience,
    chooseExperience: () =>
      service.navigate(name.SELECT_EXPERIENCE, {
        experience,
        callback(chosen?: PromoExperience) {
          setExperience(chosen)
          // The settings name slots of the experience chosen before.
          if (chosen?.experience_id !== experience?.experience_id) setSettings(undefined)
        },
      }),
    settings,
    chooseSettings: () =>
      service.navigate(name.SET_DISCOUNT, {
        experience_id: experience!.experience_id,
        master: settings,
        callback: ({ master }) => setSettings(master),
      }),
    canSave: !!(form.name && from_date && to_date && experience && settings),
    save() {
      const data = discountForm({
        name: form.name,
        from_date: dayjs(from_date).format(format),
        to_date: dayjs(to_date).format(format),
        status: form.status ? 'Active' : 'Inactive',
        experience_id: experience!.experience_id,
        ...getDataDiscount(settings),
        ...(rule_id && { rule_id }),
      })
      const send = rule_id ? promoMerchant.editDirectDiscount : promoMerchant.addDirectDiscount
      dispatch(
        send({
          data,
          cb() {
            successSheet.current?._onOpen()
            AppEvent.send('TRIGGER_ON_SUCCESS_CREATE_DISCOUNT')
          },
        }),
      )
    },
    successSheet,
    leave: () => service.navigate(name.DIRECT_DISCOUNT_LIST),
  }
}
