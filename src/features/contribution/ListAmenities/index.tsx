import { type Ref, useState } from 'react'
import { View } from 'react-native'
import { IcTrendingUp } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { keepTogether } from '@/utilities/keepTogether'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Button } from '@/widgets/buttons/Button'
import { TextButton } from '@/widgets/buttons/TextButton'
import { LabelPlaceCell } from '@/widgets/cells/LabelPlaceCell'
import { SubCategoryCell } from '@/widgets/cells/SubCategoryCell'
import { FilterChips } from '@/widgets/choices/FilterChips'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { ConfirmationSheet } from '@/widgets/sheets/ConfirmationSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { DateDetailCell } from '../AddPopularHours/DateDetailCell'
import { AddRow } from '../AddPopularHours/HoursSection'
import { CategoryCell } from '../place/CategoryCell'
import type { AmenityGroup, PlaceDayHours } from '../records'
import { summaryOf } from './summary'
import { useListAmenities } from './useListAmenities'

/** The last step of adding a place: opening hours, facilities, and the moods that it suits. */
export default function ListAmenities() {
  const { form, moods, amenities, hasAmenities, skipSheet, ...on } = useListAmenities()
  const { openHour, popularHour, selectedAmenities, selectedMood } = form
  const { t } = translator
  const isNew = !openHour.length && !popularHour.length
  return (
    <>
      <ContainerScrollViewWrap
        ListFooterComponent={
          <FormFooter>
            <View style={tw`flex-row items-center gap-3`}>
              <TextButton
                text={t('skip')}
                style={tw`flex-1`}
                textStyle={tw`font-poppinsSemibold text-blue`}
                onPress={() => skipSheet.current?._onOpen()}
              />
              <Button text={t('go_on')} style={tw`flex-1`} onPress={on._onNext} />
            </View>
          </FormFooter>
        }
      >
        <Typography type="Heading2" role="heading" containerStyle="mb-6">
          {keepTogether(t('title_amenities'), 2)}
        </Typography>

        <LabelPlaceCell title={t('label_open_and_close')} optional />
        <Hours days={openHour} />
        {popularHour.length > 0 && (
          <View style={tw`mt-4 flex-row items-center gap-2`}>
            <IcTrendingUp />
            <Typography type="Small-Semibold">{t('title_popular_hour')}</Typography>
          </View>
        )}
        <Hours days={popularHour} />
        <AddRow
          isNew={isNew}
          label={isNew ? 'label_add_open_place' : 'label_edit_open_hour'}
          onPress={on.gotoHours}
        />
        {hasAmenities && (
          <View style={tw`mt-6`}>
            <LabelPlaceCell title={t('title_amenities')} optional />
            <Loaded of={amenities} placeholder={<Placeholder />}>
              {amenities.data?.groups.map((group) => (
                <Group
                  key={group.group_id}
                  {...group}
                  chosen={selectedAmenities}
                  onPress={on.toggleAmenity}
                />
              ))}
            </Loaded>
          </View>
        )}
        <View style={tw`mt-6`}>
          <LabelPlaceCell title={t('label_fit_for_mood')} optional />
          <Loaded of={moods} placeholder={<Placeholder />}>
            <FilterChips
              options={moods.data?.mood.map(({ mood_id, name }) => ({ id: mood_id, label: name })) ?? []}
              selected={selectedMood}
              onPress={on.toggleMood}
            />
          </Loaded>
        </View>
      </ContainerScrollViewWrap>
      <ConfirmSkipSheet ref={skipSheet} onNext={on._onSkip} />
    </>
  )
}

const ConfirmSkipSheet = ({ ref, onNext }: { ref: Ref<SheetHandle>; onNext(): void }) => (
  <ConfirmationSheet
    ref={ref}
    title={translator.t('label_skip_popup')}
    desc={translator.t('label_skip_desc_popup')}
    textButtonTop={translator.tCA('yes_sure')}
    textButtonBottom={translator.t('no_cancel')}
    onSubmit={onNext}
  />
)

const Hours = ({ days }: { days: PlaceDayHours[] }) =>
  summaryOf(days).map(({ label, hour }) => <DateDetailCell key={label} label={label} date={hour} />)

interface GroupProps extends AmenityGroup {
  chosen: number[]
  onPress(id: number): void
}

/** A group of facilities; a tap on its name shows or hides them. */
function Group({ group_name, icon_s3, icon, amenities, chosen, onPress }: GroupProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <CategoryCell
        title={group_name}
        source={icon_s3}
        sourceAlt={icon}
        arrow={isOpen ? 'open' : 'closed'}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen &&
        amenities.map(({ amenities_id, label }) => (
          <SubCategoryCell
            key={amenities_id}
            title={label}
            active={chosen.includes(amenities_id)}
            onPress={() => onPress(amenities_id)}
          />
        ))}
    </>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-3 py-2">
    <Grey style="h-12 w-full rounded-4" />
    <Grey style="h-12 w-full rounded-4" />
  </Shimmer>
)
