import { View } from 'react-native'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

interface Participant {
  participant_name: string
  participant_id: string
  participant_type: string
}

/** The guests of a booking by name. No screen shows it yet. */
export function ParticipantDetailCell({ participantList = [] }: { participantList?: Participant[] }) {
  const { tCA, fromServer } = translator
  return (
    <View style={tw`gap-3`}>
      <Typography type="Body-Semibold" role="heading">
        {tCA('participant_detail')}
      </Typography>
      {participantList.map(({ participant_name, participant_id, participant_type }, i) => (
        <View key={participant_id} style={tw`flex-row items-start gap-2`}>
          <Typography type="Small-Regular">{`${i + 1}.`}</Typography>
          <View style={tw`flex-1`}>
            <Typography type="Small-Semibold">{participant_name}</Typography>
            <Typography type="xSmall-Regular" color="black40">
              {`${tCA('identity_no')} : ${participant_id}`}
            </Typography>
          </View>
          <Typography type="xSmall-Regular" containerStyle="rounded-2 bg-black10 px-2 py-1">
            {fromServer(participant_type)}
          </Typography>
        </View>
      ))}
    </View>
  )
}
