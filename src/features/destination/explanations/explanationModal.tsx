import { ScrollView, View } from 'react-native'
import { service } from '@/navigation/service'
import { size, tw } from '@/theme'
import { ModalScreen } from '@/widgets/overlays/ModalScreen'
import { CloseButton } from '@/widgets/sheets/CloseButton'
import { Explanation, type Subject } from './Explanation'

/** An explanation as a modal screen; `most` limits its height to a share of the screen. */
export const explanationModal = (of: Subject, most: number) => () => (
  <ModalScreen>
    <View style={[tw`rounded-4 bg-white`, { maxHeight: most * size.fullHeight }]}>
      <ScrollView tabIndex={0} contentContainerStyle={tw`p-5 pb-8`}>
        <Explanation of={of} />
      </ScrollView>
      <View style={tw`absolute right-5 top-5`}>
        <CloseButton onPress={service.goBack} />
      </View>
    </View>
  </ModalScreen>
)
