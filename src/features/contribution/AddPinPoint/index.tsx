import { View } from 'react-native'
import { translator } from '@/i18n'
import type { name, ScreenProps } from '@/navigation/name'
import { PinMap } from '@/platform/map'
import { tw } from '@/theme'
import { Button } from '@/widgets/buttons/Button'
import { ContainerSafeAreaViewWrap } from '@/widgets/containers/ContainerSafeAreaViewWrap'
import { Typography } from '@/widgets/text/Typography'
import { Suggestions } from '../AddPlace/Suggestions'
import { useAddPinPoint } from './useAddPinPoint'

/** Lets people choose the exact position of a place or an experience on a map. */
export default function AddPinPoint({ route }: ScreenProps<typeof name.ADD_PIN_POINT>) {
  const { center, pin, text, suggestions, find, isBusy, canSave, onMove, onSave } = useAddPinPoint(route)
  return (
    <ContainerSafeAreaViewWrap>
      <View style={tw`fill`}>
        {/* Rendered before the map: the Tab key then leads from the header's search to the suggestions. */}
        <View style={tw`absolute inset-x-4 top-2 z-1000`}>
          <Suggestions addresses={suggestions} onPress={find} />
        </View>
        {center && <PinMap center={center} pin={pin} onMove={onMove} style={tw`fill`} />}
      </View>
      <View style={tw`gap-3 bg-white p-4`}>
        <Typography type="Small-Regular" aria-live="polite">
          {text}
        </Typography>
        <Button
          text={translator.t('button_choose_this_place')}
          disabled={!canSave}
          isLoading={isBusy}
          onPress={onSave}
        />
      </View>
    </ContainerSafeAreaViewWrap>
  )
}
