import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

/** The two steps of a review; reached ones are blue. In step 2 the heading below has its own margin. */
export const StepMarker = ({ step }: { step: 1 | 2 }) => (
  <View
    accessible
    accessibilityLabel={`${step}/2`}
    style={[tw`flex-row items-center self-center`, step === 1 && tw`mb-5`]}
  >
    {[1, 2].map((each) => {
      const background = each <= step ? tw`bg-blue50` : tw`bg-black20`
      return (
        <View key={each} style={tw`flex-row items-center`}>
          {each > 1 && <View style={[tw`h-0.5 w-16`, background]} />}
          <View style={[tw`h-7 w-7 items-center justify-center rounded-full`, background]}>
            <Typography type="Small-Semibold" color={each <= step ? 'white' : 'black50'}>
              {each}
            </Typography>
          </View>
        </View>
      )
    })}
  </View>
)
