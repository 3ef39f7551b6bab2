import { useState } from 'react'
import { IcPasswordHide, IcPasswordShow } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { DefaultTextInput, type DefaultTextInputProps } from './DefaultTextInput'

export function PasswordInput({ textInputProps, ...props }: DefaultTextInputProps) {
  const [isShown, setShown] = useState(false)
  const Eye = isShown ? IcPasswordHide : IcPasswordShow
  const { tCA } = translator
  return (
    <DefaultTextInput
      roles="password"
      {...props}
      textInputProps={{
        secureTextEntry: !isShown,
        placeholder: props.label,
        autoCapitalize: 'none',
        autoComplete: props.loginPage ? 'current-password' : 'new-password',
        ...textInputProps,
      }}
      iconRightProps={{
        source: <Eye />,
        style: { padding: 10, margin: -10 },
        label: `${tCA(isShown ? 'hide' : 'show')} ${tCA('password')}`,
        onPress: () => setShown(!isShown),
      }}
    />
  )
}
