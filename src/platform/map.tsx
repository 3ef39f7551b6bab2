import Constants from 'expo-constants'
import { useEffect, useRef } from 'react'
import { Platform, View } from 'react-native'
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps'
import type { PinMapProps } from './types'

const hasGoogle = !!Constants.expoConfig?.extra?.hasGoogleMaps

/** Built without a key for Google's maps, iOS shows Apple's map and Android only a plain background. */
export const PinMap = (props: PinMapProps) =>
  hasGoogle || Platform.OS === 'ios' ? <LiveMap {...props} /> : <View style={[props.style, ground]} />

const ground = { backgroundColor: '#e8eef0' }

const LiveMap = ({ center, pin, onMove, style }: PinMapProps) => {
  const map = useRef<MapView>(null)
  const { latitude, longitude } = center
  const isFirst = useRef(true)
  useEffect(() => {
    if (!isFirst.current)
      map.current?.animateCamera({ center: { latitude, longitude }, heading: 0, pitch: 0, altitude: 5 })
    isFirst.current = false
  }, [latitude, longitude])
  return (
    <MapView
      ref={map}
      provider={hasGoogle ? PROVIDER_GOOGLE : undefined}
      style={style}
      showsUserLocation
      initialRegion={{ ...center, latitudeDelta: 0.0922, longitudeDelta: 0.0421 }}
      onPress={(event) => onMove(event.nativeEvent.coordinate)}
    >
      {pin && (
        <Marker draggable coordinate={pin} onDragEnd={(event) => onMove(event.nativeEvent.coordinate)} />
      )}
    </MapView>
  )
}
