import type { ComponentProps } from 'react'
import { translator } from '@/i18n'
import { DefaultTextInput } from '@/widgets/inputs/DefaultTextInput'

/** Says whose account it is, by any name that the server knows it by. */
export function AccountInput(props: ComponentProps<typeof DefaultTextInput>) {
  const label = translator.tCA('login_placeholder')
  return (
    <DefaultTextInput
      {...props}
      required
      lowercase
      label={label}
      textInputProps={{ placeholder: label, autoCapitalize: 'none', autoComplete: 'username' }}
    />
  )
}
