import dayjs from 'dayjs'
import { useRef } from 'react'
import { View } from 'react-native'
import { IcClose2, IcPlusCircle } from '@/asset/icons/actions'
import { IcMapPin } from '@/asset/icons/places'
import { experience } from '@/features/experience/actions'
import type { OwnExperience } from '@/features/experience/records'
import { type TextKey, translator } from '@/i18n'
import { service } from '@/navigation/service'
import { useAnswer } from '@/state/useAnswer'
import { tw } from '@/theme'
import { useDidMount } from '@/utilities/hooks'
import { groupLabel } from '@/widgets/base/groupLabel'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { CheckBoxCell } from '@/widgets/cells/CheckBoxCell'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import { ModalDatePickerRef } from '@/widgets/overlays/ModalDatePickerRef'
import { DoubleTapShield } from '@/widgets/overlays/TapShield'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { businessAccount } from '../account/actions'
import type { BusinessHoliday } from '../records'
import { ChooseSheet } from './ChooseSheet'
import { type editing, type Range, useSetClosingTime } from './useSetClosingTime'

/** When the business is closed: all of it, or some of its experiences. */
export default function SetClosingTime() {
  const experiences = useAnswer<OwnExperience[]>(experience.getExperienceListMaster)
  const closings = useAnswer<BusinessHoliday[]>(businessAccount.getBusinessHoliday)
  function load() {
    experiences.load()
    closings.load()
  }
  useDidMount(load)
  if (experiences.isLoaded && closings.isLoaded)
    return <Form own={experiences.data ?? []} stored={closings.data ?? []} />
  const hasFailed = experiences.hasFailed || closings.hasFailed
  return (
    <ContainerScrollViewWrap scrollViewStyle={tw`py-5`}>
      <Loaded
        of={{ isLoading: !hasFailed, isLoaded: false, hasFailed, retry: load }}
        placeholder={<Bars />}
      />
    </ContainerScrollViewWrap>
  )
}

interface FormProps {
  own: OwnExperience[]
  stored: BusinessHoliday[]
}

function Form({ own, stored }: FormProps) {
  const { t, tCA } = translator
  const closing = useSetClosingTime(own, stored, () => service.pop())
  const ranges = [closing.general, ...closing.chosen].flatMap((each) => each.ranges)
  const sheet = useRef<SheetHandle>(null)
  return (
    <>
      <FormScreen
        scrollViewStyle={tw`gap-4 py-5`}
        button={{
          text: tCA('save_changes'),
          disabled: !closing.canSave,
          isLoading: closing.isBusy,
          onPress: closing.save,
        }}
      >
        <CheckBoxCell
          title={t('apply_to_all_business')}
          active={closing.isGeneral}
          onPress={closing.toggleGeneral}
        />
        {!closing.isGeneral && (
          <View style={tw`gap-3`}>
            <Heading>{t('choose_business')}</Heading>
            <SelectBoxNew
              leftIcon={<IcMapPin width={20} height={20} />}
              placeholder={t('choose_a_business_to_be_closed')}
              onPress={() => sheet.current?._onOpen()}
            />
            {closing.chosen.map(({ experience_id, name, drop }) => (
              <View
                key={experience_id}
                style={[
                  tw`max-w-full flex-row items-center self-start rounded-full border border-black20 pl-4`,
                  { maxWidth: 300 },
                ]}
              >
                <Typography type="xSmall-Regular" numberOfLines={1} containerStyle="shrink">
                  {name}
                </Typography>
                <Remove label={name} onPress={drop} />
              </View>
            ))}
          </View>
        )}
        <Heading>{t('set_closing_hours')}</Heading>
        {closing.isGeneral ? (
          <Ranges {...closing.general} />
        ) : (
          closing.chosen.map((closed) => (
            <View key={closed.experience_id} style={tw`gap-3`}>
              <Typography type="Small-Semibold">{closed.name}</Typography>
              <Ranges {...closed} isEndLimited />
            </View>
          ))
        )}
        <DoubleTapShield key={closing.chosen.length + ranges.length} />
      </FormScreen>
      <ChooseSheet ref={sheet} {...closing} />
    </>
  )
}

const Bars = () => (
  <Shimmer>
    {[1, 2, 3, 4].map((key) => (
      <Grey key={key} style="mb-4 h-14 w-full rounded-2" />
    ))}
  </Shimmer>
)

const Heading = ({ children }: { children: string }) => (
  <Typography type="Body-Semibold" role="heading">
    {children}
  </Typography>
)

const Remove = ({ label, onPress }: { label: string; onPress(): void }) => (
  <TouchableOpacity
    accessibilityLabel={`${translator.t('delete')} ${label}`}
    boxProps={{ style: tw`h-11 w-11 items-center justify-center` }}
    onPress={onPress}
  >
    <IcClose2 width={14} height={14} />
  </TouchableOpacity>
)

interface RangesProps extends ReturnType<typeof editing> {
  /** The end of a range can't be chosen before its start. */
  isEndLimited?: boolean
}

function Ranges({ ranges, add, start, end, remove, isEndLimited }: RangesProps) {
  return (
    <>
      {ranges.map((range, i) => (
        <View key={i} style={tw`flex-row items-start gap-2 rounded-3 border border-outline py-3 pl-4`}>
          <Typography type="Small-Semibold" containerStyle="w-4 pt-0.5">
            {i + 1}
          </Typography>
          <View style={tw`flex-1 flex-row flex-wrap gap-3`}>
            <Time label="start_date_closed" value={range.started_at} onChange={(time) => start(i, time)} />
            <Time
              label="end_date_closed"
              value={range.ends_at}
              from={isEndLimited ? range.started_at : undefined}
              onChange={(time) => end(i, time)}
            />
          </View>
          <Remove label={String(i + 1)} onPress={() => remove(i)} />
        </View>
      ))}
      <TouchableOpacity
        style={tw`self-start`}
        boxProps={{ style: tw`min-h-11 flex-row items-center gap-2` }}
        onPress={add}
      >
        <IcPlusCircle width={20} height={20} />
        <Typography type="Small-Semibold" color="blue50">
          {translator.t('add_closing_date')}
        </Typography>
      </TouchableOpacity>
    </>
  )
}

interface TimeProps {
  label: TextKey
  value: Range['started_at']
  /** The earliest time that can be chosen; without it, the present. */
  from?: Range['started_at']
  onChange(time: Date): void
}

const Time = ({ label, value, from, onChange }: TimeProps) => (
  <View {...groupLabel(translator.t(label))} style={[tw`grow gap-1`, { flexBasis: 190 }]}>
    <Typography type="xSmall-Regular" color="black40">
      {translator.t(label)}
    </Typography>
    <SelectBoxNew
      iconOrientation="down"
      value={dayjs(value).format('DD MMM YYYY, HH:mm')}
      onPress={() =>
        ModalDatePickerRef.open({
          mode: 'datetime',
          date: dayjs(value).toDate(),
          minimumDate: from ? dayjs(from).toDate() : new Date(),
          onConfirm: onChange,
        })
      }
    />
  </View>
)
