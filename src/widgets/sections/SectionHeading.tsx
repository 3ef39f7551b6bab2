import { StyleSheet, View } from 'react-native'
import { translator } from '@/i18n'
import { Grey, Shimmer } from '../base/Shimmer'
import { TouchableOpacity } from '../base/TouchableOpacity'
import { Typography } from '../text/Typography'

interface Props {
  /** While it is undefined, a grey placeholder shows. */
  title?: string
  desc?: string
  /** Opens everything that is in the section. Without it there is no link. */
  onPress?: () => void
  /** The text of that link. */
  link?: string
}

export const SectionHeading = ({ title, desc, onPress, link = translator.t('seeAll') }: Props) => (
  <View style={styles.box}>
    <View style={styles.titles}>
      {title === undefined ? (
        <Shimmer>
          <Grey style="my-[3px] h-5 w-40 rounded-1" />
        </Shimmer>
      ) : (
        <Typography type="Heading3" role="heading">
          {title}
        </Typography>
      )}
      {desc !== undefined && (
        <Typography type="Small-Regular" color="black40" numberOfLines={1} containerStyle="mt-1">
          {desc}
        </Typography>
      )}
    </View>
    {onPress && (
      <TouchableOpacity onPress={onPress} boxProps={{ style: styles.link }}>
        <Typography type="Small-Semibold" color="blue50">
          {link}
        </Typography>
      </TouchableOpacity>
    )}
  </View>
)

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-start', paddingHorizontal: 20, marginBottom: 12 },
  titles: { flex: 1 },
  // Makes the touch area higher than the text, without taking more room.
  link: { minHeight: 44, marginVertical: -9, paddingLeft: 16, justifyContent: 'center' },
})
