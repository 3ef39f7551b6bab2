import { useState } from 'react'
import { useFilledIn } from '../inputs/filledIn'

export interface ChoiceProps {
  /** Holds over what was tapped. */
  value?: boolean | number
  initialValue?: boolean
  onChange?(isOn: boolean): void
}

/** On or off: as the screen says, else as the user left it. */
export function useChoice({ value, initialValue = false, onChange }: ChoiceProps) {
  const [own, setOwn] = useState(initialValue)
  const isOn = typeof value === 'boolean' || typeof value === 'number' ? Boolean(value) : own
  const fillIn = useFilledIn()
  const toggle = () => {
    fillIn()
    setOwn(!isOn)
    onChange?.(!isOn)
  }
  return [isOn, toggle] as const
}
