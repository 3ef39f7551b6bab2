import { useRef, useState } from 'react'
import { type ScrollViewInstance, View } from 'react-native'
import { useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Button } from '@/widgets/buttons/Button'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { Loaded } from '@/widgets/empty/Loaded'
import { FormFooter } from '@/widgets/inputs/FormScreen'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { InfoSheet } from '@/widgets/sheets/InfoSheet'
import { SelectPhotoSourceSheet } from '@/widgets/sheets/SelectPhotoSourceSheet'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { BookingExperiencePanel } from '../editor/BookingExperiencePanel'
import { Card } from '../editor/Card'
import { DurationExperienceSheet } from '../editor/DurationExperienceSheet'
import { InfoExperiencePanel } from '../editor/InfoExperiencePanel'
import { FacilityExperiencePanel, PreparationExperiencePanel } from '../editor/NothingOrText'
import { OtherInfoExperiencePanel } from '../editor/OtherInfoExperiencePanel'
import { SelectedLanguageSheet } from '../editor/SelectedLanguageSheet'
import { SelectedMapsSheet } from '../editor/SelectedMapsSheet'
import { UrlOptionCell } from '../editor/UrlOptionCell'
import { type EditorRoute, useEditor } from './useEditor'
import { usePhotos } from './usePhotos'
import { usePlace } from './usePlace'

