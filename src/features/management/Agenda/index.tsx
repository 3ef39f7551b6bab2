import dayjs from 'dayjs'
import { useRef } from 'react'
import { IcEmptyI } from '@/asset/icons/empty'
import { FilterPills } from '@/features/booking/list/FilterPills'
import { TicketPlaceholder } from '@/features/booking/ticket/TicketPlaceholder'
import type { AgendaEntry } from '@/features/business/dashboard/records'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { ContainerFlatListWrap } from '@/widgets/containers/ContainerFlatListWrap'
import { CardEmptyPanel } from '@/widgets/empty/CardEmptyPanel'
import { Loaded } from '@/widgets/empty/Loaded'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { FilterByExperienceIdSheet } from '@/widgets/sheets/FilterByExperienceIdSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { openOrdersOf } from '../openOrders'
import { CardAgendaCell } from './CardAgendaCell'
import { useAgenda } from './useAgenda'

export default function Agenda() {
  const agenda = useAgenda()
  const { lines, months, date } = agenda
  const sheet = useRef<SheetHandle>(null)
  const { t } = translator
  const openPicker = () =>
    ModalDatePickerRef.open({
      mode: 'date',
      date: date ?? new Date(),
      withPast: true,
      onConfirm: (day) => agenda.chooseDate(day, dayjs(day).format('YYYY-MM-DD')),
    })
  return (
    <>
      <ContainerFlatListWrap
        safeAreaViewStyle={tw`bg-white`}
        disableKeyboardListener
        ListHeaderComponent={
          <FilterPills
            pills={[
              { text: agenda.name ?? t('label_all_businnes'), onPress: () => sheet.current?._onOpen() },
              {
                text: date ? dayjs(date).format('DD MMM YYYY') : t('label_choose_time'),
                onPress: openPicker,
              },
            ]}
          />
        }
        data={lines}
        keyExtractor={(line, i) =>
          typeof line === 'string' ? `${line} ${i}` : `${line.book_date} ${line.experience.experience_id}`
        }
        flatListStyle={tw`pb-6 pt-2`}
        isLoading={months.isLoading && lines.length > 0}
        onRefresh={agenda.refresh}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Typography type="Body-Semibold" role="heading" containerStyle="pb-3 pt-2">
              {item}
            </Typography>
          ) : (
            <Day entry={item} />
          )
        }
        flatListProps={{
          getItemType: ([line]) => typeof line,
          ListEmptyComponent: (
            <Loaded of={months} placeholder={<TicketPlaceholder />}>
              <CardEmptyPanel
                icon={<IcEmptyI />}
                title={t('label_empty_agenda')}
                subTitle={t('desc_empty_agenda')}
              />
            </Loaded>
          ),
        }}
      />
      <FilterByExperienceIdSheet ref={sheet} list={agenda.experiences} onSubmit={agenda.chooseExperience} />
    </>
  )
}

function Day({ entry }: { entry: AgendaEntry }) {
  const { experience, slots, book_date, adult_participant, child_participant } = entry
  return (
    <CardAgendaCell
      month={entry.month_name}
      date={entry.date}
      title={experience.name}
      desc={translator.count(entry.total_participant, 'registed_participant')}
      slot={slots}
      image={experience.thumbnail}
      type={experience.type}
      onPressLink={() => service.push(name.MANAGE_URL, { data: entry })}
      onPressOrder={() => openOrdersOf(experience)}
      onPressReschedule={() =>
        service.push(name.LIST_SLOT_AGENDA, {
          slotList: slots,
          experienceId: experience.experience_id,
          oldBookDate: book_date,
          experienceData: { ...experience, adult_participant, child_participant },
        })
      }
    />
  )
}
