import { useState } from 'react'
import { useFilledIn } from '../inputs/filledIn'

export interface ChoiceProps {
  /** If given, this shows, whatever was tapped. */
  value?: boolean | number
  initialValue?: boolean
  onChange?(isOn: boolean): void
}

/**
 * Returns whether the choice is on, and the function that switches it. Without a `value` it keeps the state
 * itself.
 */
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
