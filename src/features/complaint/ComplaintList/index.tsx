import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcPlusCircle } from '@/asset/icons/actions'
import { IcEmptyI } from '@/asset/icons/empty'
import { CountCard, SummaryHeading } from '@/features/booking/list/Summary'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { useRefocus } from '@/navigation/useRefocus'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { colors, tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { FooterBar } from '@/widgets/containers/FooterBar'
import { Loaded } from '@/widgets/empty/Loaded'
import { Typography } from '@/widgets/text/Typography'
import { complaint } from '../actions'
import { CardComplaintTicket } from '../complaints/CardComplaintTicket'
import { complaintStatusFilter } from '../complaints/statuses'
import type { ComplaintListItem, ComplaintList as Complaints } from '../records'

/** A traveller's complaints, counted by status, and a list of the rejected ones. */
export default function ComplaintList() {
  const dispatch = useDispatch()
  const summary = useSelector(selectors.dataComplaintSummary)
  const rejected = useAnswer<Complaints<ComplaintListItem>>((callbacks) =>
    complaint.complaintList({ status: 'reject', ...callbacks }),
  )
  const complains = rejected.data?.complains ?? []
  function load() {
    dispatch(complaint.complaintSummary())
    rejected.load()
  }
  useDidMount(load)
  // Whoever comes back may want to see whether a complaint was filed whose response was lost.
  useRefocus(() => {
    dispatch(complaint.complaintSummary({ isSilent: true }))
    rejected.refresh()
  })
  const { t } = translator
  const [all, ...statuses] = complaintStatusFilter()
  const openList = ({ status, text }: { status: string; text: string }) =>
    service.push(name.ORDER_COMPLAINT, { statusCode: status, statusText: text })
  const create = () => {
    dispatch(complaint.setBookingComplaint({ booking: {} }))
    service.navigate(name.CREATE_COMPLAINT)
  }
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`gap-6`}
      ListFooterComponent={
        <FooterBar>
          <ButtonNew
            mode="ghost"
            style="px-4"
            leftIcon={<IcPlusCircle width={24} height={24} stroke={colors.blue50} />}
            onPress={create}
          >
            {t('create_a_new_complaint')}
          </ButtonNew>
        </FooterBar>
      }
    >
      <View style={tw`gap-3`}>
        <SummaryHeading title={t('summary_of_your_complaints')} onPress={() => openList(all!)} />
        <View style={tw`flex-row flex-wrap gap-3`}>
          {statuses.map((entry) => (
            <CountCard
              key={entry.status}
              isLoaded={!!summary[entry.status]}
              total={summary[entry.status]?.total}
              name={summary[entry.status]?.status_name}
              labelWhileLoading={entry.text}
              width="40%"
              onPress={() => openList(entry)}
            />
          ))}
        </View>
      </View>
      <View>
        <Typography type="Body-Semibold" role="heading">
          {t('quick_access')}
        </Typography>
        <Typography type="Small-Regular" color="black40">
          {t('list_of_your_rejected_complaints')}
        </Typography>
      </View>
      <View>
        {complains.map((item) => (
          <CardComplaintTicket
            key={item.complain_id}
            item={item}
            onPress={() => service.push(name.COMPLAINT_STATUS, { complain_id: item.complain_id })}
          />
        ))}
        {!complains.length && (
          <Loaded of={{ ...rejected, retry: load }} placeholder={<TicketPlaceholder />}>
            <View style={tw`items-center gap-4 py-6`}>
              <IcEmptyI />
              <Typography>{t('empty_complaint_list')}</Typography>
            </View>
          </Loaded>
        )}
      </View>
    </ContainerScrollViewWrap>
  )
}
