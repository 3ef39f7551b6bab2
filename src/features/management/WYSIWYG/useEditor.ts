import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { place } from '@/features/contribution/place/actions'
import type { MoodList } from '@/features/contribution/records'
import { translator } from '@/i18n'
import { name, type ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { useAnswer } from '@/state/useAnswer'
import { useDidMount } from '@/utilities/hooks'
import { digitsOf } from '@/utilities/money'
import { blockingUpload } from '@/widgets/media/useUpload'
import { isComplete } from '../editor/complete'
import { type Duration, hoursText } from '../editor/DurationExperienceSheet'
import { ownExperience } from '../experience/actions'
import {
  type EditorState,
  emptyEditor,
  experienceRecord,
  openedExperience,
  type ThemeChoice,
  type Written,
} from '../experience/editor'
import type { ExperienceLanguage, OwnExperienceDetail } from '../experience/records'
import { isOn } from '../experience/switches'
import type { BookingSlotSetup, PriceSetup, TermsSetup } from '../setup/records'

interface EditorParams extends ThemeChoice {
  /** An experience that exists. */
  screen?: 'edit'
  experienceId?: number
  data?: object
  written?: Written
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WYSIWYG_EXPERIENCE]: EditorParams
    [name.DETAIL_EXPERIENCE]: EditorParams
  }
}

export type EditorRoute = ScreenProps<typeof name.DETAIL_EXPERIENCE>['route']

/** A ticket for one adult is what the slots show as their price. */
const priced = (booking: Partial<BookingSlotSetup>, { reguler_price_adult }: Partial<PriceSetup>) => {
  const price = digitsOf(reguler_price_adult)
  if (!price) return booking
  const listOpenDays = booking.listOpenDays?.map((day) => ({
    ...day,
    slot: day.slot.map((slot) => (slot.hasOwnPrice ? slot : { ...slot, price })),
  }))
  return { ...booking, listOpenDays }
}

const durationText = ([hours]: Duration) =>
  hours === 0.5 ? '30 min' : translator.count(hoursText(hours), 'label_hour')

/** An experience while it is written. */
export function useEditor({ params = {} }: EditorRoute) {
  const { screen, experienceId, data: _, written: kept = {}, ...chosen } = params
  const isEdit = screen === 'edit'
  const [isStored] = useState(isEdit && !kept.editor)
  const dispatch = useDispatch()
  const [editor, setEditor] = useState<EditorState>(kept.editor ?? emptyEditor)
  const [errorDuration, setErrorDuration] = useState(false)
  // What stands in an open sheet is only sent once it is saved there, and then guests read it, too.
  const [unsaved, setUnsaved] = useState<Partial<Pick<EditorState, 'duration' | 'language'>>>({})
  const change = (fields: Partial<EditorState>) => setEditor((now) => ({ ...now, ...fields }))
  const isSaving = useSelector(selectors.isLoadingExperience)

  const opened = useAnswer<OwnExperienceDetail>(
    (callbacks) => ownExperience.getExperience({ data: { experience_id: experienceId! }, ...callbacks }),
    ({ data }) => {
      if (data) setEditor(openedExperience(data.experience))
    },
  )
  const stored = kept.stored ?? opened.data?.experience
  // Of an experience that has not arrived nothing is kept.
  useEffect(() => {
    if (editor !== emptyEditor) Object.assign(kept, { editor, stored })
  }, [editor])
  const languages = useAnswer<ExperienceLanguage[]>((callbacks) => ownExperience.getLanguage(callbacks))
  const moods = useAnswer<MoodList>((callbacks) => place.getMoodList(callbacks))
  useDidMount(() => {
    dispatch(ownExperience.setLoadingExperience())
    languages.load()
    moods.load()
    if (isStored) opened.load()
  })

  const type = chosen.type || editor.type_experience
  const { dataBooking, dataPrice, dataTnc, selectedMood, valueDuration, duration } = editor
  const sheets = { duration, language: editor.language, ...unsaved }
  const isDraft = !editor.status || /^draf/i.test(editor.status)
  const recordOf = (status: 'Draft' | 'In Progress') =>
    experienceRecord(editor, { ...chosen, experienceId: isEdit ? experienceId : undefined }, status)

  return {
    ...{ editor, change, type, errorDuration, isSaving, sheets },
    /** Nothing may be written into an experience that has not arrived. */
    opening: isStored ? opened : undefined,
    dataLanguage: languages.data ?? [],
    listMood: moods.data?.mood ?? [],
    canSaveDraft: isDraft,
    isComplete: isComplete(editor, type),

    moveDuration: (value: Duration) => setUnsaved({ ...unsaved, duration: value }),
    saveDuration(value: Duration) {
      change({ duration: value, valueDuration: durationText(value) })
      setErrorDuration(false)
    },
    toggleLanguage(entry: ExperienceLanguage) {
      const { language } = sheets
      const others = language.filter(({ language_id }) => language_id !== entry.language_id)
      setUnsaved({ ...unsaved, language: others.length < language.length ? others : [...language, entry] })
    },
    saveLanguage: (language: ExperienceLanguage[]) =>
      change({ language, valueLanguage: language.map(({ name }) => name).join(', ') }),
    toggleMood(mood: number) {
      const others = selectedMood.filter((each) => each !== mood)
      change({ selectedMood: others.length < selectedMood.length ? others : [...selectedMood, mood] })
    },

    setSlots: () =>
      service.push(name.BOOKING_SLOT_EXPERIENCE, {
        duration: { value: duration[0], label: valueDuration },
        screen: 'wysiwyg',
        mayHaveGuests: !isDraft,
        ...(dataBooking.listOpenDays?.length && { data: dataBooking as BookingSlotSetup }),
        cb: (booking: BookingSlotSetup) =>
          setEditor((now) => ({ ...now, dataBooking: priced(booking, now.dataPrice) })),
      }),
    setPrice: () =>
      service.push(name.PRICE_EXPERIENCE, {
        ...(editor.fillPrice && { data: dataPrice as PriceSetup }),
        hasSlotPrices: [
          stored?.set_price_per_slot_individu,
          stored?.set_price_per_slot_group,
          stored?.set_price_per_slot_private_group,
        ].some(isOn),
        cb: (price: PriceSetup) =>
          setEditor((now) => ({
            ...now,
            dataPrice: price,
            fillPrice: true,
            dataBooking: priced(now.dataBooking, price),
          })),
      }),
    setTerms: () =>
      service.push(name.TNC_EXPERIENCE, {
        ...(editor.fillDataTnC && { data: dataTnc as TermsSetup }),
        cb: (terms: TermsSetup) => change({ dataTnc: terms, fillDataTnC: true }),
      }),

    onNext() {
      const more = isEdit ? ({ screen: 'edit', status: 'In Progress' } as const) : {}
      service.push(name.SUMMARY_EXPERIENCE, {
        data: recordOf('In Progress'),
        location: editor.location,
        ...more,
      })
    },
    /** Tells whether anything was sent. */
    _onSaveDraft() {
      if (!valueDuration) {
        setErrorDuration(true)
        return false
      }
      const send = isEdit ? ownExperience.editExperience : ownExperience.addExperience
      // What is written meanwhile would be lost, and who leaves would save a second draft later.
      dispatch(send({ data: recordOf('Draft'), status: 'Draft', ...blockingUpload() }))
      return true
    },
  }
}
