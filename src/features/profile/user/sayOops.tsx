import { IcInfo } from '@/asset/icons/states'
import { translator } from '@/i18n'
import { colors } from '@/theme'
import { Toast } from '@/widgets/overlays/Toast'

export const sayOops = () =>
  Toast.show({
    type: 'default',
    props: {
      type: 'error',
      text: translator.tCA('oops_error_try_again'),
      icon: <IcInfo stroke={colors.white} />,
    },
  })
