import { View } from 'react-native'
import type { PinMapProps } from './types'

export const PinMap = (props: PinMapProps) => <View testID="map" {...props} />
