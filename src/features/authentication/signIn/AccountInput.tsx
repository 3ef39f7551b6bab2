import type { ComponentProps } from 'react'
import { translator } from '@/i18n'
import { DefaultTextInput } from '@/widgets/inputs/DefaultTextInput'

/** Takes an email address, a phone number or a username: the server finds the account by any of them. */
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
