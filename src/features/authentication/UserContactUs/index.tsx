import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgSuccessReviewBox } from '@/asset/images'
import { translator } from '@/i18n'
import { reset, service } from '@/navigation/service'
import { tw } from '@/theme'
import { ButtonNew } from '@/widgets/buttons/ButtonNew'
import { ContainerScrollViewWrap } from '@/widgets/containers/ContainerScrollViewWrap'
import { InputTextNew } from '@/widgets/inputs/InputTextNew'
import { useForm } from '@/widgets/inputs/useForm'
import { SheetInfo } from '@/widgets/sheets/SheetInfo'
import { authentication } from '../actions'

const toTabs = () => service.dispatch(reset())

function showSent() {
  SheetInfo.open({
    title: translator.t('report_submit_successfully'),
    image: ImgSuccessReviewBox,
    buttonPrimary: { label: translator.t('back_to_home'), onPress: ({ close }) => close() },
    onClose: toTabs,
  })
}

/** Asks support to reactivate a suspended account. */
export default function UserContactUs() {
  const dispatch = useDispatch()
  const { form, field } = useForm({ email: '', description: '' })
  const { t } = translator
  // An email address that looks wrong shows a message, but can be sent: support may still recognise it.
  const send = () =>
    dispatch(
      authentication.userCreateContactUs({
        data: form,
        cb: showSent,
      }),
    )
  return (
    <ContainerScrollViewWrap
      ListFooterComponent={
        <View style={tw`bg-white border-t border-t-black20 p-4`}>
          <ButtonNew disabled={!form.email || !form.description} onPress={send}>
            {t('send')}
          </ButtonNew>
        </View>
      }
    >
      <InputTextNew
        {...field('email')}
        label={t('emailTitle')}
        keyboardType="email-address"
        borderRadius={99}
        placeholder={t('email')}
      />
      <InputTextNew
        {...field('description')}
        label={t('description')}
        multiline
        withMaximize
        minHeight={166}
        borderRadius={16}
        placeholder={t('write_reason_for_account_reactivation')}
        containerStyle="mt-6"
      />
    </ContainerScrollViewWrap>
  )
}
