import { useState } from 'react'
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
import { cancellableUpload } from '@/widgets/media/useUpload'
import { isComplete } from '../editor/complete'
import { type Duration, hoursText } from '../editor/DurationExperienceSheet'
import { ownExperience } from '../experience/actions'
import {
  type EditorState,
  emptyEditor,
  experienceRecord,
  openedExperience,
  type ThemeChoice,
} from '../experience/editor'
import type { ExperienceLanguage, OwnExperienceDetail } from '../experience/records'
import type { BookingSlotSetup, PriceSetup, TermsSetup } from '../experience/setup'

interface EditorParams extends ThemeChoice {
  /** Set for an experience that exists already. */
  screen?: 'edit'
  experienceId?: number
  data?: object
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.WYSIWYG_EXPERIENCE]: EditorParams
    [name.DETAIL_EXPERIENCE]: EditorParams
  }
}

export type EditorRoute = ScreenProps<typeof name.DETAIL_EXPERIENCE>['route']

/** The slots show the price of one adult ticket. */
const priced = (booking: Partial<BookingSlotSetup>, { reguler_price_adult }: Partial<PriceSetup>) => {
  const price = digitsOf(reguler_price_adult)
  if (!price) return booking
  const listOpenDays = booking.listOpenDays?.map((day) => ({
    ...day,
    slot: day.slot.map((slot) => ({ ...slot, price })),
  }))
  return { ...booking, listOpenDays }
}

const durationText = ([hours]: Duration) =>
  hours === 0.5 ? '30 min' : translator.count(hoursText(hours), 'label_hour')

/** An experience while the business writes or edits it. */
export function useEditor({ params = {} }: EditorRoute) {
  const { screen, experienceId, data: _, ...chosen } = params
  const isEdit = screen === 'edit'
  const dispatch = useDispatch()
  const [editor, setEditor] = useState<EditorState>(emptyEditor)
  const [errorDuration, setErrorDuration] = useState(false)
  // What is chosen in the sheets for duration and language; "Save" there puts it into the experience.
  const [unsaved, setUnsaved] = useState<Partial<Pick<EditorState, 'duration' | 'language'>>>({})
  const change = (fields: Partial<EditorState>) => setEditor((now) => ({ ...now, ...fields }))
  const isSaving = useSelector(selectors.isLoadingExperience)

  const opened = useAnswer<OwnExperienceDetail>(
    (callbacks) => ownExperience.getExperience({ data: { experience_id: experienceId! }, ...callbacks }),
    ({ data }) => data && setEditor(openedExperience(data.experience)),
  )
  const languages = useAnswer<ExperienceLanguage[]>((callbacks) => ownExperience.getLanguage(callbacks))
  const moods = useAnswer<MoodList>((callbacks) => place.getMoodList(callbacks))
  useDidMount(() => {
    dispatch(ownExperience.setLoadingExperience())
    languages.load()
    moods.load()
    if (isEdit) opened.load()
  })

  const type = chosen.type || editor.type_experience
  const { dataBooking, dataPrice, dataTnc, selectedMood, valueDuration, duration } = editor
  const sheets = { duration, language: editor.language, ...unsaved }
  const recordOf = (status: 'Draft' | 'In Progress') =>
    experienceRecord(editor, { ...chosen, experienceId: isEdit ? experienceId : undefined }, status)

  return {
    ...{ editor, change, type, errorDuration, isSaving, sheets },
    /** The fields of an existing experience are shown once it has loaded, since it fills them. */
    opening: isEdit ? opened : undefined,
    dataLanguage: languages.data ?? [],
    listMood: moods.data?.mood ?? [],
    canSaveDraft: !editor.status || /^draf/i.test(editor.status),
    canGoOn: isComplete(editor, type),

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
        ...(dataBooking.listOpenDays?.length && { data: dataBooking as BookingSlotSetup }),
        cb: (booking: BookingSlotSetup) =>
          setEditor((now) => ({ ...now, dataBooking: priced(booking, now.dataPrice) })),
      }),
    setPrice: () =>
      service.push(name.PRICE_EXPERIENCE, {
        ...(editor.fillPrice && { data: dataPrice as PriceSetup }),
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
    /** Returns whether the draft was sent. */
    _onSaveDraft() {
      if (!valueDuration) {
        setErrorDuration(true)
        return false
      }
      const send = isEdit ? ownExperience.editExperience : ownExperience.addExperience
      dispatch(send({ data: recordOf('Draft'), status: 'Draft', ...cancellableUpload() }))
      return true
    },
  }
}
