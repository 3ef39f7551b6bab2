import { useDispatch } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { service } from '@/navigation/service'
import { FormScreen } from '@/widgets/inputs/FormScreen'
import { PasswordInput } from '@/widgets/inputs/PasswordInput'
import { useForm } from '@/widgets/inputs/useForm'
import { Typography } from '@/widgets/text/Typography'
import { booking } from '../order/actions'

interface PasswordParams {
  /** Called after a correct password. */
  callback?(): void
}

declare module '@/navigation/name' {
  interface RouteParams {
    [name.STEP_VALIDATION_PASSWORD]: PasswordParams
  }
}

/** Asks the signed-in user for the password again before a sensitive step. No screen opens it yet. */
export default function StepValidationPassword({ route }: ScreenProps<typeof name.STEP_VALIDATION_PASSWORD>) {
  const dispatch = useDispatch()
  const { field, submit, tell, sending, isBusy } = useForm({ password: '' })
  const { t, tCA } = translator

  const check = () =>
    submit(({ password }) =>
      dispatch(
        booking.confirmPasswordBooking({
          password,
          ...sending,
          cb(reply) {
            if (!isAccepted(reply)) return tell({ password: reply.error?.message || t('somethingWrong') })
            service.pop()
            route.params?.callback?.()
          },
        }),
      ),
    )

  return (
    <FormScreen button={{ text: tCA('continue'), isLoading: isBusy, onPress: check }}>
      <Typography type="Heading2" role="heading" containerStyle="mb-7">
        {t('enter_your_password')}
      </Typography>
      <PasswordInput
        {...field('password')}
        required
        title={tCA('password')}
        textInputProps={{
          placeholder: tCA('password'),
          autoComplete: 'current-password',
          onSubmitEditing: check,
        }}
      />
    </FormScreen>
  )
}
