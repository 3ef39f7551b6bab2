import { type Ref, useImperativeHandle, useState } from 'react'
import { translator } from '@/i18n'
import { DatePicker } from '@/platform/datePicker'
import { CloseOnNavigation } from './CloseOnNavigation'
import { globalOverlay } from './globalOverlay'
import { Layer } from './Layer'

interface Options {
  mode?: 'date' | 'time' | 'datetime'
  /** The date that the picker shows first. */
  date?: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Allows dates of earlier years. Without it, choosing one gives the present moment. */
  withPast?: boolean
  onConfirm?(date: Date): void
  /** Called when Android's own dialog is closed without a choice. */
  onDismiss?(): void
}

interface Handle {
  /** Without options, those of the last opening apply again. */
  open(options?: Options): void
}

/** Moves a date into the allowed range: the systems' pickers would open outside it. */
function within({ minimumDate, maximumDate }: Options, date: Date) {
  if (minimumDate && date < minimumDate) return minimumDate
  return maximumDate && date > maximumDate ? maximumDate : date
}

/** The one date picker of the app. */
export const ModalDatePickerRef = globalOverlay<Handle>(['open'], ({ ref }: { ref: Ref<Handle> }) => {
  const [options, setOptions] = useState<Options>({})
  const [start, setStart] = useState<Date>()
  useImperativeHandle(ref, () => ({
    open(next = options) {
      setOptions(next)
      setStart(within(next, next.date ?? new Date()))
    },
  }))
  const hide = () => setStart(undefined)
  if (!start) return null
  const { mode = 'datetime', minimumDate, maximumDate, withPast, onConfirm, onDismiss } = options
  return (
    <Layer
      kind="picker"
      label={translator.t(mode === 'time' ? 'label_choose_time' : 'label_choose_date')}
      onBack={hide}
    >
      <CloseOnNavigation onLeave={hide} />
      <DatePicker
        mode={mode}
        value={start}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onCancel={hide}
        onDismiss={() => {
          hide()
          onDismiss?.()
        }}
        onConfirm={(chosen) => {
          const now = new Date()
          const date = !withPast && chosen.getFullYear() < now.getFullYear() ? now : chosen
          onConfirm?.(within(options, date))
          hide()
        }}
      />
    </Layer>
  )
})
