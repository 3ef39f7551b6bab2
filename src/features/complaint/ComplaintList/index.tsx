import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcEmptyI, IcPlusCircle } from '../../../asset/icons'
import { translator } from '../../../i18n'
import { name } from '../../../navigation/name'
import { service } from '../../../navigation/service'
import { selectors } from '../../../state/selectors'
import type { RootState } from '../../../state/slices'
import { useLoadState } from '../../../state/useLoadState'
import { colors, themeStyles, tw } from '../../../theme'
import { useDidMount } from '../../../utilities/hooks'
import { inRows } from '../../../utilities/lists'
import { ButtonNew, ContainerScrollViewWrap, Loaded, TouchableOpacity, Typography } from '../../../widgets'
import { TicketPlaceholder } from '../../booking/cards/TicketPlaceholder'
import { complaint, loadOverview } from '../actions'
import { CardComplaintTicket } from '../cards/CardComplaintTicket'
import { complaintStatusFilter } from '../statuses'

/** What a traveller has complained about, counted, and those complaints that were rejected. */
export default function ComplaintList() {
  const dispatch = useDispatch()
  const summary: RootState['complaint']['complaintSummary'] = useSelector(selectors.dataComplaintSummary)
  const { complains = [] }: RootState['complaint']['complaintList'] = useSelector(selectors.dataComplaintList)
  const ask = () => loadOverview(dispatch)
  useDidMount(ask)
  const load = useLoadState((root) => root.complaint.statusComplaintList, ask)
  const { t } = translator
  const [all, ...statuses] = complaintStatusFilter()
  const openList = ({ status, text }: { status: string; text: string }) =>
    service.navigate(name.ORDER_COMPLAINT, { statusCode: status, statusText: text })
  const create = () => {
    dispatch(complaint.setBookingComplaint({ booking: {} }))
    service.navigate(name.CREATE_COMPLAINT)
  }
  return (
    <ContainerScrollViewWrap
      scrollViewStyle={tw`gap-4 p-5`}
      ListFooterComponent={
        <View style={[tw`bg-white px-4 py-3`, themeStyles.topShadow]}>
          <ButtonNew
            mode="ghost"
            style="px-4"
            leftIcon={<IcPlusCircle width={24} height={24} stroke={colors.blue50} />}
            onPress={create}
          >
            {t('create_a_new_complaint')}
          </ButtonNew>
        </View>
      }
    >
      <View style={tw`flex-row items-center justify-between gap-3`}>
        <Typography type="Body-Semibold" role="heading" containerStyle="flex-1">
          {t('summary_of_your_complaints')}
        </Typography>
        <TouchableOpacity
          hitSlop={12}
          boxProps={{ style: tw`min-h-6 justify-center` }}
          onPress={() => openList(all!)}
        >
          <Typography type="Small-Semibold" color="blue50">
            {`${t('seeAll')} ›`}
          </Typography>
        </TouchableOpacity>
      </View>
      {inRows(statuses, 2).map((row, i) => (
        <View key={i} style={tw`flex-row gap-4`}>
          {row.map((entry) => (
            <TouchableOpacity
              key={entry.status}
              accessibilityLabel={summary[entry.status] ? undefined : entry.text}
              style={tw`flex-1 rounded-4 border border-outline`}
              boxProps={{ style: tw`min-h-24 grow items-center justify-center gap-1 p-3` }}
              onPress={() => openList(entry)}
            >
              <Typography type="Heading2">{summary[entry.status]?.total}</Typography>
              <Typography type="xSmall-Regular" color="black50" style="text-center">
                {summary[entry.status]?.status_name}
              </Typography>
            </TouchableOpacity>
          ))}
        </View>
      ))}
      <View style={tw`mt-2 gap-1`}>
        <Typography type="Body-Semibold" role="heading">
          {t('quick_access')}
        </Typography>
        <Typography type="Small-Regular" color="black50">
          {t('list_of_your_rejected_complaints')}
        </Typography>
      </View>
      <View>
        {complains.map((item) => (
          <CardComplaintTicket
            key={item.complain_id}
            item={item}
            onPress={() => service.navigate(name.COMPLAINT_STATUS, { complain_id: item.complain_id })}
          />
        ))}
        {!complains.length && (
          <Loaded of={load} placeholder={<TicketPlaceholder />}>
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
