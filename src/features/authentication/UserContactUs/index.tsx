import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ImgSuccessReviewBox } from '../../../asset/images'
import { translator } from '../../../i18n'
import { reset, service } from '../../../navigation/service'
import { tw } from '../../../theme'
import { useForm } from '../../../utilities/hooks'
import {
  ButtonNew,
  ContainerScrollViewWrap,
  InputTextNew,
  Loading,
  SheetInfo,
  Typography,
} from '../../../widgets'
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

/** Asks support to bring a suspended account back. */
export default function UserContactUs() {
  const dispatch = useDispatch()
  const { form, setForm } = useForm({ email: '', description: '' })
  const { t } = translator
  const send = () =>
    dispatch(
      authentication.userCreateContactUs({
        data: form,
        onStart: Loading.show,
        onDone: Loading.hide,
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
      <Typography type="Small-Semibold">{t('emailTitle')}</Typography>
      <InputTextNew
        id="email"
        value={form.email}
        onChangeUseForm={setForm}
        keyboardType="email-address"
        borderRadius={99}
        placeholder={t('email')}
        containerStyle="mt-2"
      />
      <Typography type="Small-Semibold" containerStyle="mt-6">
        {t('description')}
      </Typography>
      <InputTextNew
        id="description"
        value={form.description}
        onChangeUseForm={setForm}
        multiline
        withMaximize
        minHeight={166}
        borderRadius={16}
        placeholder={t('write_reason_for_account_reactivation')}
        containerStyle="mt-2"
      />
    </ContainerScrollViewWrap>
  )
}
