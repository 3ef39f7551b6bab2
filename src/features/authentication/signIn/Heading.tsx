import { View } from 'react-native'
import { translator } from '@/i18n'
import { service } from '@/navigation/service'
import { tw } from '@/theme'
import { TouchableOpacity } from '@/widgets/base/TouchableOpacity'
import { Typography } from '@/widgets/text/Typography'

interface Props {
  title: string
  /** Stands before the link to the other form, for example "Already have an account?". */
  question: string
  link: string
  onPress: () => void
}

/** The top of the sign-in and registration forms: "Cancel", the title, and a link to the other form. */
export const Heading = ({ title, question, link, onPress }: Props) => (
  <View>
    <TouchableOpacity style={tw`self-end`} hitSlop={14} onPress={() => service.pop()}>
      <Typography type="Small-Regular">{translator.tCA('cancel')}</Typography>
    </TouchableOpacity>
    <Typography type="Heading1" maxFontSizeMultiplier={1.2} containerStyle="mt-11" role="heading">
      {title}
    </Typography>
    <View style={tw`flex-row flex-wrap items-center mt-2`}>
      <Typography type="Small-Regular">{question}</Typography>
      <TouchableOpacity hitSlop={14} onPress={onPress}>
        <Typography type="Small" color="blue">{` ${link}`}</Typography>
      </TouchableOpacity>
    </View>
  </View>
)
