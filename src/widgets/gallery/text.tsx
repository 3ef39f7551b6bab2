import { OldPrice } from '../text/OldPrice'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

const types = ['Heading1', 'Heading2', 'Heading3', 'LargeText', 'Body', 'Small', 'xSmall'] as const

export const Text = () => (
  <>
    {types.map((type) => (
      <Sample key={type} name={type}>
        <Typography type={type}>Explore Indonesia</Typography>
        <Typography type={`${type}-Semibold`} color="blue50">
          Explore Indonesia
        </Typography>
        <Typography type={`${type}-Regular`}>Explore Indonesia</Typography>
      </Sample>
    ))}
    <Sample name="OldPrice">
      <OldPrice>{350000}</OldPrice>
    </Sample>
  </>
)
