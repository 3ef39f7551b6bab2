import { hasError, type Reply } from '@/api/reply'
import { IcChatCS } from '@/asset/icons/menus'
import { ImgSedihNoBg } from '@/asset/images'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'

/** Tells users whose account is suspended that support can reactivate it. False for any other refusal. */
export function tellSuspended(reply: Reply) {
  if (!hasError(reply, 'request_delete')) return false
  const { t } = translator
  SheetInfo.open({
    title: t('suspend_title'),
    description: t('suspend_description'),
    image: ImgSedihNoBg,
    buttonPrimary: {
      label: t('contact_kelvaro_cs'),
      leftIcon: <IcChatCS />,
      onPress({ close }) {
        close()
        service.navigate(name.USER_CONTACT_US)
      },
    },
    buttonSecondary: { label: t('cancel2'), onPress: ({ close }) => close() },
  })
  return true
}
