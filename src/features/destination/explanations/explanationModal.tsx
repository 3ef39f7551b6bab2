import { View } from 'react-native'
import { service } from '../../../navigation/service'
import { size, tw } from '../../../theme'
import { CloseButton, ModalScreen } from '../../../widgets'
import { Explanation, type Subject } from './Explanation'

/** The same explanations as those of the sheets, as a route; `most` is the share of the screen that one may take. */
export const explanationModal = (of: Subject, most: number) => () => (
  <ModalScreen>
    <View style={[tw`rounded-4 bg-white p-5 pb-8`, { maxHeight: most * size.fullHeight }]}>
      <Explanation of={of} />
      <View style={tw`absolute right-5 top-5`}>
        <CloseButton onPress={service.goBack} />
      </View>
    </View>
  </ModalScreen>
)
