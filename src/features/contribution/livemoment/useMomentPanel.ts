import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Accepted } from '@/api/reply'
import { ImgSendLiveMoment } from '@/asset/images'
import { translator } from '@/i18n'
import { useMember } from '@/state/useMember'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import type { DestinationHighlight } from '../destination/records'
import type { LiveMomentRequest } from '../records'
import { liveMoment } from './actions'
import { timeLeft } from './timeLeft'

function useCountdown(end?: number) {
  const [left, setLeft] = useState('')
  useEffect(() => {
    if (!end) return
    const timer = setInterval(() => setLeft(timeLeft(end)), 1000)
    return () => clearInterval(timer)
  }, [end])
  return left
}

export function useMomentPanel(
  place_id: number | string,
  { live_moment_status: current }: DestinationHighlight,
) {
  const dispatch = useDispatch()
  const asMember = useMember()
  /** When the request that the user has just sent ends, in Unix seconds. */
  const [requestEnd, setRequestEnd] = useState<number>()
  const { t } = translator

  function request() {
    if (current?.status !== 'enable')
      return SheetInfo.open({
        title: t('live_moment_still_up_to_date'),
        description: t('live_moment_still_up_to_date_descriptions'),
        closeButton: true,
      })
    dispatch(
      liveMoment.requestLiveMoment({
        place_id,
        cb(reply) {
          // A refusal has data, too, if an earlier request is still open.
          const { data } = reply as Accepted<LiveMomentRequest>
          if (data?.live_moment) {
            setRequestEnd(dayjs(data.finished_at).unix())
            SheetInfo.open({
              closeButton: true,
              image: ImgSendLiveMoment,
              title: t('info_send_request_live_moment'),
              description: t('info_send_request_live_moment_desc'),
            })
          } else if (data?.status === 'disable')
            SheetInfo.open({
              title: t('you_just_requested_live_moment'),
              description: t('you_just_requested_live_moment_descriptions'),
              closeButton: true,
            })
        },
      }),
    )
  }

  return { left: useCountdown(requestEnd ?? current?.finished_at), onRequest: () => asMember(request) }
}
