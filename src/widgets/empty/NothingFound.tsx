import { type TextKey, translator } from '@/i18n'
import { Typography } from '../text/Typography'

/** Says in a sheet that what was searched for is not there. */
export const NothingFound = ({ text }: { text: TextKey }) => (
  <Typography type="Small-Regular" color="black40" style="text-center" containerStyle="justify-center py-6">
    {translator.t(text)}
  </Typography>
)
