import type { Ref } from 'react'
import { translator } from '@/i18n'
import { colors, fonts, tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ButtonNew } from '../buttons/ButtonNew'
import { Sheet, type SheetHandle } from './Sheet'
import { SheetTitle } from './SheetTitle'

interface Props {
  ref?: Ref<SheetHandle>
  onPressYes?(): void
  onPressNo?(): void
}

const heading = { fontFamily: fonts.libreFranklinBold, fontSize: 18, lineHeight: 24, color: colors.fullBlack }

/** Asks whether the phone number should really change. The buttons don't close the sheet: the screen does. */
export function ConfirmationChangeProfileSheet({ ref, onPressYes, onPressNo }: Props) {
  const { t } = translator
  const title = t('you_sure_want_to_change_phonenumber')
  return (
    <Sheet ref={ref} handle="wide" handleColor="lightBlueGrey" margin={56} label={title}>
      <SheetTitle style={heading} containerStyle={tw`mt-2 mb-6`}>
        {title}
      </SheetTitle>
      <Button text={t('yes_sure')} onPress={() => onPressYes?.()} />
      <ButtonNew mode="link" containerStyle="mt-2" onPress={onPressNo}>
        {t('no_cancel')}
      </ButtonNew>
    </Sheet>
  )
}
