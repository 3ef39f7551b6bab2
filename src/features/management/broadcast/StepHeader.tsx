import { Fragment } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Typography } from '@/widgets/text/Typography'

/** How far the form has got. */
export const StepHeader = ({ step }: { step: 1 | 2 }) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={`${step}/2`}
    style={tw`flex-row items-center justify-center gap-2 bg-white py-3`}
  >
    {[1, 2].map((number) => (
      <Fragment key={number}>
        {number > 1 && <View style={tw`h-px w-8 bg-black20`} />}
        <View
          style={[
            tw`h-8 w-8 items-center justify-center rounded-full`,
            number <= step ? tw`bg-blue20` : tw`bg-black20`,
          ]}
        >
          <Typography type="Small-Semibold" color={number <= step ? 'blue60' : 'black50'}>
            {number}
          </Typography>
        </View>
      </Fragment>
    ))}
  </View>
)