/** The editor of an experience, which looks like the page that guests will see. */
export default function WYSIWYG({ route }: { route: EditorRoute }) {
  const { editor, change, type, opening, ...more } = useEditor(route)
  const isConnected = useSelector(selectors.isConnectGoogleAccount)
  const page = useRef<ScrollViewInstance>(null)
  const photosHeight = useRef(0)
  const photoSheet = useRef<SheetHandle>(null)
  const placeSheet = useRef<SheetHandle>(null)
  const durationSheet = useRef<SheetHandle>(null)
  const languageSheet = useRef<SheetHandle>(null)
  const infoSheet = useRef<SheetHandle>(null)
  const [info, setInfo] = useState({ title: '', desc: '' })
  const { remove, ...sources } = usePhotos(editor, change, photoSheet)
  const place = usePlace(change)
  const { t, tCA } = translator

  const explain = (title: string, desc: string) => () => {
    setInfo({ title, desc })
    infoSheet.current?._onOpen()
  }
  const urlOption = (url_type: 'automatic' | 'manual') => ({
    type: url_type,
    active: editor.url_type === url_type,
    onPress: () => change({ url_type }),
  })

  const blocks = (
    <View style={tw`gap-5`}>
      <InfoExperiencePanel
        images={editor.file}
        value={editor.name}
        location={editor.location}
        duration={editor.valueDuration}
        language={editor.valueLanguage}
        error={more.errorDuration}
        onSelectPhoto={() => photoSheet.current?._onOpen()}
        onDeletePhoto={remove}
        onChangeText={(name) => change({ name })}
        onPressLocation={() => placeSheet.current?._onOpen()}
        onPressDuration={() => durationSheet.current?._onOpen()}
        onPressLanguage={() => languageSheet.current?._onOpen()}
        onPhotosHeight={(height) => {
          photosHeight.current = height
        }}
      />
      <Card>
        <InputTextNew<string>
          label={t('label_what_to_do')}
          placeholder={t('tell_me_what_dovuzezez_activity')}
          value={editor.activity}
          onChangeText={(activity) => change({ activity })}
          autoCapitalize="sentences"
          maxLength={1400}
          multiline
          minHeight={132}
          withMaximize
        />
      </Card>
      <FacilityExperiencePanel
        value={editor.facility}
        checkbox={editor.activeCheckbox}
        onChangeText={(facility) => change({ facility })}
        onChangeCheckbox={() =>
          change({ activeCheckbox: !editor.activeCheckbox, ...(editor.activeCheckbox && { facility: '' }) })
        }
        onShowInfo={explain(t('facility'), t('desc_facility'))}
      />
      <PreparationExperiencePanel
        type={type}
        value={editor.preparation}
        checkbox={editor.activeCheckboxPreparation}
        onChangeText={(preparation) => change({ preparation })}
        onChangeCheckbox={() =>
          change({
            activeCheckboxPreparation: !editor.activeCheckboxPreparation,
            ...(editor.activeCheckboxPreparation && { preparation: '' }),
          })
        }
        onShowInfo={explain(t('what_need_to_be_prepared'), t('desc_what_we_need'))}
      />
      <BookingExperiencePanel
        dataBooking={editor.dataBooking}
        setPrice={editor.fillPrice}
        onPressSlot={more.setSlots}
        onPressPrice={more.setPrice}
        onShowInfo={explain('Booking', t('desc_booking'))}
      />
      <OtherInfoExperiencePanel
        dataTnc={editor.fillDataTnC}
        payloadDataTnc={editor.dataTnc}
        onPressTnC={more.setTerms}
        onShowInfo={explain(t('things_to_know'), t('desc_thing_to_know'))}
      />
      {type !== 'offline' && (
        <Card title={t('label_create_url')}>
          <Typography type="Small-Regular" color="black40" containerStyle="mb-3">
            {t('desc_create_url')}
          </Typography>
          <View accessibilityRole="radiogroup" style={tw`gap-3`}>
            {isConnected && <UrlOptionCell {...urlOption('automatic')} desc={t('label_gmeet')} />}
            <UrlOptionCell
              {...urlOption('manual')}
              label={t('label_manual_url')}
              desc={t('desc_manual_url')}
            />
          </View>
        </Card>
      )}
      <Card
        title={t('label_fit_for_mood')}
        onShowInfo={explain(t('label_fit_for_mood'), t('desc_fit_for_mood'))}
      >
        <View style={tw`mt-1 flex-row flex-wrap gap-2`}>
          {more.listMood.map(({ mood_id, name }) => {
            const isChosen = editor.selectedMood.includes(mood_id)
            return (
              <TouchableOpacity
                key={mood_id}
                accessibilityRole="checkbox"
                aria-checked={isChosen}
                style={tw.style(
                  'grow basis-[45%] rounded-3 border',
                  isChosen ? 'border-blue50' : 'border-black20',
                )}
                boxProps={{ style: tw`min-h-11 items-center justify-center px-3 py-2` }}
                onPress={() => more.toggleMood(mood_id)}
              >
                <Typography type="Small-Regular" color={isChosen ? 'blue50' : 'black50'} style="text-center">
                  {name}
                </Typography>
              </TouchableOpacity>
            )
          })}
        </View>
      </Card>
    </View>
  )

  const footer = (
    <FormFooter>
      <View style={tw`flex-row gap-3`}>
        {more.canSaveDraft && (
          <Button
            text={tCA('save')}
            onlyBorder
            disabled={!editor.name}
            isLoading={more.isSaving}
            loaderStyle={tw`items-center`}
            color={tw.color('blue')}
            style={tw`flex-1`}
            onPress={() => {
              // The message about the missing duration stands below the photos, which may fill the screen.
              if (!more._onSaveDraft()) page.current?.scrollTo({ y: photosHeight.current })
            }}
          />
        )}
        <Button text={t('go_on')} disabled={!more.canGoOn} style={tw`flex-1`} onPress={more.onNext} />
      </View>
    </FormFooter>
  )

  const isOpen = !opening || opening.isLoaded
  return (
    <>
      <ContainerScrollViewWrap scrollViewProps={{ ref: page }} ListFooterComponent={isOpen && footer}>
        {opening ? (
          <Loaded of={opening} placeholder={<Placeholder />}>
            {blocks}
          </Loaded>
        ) : (
          blocks
        )}
      </ContainerScrollViewWrap>
      <SelectPhotoSourceSheet ref={photoSheet} isAddPhoto {...sources} />
      <SelectedMapsSheet
        ref={placeSheet}
        data={place.listMaps}
        value={place.maps}
        placeholder={t('enter_address')}
        onChangeText={place.search}
        onSelectedValue={place.chooseSuggestion}
        navigateToMaps={place.openMap}
      />
      <DurationExperienceSheet
        ref={durationSheet}
        value={more.sheets.duration}
        onValueChange={more.moveDuration}
        duration={more.saveDuration}
      />
      <SelectedLanguageSheet
        ref={languageSheet}
        data={more.dataLanguage}
        activeValue={({ language_id }) =>
          more.sheets.language.some((each) => each.language_id === language_id)
        }
        onSelectedValue={more.toggleLanguage}
        value={more.sheets.language}
        language={more.saveLanguage}
      />
      <InfoSheet ref={infoSheet} title={info.title} desc={info.desc} isCancelInfo withCloseButton />
    </>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-5">
    <Grey style="h-[404px] w-full rounded-4" />
    <Grey style="h-48 w-full rounded-4" />
    <Grey style="h-40 w-full rounded-4" />
  </Shimmer>
)
