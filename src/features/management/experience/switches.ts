import type { Switch } from './records'

export const isOn = (value: Switch | undefined) => value === true || Number(value) > 0
