import type { ReactNode, Ref } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { getTwStyle } from '@/theme'
import { groupLabel } from '../base/groupLabel'
import { Typography } from '../text/Typography'
import { ErrorInputNew } from './ErrorInput'
import { type Field, useField } from './fields'
import { SetFocusInput } from './SetFocusInput'

interface Props {
  ref?: Ref<Field>
  refKey?: string
  label?: string
  errorProps?: string[]
  containerStyle?: string | StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A part of a form that is no text field, for example pictures or a choice: its label, its content, and the
 * form's messages.
 */
export function FormRow({ ref, refKey, label, errorProps, containerStyle, children }: Props) {
  const { input } = useField({ ref, refKey, isChoice: true })
  return (
    <View {...groupLabel(label)} style={getTwStyle<ViewStyle>(containerStyle)}>
      {!!label && (
        <Typography type="Small-Semibold" containerStyle="mb-2">
          {label}
        </Typography>
      )}
      <SetFocusInput refKey={refKey} refSet={input} label={label} />
      {children}
      <ErrorInputNew error={errorProps} />
    </View>
  )
}
