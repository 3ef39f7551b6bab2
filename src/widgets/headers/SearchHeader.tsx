import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IcArrowLeft, IcSearchLogo } from '@/asset/icons/actions'
import { type TextKey, translator } from '@/i18n'
import { colors, tw } from '@/theme'
import { Glyph } from '../base/Glyph'
import { useAppEvent } from '../events'
import { DefaultTextInput } from '../inputs/DefaultTextInput'
import type { Field } from '../inputs/fields'
import { BackButton } from './BackButton'
import { type HeaderProps, HeaderRow } from './HeaderRow'

type Search = (query: { keyword: string }) => void

/** The route parameters through which the header and its screen exchange data. */
export interface SearchParams {
  getSearch?: Search
  getAddress?: Search
  onFocus?(): void
  onBlur?(): void
  /** Puts the cursor into the field when it becomes true. */
  initFocus?: boolean
  /** The last search, shown while the field is empty. */
  keyword?: string
  /** Called with what was chosen on the filter screen. */
  cbFilter?(result: unknown): void
}

export interface SearchHeaderProps extends HeaderProps<SearchParams> {
  placeholder?: TextKey
  /** The parameter that is called with the text. */
  submits?: 'getSearch' | 'getAddress'
  /** Shows the logo in the field, and no button to clear it. */
  withLogo?: boolean
  button?: ReactNode
}

export function SearchHeader({ route, placeholder, submits = 'getSearch', ...props }: SearchHeaderProps) {
  const { params = {} } = route
  const { t } = translator
  const [value, setValue] = useState('')
  const field = useRef<Field>(null)
  const search = (keyword: string) => {
    params[submits]?.({ keyword })
    setValue(keyword)
  }

  useAppEvent('SET_SEARCH_HEADER_VALUE', setValue)
  useEffect(() => {
    if (!params.initFocus) return
    field.current?.textInputSetFocus?.()
    params.onFocus?.()
  }, [params.initFocus])

  const clearIcon = {
    source: <Glyph name="ios-close-outline" size={25} color={colors.gray2} />,
    label: t('delete'),
    onPress: () => search(''),
  }
  return (
    <HeaderRow style={tw`py-1.5`}>
      <BackButton icon={props.withLogo ? <IcArrowLeft /> : <Glyph name="md-arrow-back" />} />
      <View style={tw`flex-1`}>
        <DefaultTextInput
          ref={field}
          onFocus={params.onFocus}
          boxProps={{ style: styles.box }}
          iconLeftProps={props.withLogo ? { source: <IcSearchLogo />, style: tw`mr-2` } : undefined}
          iconRightProps={props.withLogo ? undefined : clearIcon}
          textInputProps={{
            value,
            placeholder: placeholder ? t(placeholder) : params.keyword || t('placeholder_search'),
            returnKeyType: 'search',
            onChangeText: setValue,
            onSubmitEditing: ({ nativeEvent }) => search(nativeEvent.text),
            didBlur: params.onBlur,
          }}
        />
      </View>
      {props.button}
    </HeaderRow>
  )
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, borderRadius: 16, borderColor: colors.black20 },
})
