import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { isAccepted } from '@/api/reply'
import { useForm } from '@/widgets/inputs/useForm'
import { businessAccount } from '../account/actions'
import { useGoogleAccount } from '../google/useGoogleAccount'
import type { Merchant } from '../records'

export interface Owner extends Pick<Merchant, 'name' | 'email' | 'phone_number' | 'id_card'> {
  refresh_token?: string
}

/** The form of a business's owner. The e-mail address is typed or taken from a Google account. */
export function useOwnerForm(initial: Owner, onSaved: () => void, isConnected = false) {
  const dispatch = useDispatch()
  const { form, field, setForm, submit, refuse, isBusy, sending } = useForm(initial)
  const [chosenName, setChosenName] = useState<string>()
  const { connect, isConnecting } = useGoogleAccount(({ profile, tokens }) => {
    if (profile) setForm('email', profile.email)
    setForm('refresh_token', tokens?.refresh_token)
    setChosenName(profile?.name || form.name)
  })
  const { name, email, phone_number, id_card } = form
  // `isConnected` may become true after the form has opened, so the name is not kept in the state.
  const googleName = chosenName ?? (isConnected ? initial.name : undefined)
  const isComplete = !!name && !!email && !!phone_number && id_card.length === 16

  const save = () =>
    isComplete &&
    submit((owner) =>
      dispatch(
        businessAccount.createMerchant({
          ...owner,
          ...sending,
          cb: (reply) => (isAccepted(reply) ? onSaved() : refuse(reply)),
        }),
      ),
    )

  return { form, field, googleName, connect, isConnecting, isComplete, isBusy, sending, refuse, save }
}

export type OwnerForm = ReturnType<typeof useOwnerForm>
