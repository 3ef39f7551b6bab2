/** The characters of a one-time code by the positions of their boxes. */
type Digits = Record<0 | 1 | 2 | 3, string>
export type Position = keyof Digits

export interface Code {
  digits: Digits
  /** The code was pasted as a whole, and not changed since. */
  isWhole: boolean
}

export const positions = [0, 1, 2, 3] as const
export const emptyCode: Code = { digits: { 0: '', 1: '', 2: '', 3: '' }, isWhole: false }

const put = (digits: Digits, position: Position, digit: string): Code => ({
  digits: { ...digits, [position]: digit },
  isWhole: false,
})

/** The code after the text of a box has changed; nothing when the change is refused. */
export function typed({ digits }: Code, position: Position, raw: string): Code | undefined {
  // A pasted code may contain spaces. `raw` also has the digit that was in the box before.
  const copied = raw.replace(/\s/g, '')
  const old = copied.length === 5 && digits[position]
  const text = old ? (copied.startsWith(old) ? copied.slice(1) : copied.slice(0, 4)) : copied
  const [a = '', b = '', c = '', d = ''] = text
  if (text.length === 4) return { digits: { 0: a, 1: b, 2: c, 3: d }, isWhole: true }
  if (text.length > 2 || !text) return position === 0 ? emptyCode : undefined
  if (text.length === 1) return put(digits, position, a)
  // The new digit is the first one if the cursor was before the old digit.
  return position === 3 ? undefined : put(digits, position, b === digits[position] ? a : b)
}

/** The code after Backspace in a box; the focus then goes one box to the left. */
export function erased({ digits, isWhole }: Code, position: Position): Code {
  if (position === 0) return digits[0] ? emptyCode : { digits, isWhole: false }
  const before = (position - 1) as Position
  const kept = isWhole ? digits : { ...digits, [position]: '' }
  return { digits: digits[position] ? kept : { ...kept, [before]: '' }, isWhole: false }
}

export const firstEmpty = ({ digits }: Code) => positions.find((position) => !digits[position])
