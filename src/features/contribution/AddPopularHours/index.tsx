import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { Typography } from '@/widgets/text/Typography'
import type { PlaceDayHours } from '../records'
import { HoursSection } from './HoursSection'
import { useHours } from './useHours'

interface PlaceHours {
  openHour: PlaceDayHours[]
  openPopularHour: PlaceDayHours[]
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.ADD_POPULAR_HOURS]: {
      cb?(hours: PlaceHours): void
      /** The hours that were saved on an earlier visit, to edit them. */
      data?: { openHour?: PlaceDayHours[]; popularHour?: PlaceDayHours[] }
    }
  }
}

/** When a new place is open, and when most people come. */
export default function AddPopularHours({ route }: ScreenProps<typeof name.ADD_POPULAR_HOURS>) {
  const { cb, data = {} } = route.params ?? {}
  const open = useHours(data.openHour)
  const popular = useHours(data.popularHour)
  const { t } = translator
  function onSave() {
    if (!cb) return
    cb({ openHour: open.hours, openPopularHour: popular.hours })
    service.goBack()
  }
  return (
    <FormScreen
      button={{
        text: t(data.openHour?.length ? 'label_edit_open_hour' : 'label_save_open_hour'),
        disabled: !open.hours.length,
        onPress: onSave,
      }}
    >
      <Typography type="Heading2" role="heading" containerStyle="mb-4">
        {t('label_add_open_place')}
      </Typography>
      <HoursSection {...open} addLabel="label_add_opening_hour" editLabel="label_edit_open_hour" />
      <Typography containerStyle="h-6" />
      <LabelPlaceCell title={t('label_popular_hour')} optional />
      <HoursSection {...popular} addLabel="label_add_popular_hour" editLabel="label_edit_popular_hour" />
    </FormScreen>
  )
}
