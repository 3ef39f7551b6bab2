import type { Ref } from 'react'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { SheetTitle } from '@/widgets/sheets/SheetTitle'

interface Props {
  ref: Ref<SheetHandle>
  onContinue(): void
}

export function ConfirmationLogoutSheet({ ref, onContinue }: Props) {
  const { t, tCA } = translator
  const title = t('are_you_sure_want_to_logout')
  return (
    <Sheet ref={ref} label={title}>
      {(_, close) => (
        <>
          <SheetTitle containerStyle={tw`mt-2 mb-6`}>{title}</SheetTitle>
          <Button
            text={tCA('yes_sure')}
            onPress={() => {
              close()
              onContinue()
            }}
          />
          <ButtonNew mode="link" containerStyle="mt-2" onPress={close}>
            {tCA('no_cancel')}
          </ButtonNew>
        </>
      )}
    </Sheet>
  )
}
