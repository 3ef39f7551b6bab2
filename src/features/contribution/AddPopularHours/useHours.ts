import { useState } from 'react'
import type { PlaceDayHours } from '../records'
import { type HoursForm, withHours } from './hours'

/** The hours of a week. `form` is set while people change the hours of some days. */
export function useHours(known: PlaceDayHours[] = []) {
  const [hours, setHours] = useState(known)
  const [form, setForm] = useState<HoursForm>()
  return {
    ...{ hours, form, setForm },
    save() {
      if (form) setHours(withHours(hours, form))
      setForm(undefined)
    },
  }
}
