import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { liveMoment } from '@/features/contribution/livemoment/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { useSending } from '@/widgets/inputs/useSending'

interface Props {
  live_moment_id: number
  place_id: number
  status?: string
  onAnswered(): void
}

/** Somebody would like to see how a place is right now. */
export function LiveMomentAnswer({ live_moment_id, place_id, status, onAnswered }: Props) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { isBusy, sending } = useSending()
  const { t } = translator
  const openForm = () => service.push(name.REQUEST_LIVE_MOMENT, { live_moment_id, place_id })
  const accept = () =>
    dispatch(
      liveMoment.acceptRequestLiveMoment({
        live_moment_id,
        ...sending,
        cb() {
          onAnswered()
          if (navigation.isFocused()) openForm()
        },
      }),
    )
  const reject = () =>
    dispatch(liveMoment.rejectRequestLiveMoment({ live_moment_id, ...sending, cb: onAnswered }))
  // Who has accepted and gone back still owes it.
  if (status === 'accepted')
    return (
      <View style={tw`ml-11 mt-3 flex-row`}>
        <Button text={t('send_live_update')} style={small} onPress={openForm} />
      </View>
    )
  if (status !== '-') return null
  return (
    <View style={tw`ml-11 mt-3 flex-row gap-3`}>
      <Button text={t('accept')} disabled={isBusy} style={small} onPress={accept} />
      <Button text={t('reject')} disabled={isBusy} style={small} onlyBorder onPress={reject} />
    </View>
  )
}

const small = { flex: 1, paddingVertical: 10, paddingHorizontal: 12 }
