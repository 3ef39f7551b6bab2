import {
  CustomerOrderPlaceholder,
  CustomerOrderPreviewCell,
} from '@/features/business/orders/CustomerOrderPreviewCell'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Loaded } from '@/widgets/empty/Loaded'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import { ReasonRejectionSheet } from '@/widgets/sheets/ReasonRejectionSheet'
import { SuccessPopUpSheet } from '@/widgets/sheets/SuccessPopUpSheet'
import type { Complaint } from '../records'
import { ComplaintDetailCell } from './ComplaintDetailCell'
import { useComplaintDecision } from './useComplaintDecision'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.COMPLAINT_DETAIL]: { complaintId: number | string }
  }
}

/** A business reads a traveller's complaint, and rejects or approves it. */
export default function ComplaintDetail({ route }: ScreenProps<typeof name.COMPLAINT_DETAIL>) {
  const { detail, load, isBusy, success, ...on } = useComplaintDecision(route.params.complaintId)
  const { t, tCA } = translator
  return (
    <>
      <ContainerScrollViewWrap
        scrollViewStyle={tw`py-5`}
        ListFooterComponent={
          detail &&
          (detail.can_reject || detail.can_refund) && (
            <FooterBar style={tw`flex-row gap-3`}>
              {detail.can_reject && (
                <Button
                  onlyBorder
                  text={tCA('reject')}
                  style={tw`flex-1`}
                  onPress={() => on.reasonSheet.current?._onOpen()}
                />
              )}
              {detail.can_refund && (
                <Button
                  text={tCA('confirmation')}
                  style={tw`flex-1`}
                  onPress={() => on.confirmationSheet.current?._onOpen()}
                />
              )}
            </FooterBar>
          )
        }
      >
        {detail ? <Content {...detail} /> : <Loaded of={load} placeholder={<CustomerOrderPlaceholder />} />}
      </ContainerScrollViewWrap>
      <ReasonRejectionSheet ref={on.reasonSheet} isComplaintRejection onSubmit={on.reject} />
      <ConfirmationSheet
        ref={on.confirmationSheet}
        title={t('are_you_sure_want_to_confirm_this_complaint')}
        desc={t('by_confirming_refund_will_be_forward_to_dovuzezez')}
        titleStyle={{ textAlign: 'center' }}
        descStyle={{ textAlign: 'center' }}
        textButtonTop={tCA('confirm2')}
        textButtonBottom={tCA('cancel2')}
        isLoading={isBusy}
        onSubmit={on.approve}
      />
      <SuccessPopUpSheet ref={on.successSheet} withCloseButton {...success} closeFnc={service.goBack} />
    </>
  )
}

function Content({ complain, customer, experience, files }: Complaint) {
  const { book_date_format: date } = experience
  return (
    <>
      <CustomerOrderPreviewCell
        withoutContactCustomer
        customerImage={customer.avatar || experience.thumbnail}
        customerName={customer.name}
        experienceName={experience.name}
        experienceDate={date || experience.type}
      />
      <ComplaintDetailCell
        complaintText={complain.description}
        complaintImage={files}
        onPressImage={(all) =>
          service.push(name.REVIEW_IMAGE_LIST, {
            files: all,
            name: customer.name,
            date,
            photo: customer.avatar,
          })
        }
      />
    </>
  )
}
