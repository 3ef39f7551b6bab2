import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { authentication } from '@/features/authentication/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { selectors } from '@/state/selectors'
import { Button } from '@/widgets/buttons/Button'
import { CloseOnNavigation } from '@/widgets/overlays/CloseOnNavigation'
import { Sheet, type SheetHandle } from '@/widgets/sheets/Sheet'
import { Typography } from '@/widgets/text/Typography'

/** Asks guests to sign in. Any feature opens this prompt by setting `modalVisible`. */
export function ModalOther() {
  const dispatch = useDispatch()
  const sheet = useRef<SheetHandle>(null)
  const isAsked = useSelector(selectors.modalVisible)
  useEffect(() => {
    if (isAsked) sheet.current?._onOpen()
  }, [isAsked])
  return (
    <WelcomeNotLoginSheet
      ref={sheet}
      closeFnc={() => dispatch(authentication.set({ modalVisible: false }))}
    />
  )
}

interface Props {
  ref: React.Ref<SheetHandle>
  closeFnc: () => void
}

export function WelcomeNotLoginSheet({ ref, closeFnc }: Props) {
  const { t, tCA } = translator
  return (
    <Sheet ref={ref} closeFnc={closeFnc} withCloseButton handle="none" margin={40} label={t('oops')}>
      {(_, close) => {
        const leave = (go: () => void) => () => {
          close()
          go()
        }
        return (
          <View style={{ gap: 16 }}>
            <CloseOnNavigation onLeave={close} />
            <Typography type="Heading3" role="heading" style="text-center">
              {t('oops')}
            </Typography>
            <Typography style="text-center">{t('registerOrLoginFirst')}</Typography>
            <View style={{ flexDirection: 'row', gap: 12, marginTop: 8 }}>
              <Button
                onlyBorder
                text={tCA('sign_in')}
                style={{ flex: 1 }}
                onPress={leave(() => service.push(name.LOGIN))}
              />
              <Button
                text={tCA('register')}
                style={{ flex: 1 }}
                onPress={leave(() => service.navigate(name.REGISTER_STEP_1, { from: 'register' }))}
              />
            </View>
          </View>
        )
      }}
    </Sheet>
  )
}
