import dayjs from 'dayjs'
import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { ExperienceOrderPreviewCell } from '@/features/booking/order/ExperienceOrderPreviewCell'
import { dashboardBusiness } from '@/features/business/dashboard/actions'
import { Entry } from '@/features/business/orders/BookingDetailCell'
import type { MovedExperience } from '@/features/experience/records'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { useSending } from '@/widgets/inputs/useSending'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.RESCHEDULE_EXPERIENCE]: {
      experience_id: number
      experienceData?: MovedExperience
      oldBookDate?: string
      oldSlotId?: number
      /** "YYYY-MM-DD" */
      newBookDate: string
      openTime: string
      closeTime: string
      timezone: string
      tierPriceId: number
      isPrivateGroup: boolean
      slotId: number
    }
  }
}

/** The business says why it moves its guests to another time, and sends the change. */
export default function RescheduleExperience(props: ScreenProps<typeof name.RESCHEDULE_EXPERIENCE>) {
  const { params } = props.route
  const { experienceData, newBookDate } = params
  const dispatch = useDispatch()
  const [reason, setReason] = useState('')
  const { isBusy, sending } = useSending()
  const success = useRef<SheetHandle>(null)
  const { t, tCA } = translator
  const day = dayjs(newBookDate).format(translator.locale === 'id' ? 'dddd, D MMMM' : 'dddd, MMMM D')
  const newTime = `${day} ${params.openTime} ${params.closeTime} (${params.timezone})`

  const save = () =>
    dispatch(
      dashboardBusiness.rescheduleExperience({
        data: {
          experience_id: params.experience_id,
          book_date: newBookDate,
          old_book_date: params.oldBookDate!,
          adult_participant: experienceData!.adult_participant,
          child_participant: experienceData!.child_participant,
          is_private_group: params.isPrivateGroup,
          tier_price_id: params.tierPriceId,
          slot_id: params.slotId,
          old_slot_id: params.oldSlotId!,
          reschedule_reason: reason,
        },
        ...sending,
        cb: () => success.current?._onOpen(),
      }),
    )

  return (
    <>
      <FormScreen
        scrollViewStyle={tw`gap-6`}
        button={{ text: tCA('save'), disabled: !reason, isLoading: isBusy, onPress: save }}
      >
        <ExperienceOrderPreviewCell
          image={experienceData?.thumbnail}
          name={experienceData?.name}
          language={experienceData?.language.join(', ')}
          duration={experienceData?.duration_format}
          isOnline={experienceData?.type === 'online'}
        />
        <Entry label={tCA('date')}>{newTime}</Entry>
        <InputTextNew<string>
          label={t('what_are_details_for_your_info')}
          placeholder={t('please_provide_details_regarding_info')}
          value={reason}
          onChangeText={setReason}
          multiline
          withMaximize
          maxLength={150}
          minHeight={182}
        />
      </FormScreen>
      <SuccessPopUpSheet
        ref={success}
        withCloseButton
        title={t('submission_successfully_cancelled')}
        desc={t('funds_have_been_forward_to_dovuzezez')}
        closeFnc={() => service.navigate(name.AGENDA)}
      />
    </>
  )
}
