import { useRef } from 'react'
import { View } from 'react-native'
import { translator } from '../../../i18n'
import { tw } from '../../../theme'
import { FormRow, InputTextNew, SelectBoxNew, type SheetHandle, Typography } from '../../../widgets'
import { BankSheet } from './BankSheet'
import type { BankAccountForm } from './useBankAccountForm'

interface Props extends Pick<BankAccountForm, 'form' | 'field' | 'setForm' | 'save'> {
  /** Under the name of the holder. */
  hint?: string
}

export function BankAccountFields({ form, field, setForm, save, hint }: Props) {
  const sheet = useRef<SheetHandle>(null)
  const { t } = translator
  return (
    <>
      <View style={tw`gap-2`}>
        <InputTextNew<string>
          {...field('account_name')}
          label={t('account_holder_name')}
          placeholder={t('enter_account_holder_name')}
          autoCapitalize="words"
        />
        {hint && (
          <Typography type="xSmall-Regular" color="black40">
            {hint}
          </Typography>
        )}
      </View>
      <FormRow {...field('bank_id')} label={t('bank_name')}>
        <SelectBoxNew
          type="Small-Regular"
          value={form.bank_id?.bank_name}
          placeholder={t('choose_bank_name')}
          onPress={() => sheet.current?._onOpen()}
        />
      </FormRow>
      <InputTextNew<string>
        {...field('account_no')}
        label={t('account_number')}
        placeholder={t('enter_account_number')}
        keyboardType="numeric"
        onChangeTextFormatter={(typed) => typed.replace(/\D/g, '')}
        onSubmitEditing={save}
      />
      <BankSheet ref={sheet} chosen={form.bank_id} onChoose={(bank) => setForm('bank_id', bank)} />
    </>
  )
}
