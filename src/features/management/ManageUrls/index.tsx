import { useRef } from 'react'
import { ScrollView, type ScrollViewInstance, View } from 'react-native'
import { IcBroadcastList } from '@/asset/icons/menus'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { system } from '@/platform/system'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { LoadFailed } from '@/widgets/empty/LoadFailed'
import { ImageAlt } from '@/widgets/images/ImageAlt'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { openOrdersOf } from '../openOrders'
import { EditUrlSheet } from './EditUrlSheet'
import { guestsText } from './guests'
import { SlotUrlPanel } from './SlotUrlPanel'
import { useManageUrls } from './useManageUrls'

export default function ManageUrls({ route: { params } }: ScreenProps<typeof name.MANAGE_URL>) {
  const { dates, places, book_date, isReady, load, ...urls } = useManageUrls(params)
  const { experience = params.data.experience, slots } = places ?? {}
  const sheet = useRef<SheetHandle<string>>(null)
  const edited = useRef(0)
  const row = useRef<ScrollViewInstance>(null)
  const chosen = dates.findIndex((day) => day.book_date === (book_date || params.data.book_date))
  const { t } = translator
  return (
    <>
      <ContainerScrollViewWrap isLoading={load.isLoading && !!slots} onRefresh={urls.refresh}>
        <View style={tw`flex-row items-center gap-3`}>
          <ImageAlt source={experience.thumbnail} style={{ width: 55, height: 55, borderRadius: 8 }} />
          <Typography type="Small-Semibold" role="heading" numberOfLines={3} containerStyle="flex-1">
            {experience.name}
          </Typography>
        </View>
        <ButtonNew
          mode="ghost"
          containerStyle="mt-4"
          style="px-2 py-2.5"
          disabled={!isReady}
          leftIcon={<IcBroadcastList width={20} height={20} />}
          onPress={() => service.push(name.BROADCAST_STEP_1, { experience, screen: 'experience' })}
        >
          {t('create_broadcast')}
        </ButtonNew>
        <ScrollView
          ref={row}
          horizontal
          onContentSizeChange={() => row.current?.scrollTo({ x: chosen * chipStep, animated: false })}
          showsHorizontalScrollIndicator={false}
          style={tw`-mx-4 mt-4 grow-0`}
          contentContainerStyle={tw`gap-2 px-4`}
        >
          {dates.map((day) => (
            <DateButtonCell
              key={day.book_date}
              date={day.date}
              month={day.month_name}
              active={day.book_date === book_date}
              onPress={() => urls.choose(day.book_date)}
            />
          ))}
        </ScrollView>
        {slots && load.hasFailed && <LoadFailed onRetry={load.retry} />}
        {slots?.map(({ agenda_id, location, open_time, close_time, ...slot }) => (
          <SlotUrlPanel
            key={agenda_id}
            slot={slot.slot}
            date={`${open_time} - ${close_time}`}
            url={location}
            participant={slot.avatars}
            total_participant={guestsText(slot.total_participant)}
            type={experience.type}
            canEdit={isReady}
            onEdit={() => {
              edited.current = agenda_id
              sheet.current?._onOpen(location ?? '')
            }}
            onCopy={() => void system.copy(location ?? '').catch(() => {})}
            onSeeParticipant={() => openOrdersOf(params.data.experience)}
          />
        ))}
        {!slots && (
          <View style={tw`mt-4`}>
            <Loaded of={load} placeholder={<TicketPlaceholder />} />
          </View>
        )}
      </ContainerScrollViewWrap>
      <EditUrlSheet
        ref={sheet}
        {...(experience.type !== 'online' && {
          label: t('manage_meeting_point_address'),
          desc: t('meeting_point_your_experience'),
          label_desc: t('desc_meeting_point'),
        })}
        onSave={(location) => urls.save(edited.current, location)}
      />
    </>
  )
}

/** The distance between the left edges of two date buttons, with text of normal size. */
const chipStep = 70

interface DateProps {
  active?: boolean
  date?: string
  month?: string
  onPress?(): void
}

const DateButtonCell = ({ active = false, date = '', month = '', onPress }: DateProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={active}
    accessibilityLabel={`${date} ${month}`}
    style={[tw`rounded-3 border border-gray5`, active && tw`border-blue50`]}
    boxProps={{ style: [tw`items-center justify-center p-1`, { minWidth: 60, minHeight: 70 }] }}
    onPress={onPress}
  >
    <Typography type="Heading3" color={active ? 'blue50' : 'black50'}>
      {date}
    </Typography>
    <Typography type="xSmall-Regular" color={active ? 'blue50' : 'black50'}>
      {month}
    </Typography>
  </TouchableOpacity>
)
