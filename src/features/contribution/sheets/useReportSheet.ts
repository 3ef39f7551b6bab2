import { useCallback, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { Action } from 'redux'
import { isAccepted } from '@/api/reply'
import { front } from '@/state/front'
import type { Callbacks } from '@/state/request'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { useMember } from '@/state/useMember'
import { tellSuccess } from '@/widgets/overlays/tellSuccess'
import type { ReportReason, ReportReply } from '../records'
import type { ReportForm } from '../report/actions'
import { report } from '../report/actions'
import type { ReportSheetHandle } from './ReportSheet'

type Create = (payload: { data: ReportForm } & Callbacks<ReportReply>) => Action

/** What every screen with a report button does: members get the sheet, guests are asked to sign in. */
export function useReportSheet(create: Create = report.createReport) {
  const dispatch = useDispatch()
  const asMember = useMember()
  const ref = useRef<ReportSheetHandle>(null)
  const selectedReviewId = useRef(0)
  const [isLoading, setLoading] = useState(false)
  const [successMessage, setSuccessMessage] = useState<ReportReply['message']>()

  const _onOpenSheet = useCallback((reviewId: number) => {
    selectedReviewId.current = reviewId
    asMember(() => ref.current?._onOpen())
  }, [])

  function _onSubmitReport({ report_id, input_type, reportText }: ReportReason & { reportText: string }) {
    const review_id = selectedReviewId.current
    const place = front.current()
    // The thanks must not lie over another screen, nor over the reasons for another report.
    const isStillHere = () => selectedReviewId.current === review_id && front.current() === place
    dispatch(
      create({
        data: {
          report_id,
          review_id,
          ...(input_type === 'Text' && { val: reportText }),
        },
        onStart: () => setLoading(true),
        onDone: () => setLoading(false),
        cb(reply) {
          if (!isAccepted(reply)) return
          if (!isStillHere()) return tellSuccess(reply.data?.message?.title)
          setSuccessMessage(reply.data?.message)
          ref.current?._onSuccess()
        },
      }),
    )
  }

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
      isLoading,
      successMessage,
      onPressSendReport: _onSubmitReport,
    },
  }
}
