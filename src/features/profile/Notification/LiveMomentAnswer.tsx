import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { liveMoment } from '@/features/contribution/livemoment/actions'
import { translator } from '@/i18n'
import { name } from '@/navigation/name'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'

interface Props {
  live_moment_id: number
  place_id: number
  onRejected(): void
}

/** Buttons to accept or reject another traveller's request for a live moment. */
export function LiveMomentAnswer({ live_moment_id, place_id, onRejected }: Props) {
  const dispatch = useDispatch()
  const { t } = translator
  const accept = () =>
    dispatch(
      liveMoment.acceptRequestLiveMoment({
        live_moment_id,
        cb: () => service.push(name.REQUEST_LIVE_MOMENT, { live_moment_id, place_id }),
      }),
    )
  const reject = () => dispatch(liveMoment.rejectRequestLiveMoment({ live_moment_id, cb: onRejected }))
  return (
    <View style={tw`ml-11 mt-3 flex-row gap-3`}>
      <Button text={t('accept')} style={small} onPress={accept} />
      <Button text={t('reject')} style={small} onlyBorder onPress={reject} />
    </View>
  )
}

const small = { flex: 1, paddingVertical: 10, paddingHorizontal: 12 }
