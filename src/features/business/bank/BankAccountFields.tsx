import { useRef } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { tw } from '@/theme'
import { FormRow } from '@/widgets/inputs/FormRow'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { SelectBoxNew } from '@/widgets/inputs/SelectBoxNew'
import type { SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'
import { BankSheet } from './BankSheet'
import type { BankAccountForm } from './useBankAccountForm'

interface Props extends Pick<BankAccountForm, 'form' | 'field' | 'setForm' | 'save'> {
  /** Shown below the name of the account holder. */
  hint?: string
}

export function BankAccountFields({ form, field, setForm, save, hint }: Props) {
  const sheet = useRef<SheetHandle>(null)
  const banks = useSelector(selectors.listBank)
  // A single account may come from the server without the name of its bank.
  const bank = banks.find(({ bank_id }) => bank_id === form.bank_id?.bank_id) ?? form.bank_id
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
          value={bank?.bank_name}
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
      <BankSheet ref={sheet} chosen={form.bank_id} onChoose={(chosen) => setForm('bank_id', chosen)} />
    </>
  )
}
