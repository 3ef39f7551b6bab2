import { type Ref, useEffect, useState } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { IcSearch } from '@/asset/icons/actions'
import { translator } from '@/i18n'
import { selectors } from '@/state/selectors'
import { useLoadState } from '@/state/useLoadState'
import { tw } from '@/theme'
import { Grey, Shimmer } from '@/widgets/base/Shimmer'
import { Button } from '@/widgets/buttons/Button'
import { ChoiceRow } from '@/widgets/cells/ChoiceRow'
import { Loaded } from '@/widgets/empty/Loaded'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetList } from '@/widgets/sheets/SheetList'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'
import { businessAccount } from '../account/actions'
import type { Bank } from '../records'

interface Props {
  ref: Ref<SheetHandle>
  chosen?: Bank
  onChoose(bank: Bank): void
}

/** A list to choose a bank from, with a search by name. */
export function BankSheet({ ref, chosen, onChoose }: Props) {
  const dispatch = useDispatch()
  const banks = useSelector(selectors.listBank)
  const load = () => dispatch(businessAccount.bankList())
  const loading = useLoadState((root) => root.business_account.statusBankList, load)
  const [term, setTerm] = useState('')
  const { t } = translator
  const found = banks.filter(({ bank_name = '' }) => bank_name.toLowerCase().includes(term.toLowerCase()))

  useEffect(() => {
    load()
  }, [])

  return (
    <Sheet ref={ref} height={497} isList closeOnBack={false} label={t('destination_bank')}>
      {(_, close) => {
        const done = () => {
          close()
          setTerm('')
        }
        return (
          <>
            <CloseButton onPress={done} />
            <SheetTitle containerStyle={tw`mb-4`}>{t('destination_bank')}</SheetTitle>
            <InputTextNew<string>
              value={term}
              onChangeText={setTerm}
              placeholder={t('search_bank_name')}
              returnKeyType="search"
              leftIcon={() => (
                <View style={tw`mr-2`}>
                  <IcSearch />
                </View>
              )}
            />
            <SheetList
              data={found}
              keyExtractor={({ bank_id }) => String(bank_id)}
              extraData={chosen}
              keyboardShouldPersistTaps="handled"
              style={tw`mt-2`}
              ListEmptyComponent={
                banks.length ? undefined : <Loaded of={loading} placeholder={<Placeholder />} />
              }
              renderItem={({ item }) => (
                <ChoiceRow
                  role="radio"
                  label={item.bank_name}
                  active={item.bank_id === chosen?.bank_id}
                  onPress={() => onChoose(item)}
                />
              )}
            />
            <Button text={t('choose')} marginTop={12} onPress={done} />
          </>
        )
      }}
    </Sheet>
  )
}

const Placeholder = () => (
  <Shimmer style="gap-5 pt-4">
    {['w-3/4', 'w-1/2', 'w-2/3', 'w-1/2'].map((width, i) => (
      <Grey key={i} style={`h-5 rounded-1 ${width}`} />
    ))}
  </Shimmer>
)
