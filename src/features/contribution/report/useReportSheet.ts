import { useCallback, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { Action } from 'redux'
import type { Callbacks } from '@/state/request'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useMember } from '@/state/useMember'
import { useSending } from '@/widgets/inputs/useSending'
import type { ReportReason, ReportReply } from '../records'
import type { ReportForm } from './actions'
import { report } from './actions'
import type { ReportSheetHandle } from './ReportSheet'

type Create = (payload: { data: ReportForm } & Callbacks<ReportReply>) => Action

/** What every screen with a report button does: members get the sheet, guests are asked to sign in. */
export function useReportSheet(create: Create = report.createReport) {
  const dispatch = useDispatch()
  const asMember = useMember()
  const ref = useRef<ReportSheetHandle>(null)
  const selectedReviewId = useRef(0)
  const { isBusy, sending } = useSending()
  const [successMessage, setSuccessMessage] = useState<ReportReply['message']>()

  const _onOpenSheet = useCallback((reviewId: number) => {
    selectedReviewId.current = reviewId
    asMember(() => ref.current?._onOpen())
  }, [])

  const _onSubmitReport = ({ report_id, input_type, reportText }: ReportReason & { reportText: string }) =>
    dispatch(
      create({
        data: {
          report_id,
          review_id: selectedReviewId.current,
          ...(input_type === 'Text' && { val: reportText }),
        },
        ...sending,
        cb({ data }) {
          setSuccessMessage(data?.message)
          ref.current?._onSuccess()
        },
      }),
    )

  /** Asks the server for the reasons to choose from. */
  const loadReasons = () => dispatch(report.getListReport())
  const reasons = useLoadState((root) => root.report.statusGetListReport, loadReasons)

  return {
    _onOpenSheet,
    loadReasons,
    reportSheet: {
      ref,
      data: useSelector(selectors.listReport),
      reasons,
      isLoading: isBusy,
      successMessage,
      onPressSendReport: _onSubmitReport,
    },
  }
}
