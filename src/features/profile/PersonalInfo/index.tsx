import { Keyboard, View } from 'react-native'
import { IcInfoOctagon } from '@/asset/icons/states'
import { translator } from '@/i18n'
import type { name } from '@/navigation/name'
import { tw } from '@/theme'
import { DefaultTextInput } from '@/widgets/inputs/DefaultTextInput'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PhoneInput } from '@/widgets/inputs/PhoneInput'
import { ConfirmationChangeProfileSheet } from '@/widgets/sheets/ConfirmationChangeProfileSheet'
import { ProfileChangedSheet } from '@/widgets/sheets/ProfileChangedSheet'
import { Typography } from '@/widgets/text/Typography'
import { KnownProfile } from '../user/KnownProfile'
import { ProfilePictureInput } from './ProfilePictureInput'
import { usePersonalInfo } from './usePersonalInfo'

declare module '@/navigation/name' {
  interface RouteParams {
    [name.PERSONAL_INFO]: { from: 'profile' | 'withdraw' | 'booking' }
  }
}

export default function PersonalInfo() {
  return (
    <KnownProfile>
      <Form />
    </KnownProfile>
  )
}

function Form() {
  const { field, isBusy, hasPhone, mustVerify, changeSheet, successSheet, ...on } = usePersonalInfo()
  const { t, tCA } = translator
  return (
    <FormScreen
      scrollViewStyle={tw`gap-5 py-5`}
      button={{ text: tCA('save'), isLoading: isBusy, onPress: on.save }}
    >
      <ProfilePictureInput onChanged={on.changedPicture} />
      <DefaultTextInput
        {...field('name')}
        required
        alphabet
        maxLength={30}
        label={tCA('name')}
        textInputProps={{ autoComplete: 'name' }}
      />
      <DefaultTextInput
        {...field('username')}
        required
        lowercase
        maxLength={25}
        label={t('username')}
        textInputProps={{ autoCapitalize: 'none', autoComplete: 'username' }}
      />
      <PhoneInput
        {...field('phone_number')}
        label={tCA('phone_number')}
        textInputProps={{ editable: !hasPhone }}
        iconRightProps={
          hasPhone
            ? {
                source: (
                  <Typography type="Small-Semibold" color="blue50">
                    {tCA('edit')}
                  </Typography>
                ),
                onPress() {
                  Keyboard.dismiss()
                  changeSheet.current?._onOpen()
                },
              }
            : undefined
        }
      />
      <View>
        {mustVerify && (
          <View style={tw`absolute right-0 top-0 z-10 flex-row items-center gap-1`}>
            <IcInfoOctagon width={16} height={16} />
            <Typography type="xSmall-Regular" style="underline" onPress={on.verifyEmail}>
              {t('email_verification')}
            </Typography>
          </View>
        )}
        <DefaultTextInput
          {...field('email')}
          label={t('email')}
          title={tCA('emailTitle')}
          textInputProps={{ placeholder: t('example_email'), keyboardType: 'email-address' }}
        />
      </View>
      <DefaultTextInput
        {...field('instagram')}
        label={t('instagram')}
        textInputProps={{ placeholder: t('example_instagram'), autoCapitalize: 'none' }}
      />
      <DefaultTextInput
        {...field('facebook')}
        label={t('facebook')}
        textInputProps={{ placeholder: t('example_facebook'), onSubmitEditing: on.save }}
      />
      <ConfirmationChangeProfileSheet
        ref={changeSheet}
        onPressYes={on.changePhone}
        onPressNo={() => changeSheet.current?._onClose()}
      />
      <ProfileChangedSheet
        ref={successSheet}
        desc={on.hasUnsaved ? t('only_picture_saved') : undefined}
        closeFnc={on.leave}
      />
    </FormScreen>
  )
}
