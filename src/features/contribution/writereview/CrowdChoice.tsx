import { View } from 'react-native'
import { IcCrowdlvFree, IcCrowdlvFull } from '@/asset/icons/people'
import { translator } from '@/i18n'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'
import { Heading } from './Heading'

interface Props {
  /** Undefined until the traveller has chosen. */
  isCrowded?: boolean
  onChange(isCrowded: boolean): void
}

const choices = [
  { value: false, label: 'crowd_level_free', Icon: IcCrowdlvFree },
  { value: true, label: 'crowd_level_full', Icon: IcCrowdlvFull },
] as const

export const CrowdChoice = ({ isCrowded, onChange }: Props) => (
  <>
    <Heading>{translator.t('write_review_crowd_level')}</Heading>
    <View role="radiogroup" style={tw`flex-row gap-3`}>
      {choices.map(({ value, label, Icon }) => {
        const isChosen = value === isCrowded
        return (
          <TouchableOpacity
            key={label}
            accessibilityRole="radio"
            aria-checked={isChosen}
            style={[tw`flex-1 rounded-4 border border-black20`, isChosen && tw`border-blue50 bg-blue10`]}
            boxProps={{ style: tw`items-center gap-2 px-3 py-4` }}
            onPress={() => onChange(value)}
          >
            <Icon />
            <Typography type="Small-Regular" color={isChosen ? 'blue50' : 'black60'}>
              {translator.t(label)}
            </Typography>
          </TouchableOpacity>
        )
      })}
    </View>
  </>
)
